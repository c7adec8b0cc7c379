import type { ComponentType } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { getCssPrefix, getCssSuffix } from '@/services/provider/scopeClasses';

/** The class inside which the shared module's style rules hold. */
export const SHARED_MODULE_SCOPE = getCssPrefix(ModuleName.SHARED_MODULE);

export function nameOf({ displayName, name }: { displayName?: string | undefined; name: string }): string {
  return [displayName, name].find((candidate) => candidate?.trim()) ?? 'Component';
}

/**
 * Draws a component inside the style scope of the shared module, so that other modules can mount it. The component gets
 * the scope's classes as `prefixClassName`, for what it draws at the page's root.
 */
export function withPrefixProvider<Props extends object>(Component: ComponentType<Props>) {
  function PrefixProvider(props: Props) {
    const { getMarket } = useEnvContext();
    const prefixClassName = `${SHARED_MODULE_SCOPE} ${getCssSuffix(ModuleName.SHARED_MODULE, getMarket())}`;
    return (
      <div className={prefixClassName}>
        <Component {...props} prefixClassName={prefixClassName} />
      </div>
    );
  }
  PrefixProvider.displayName = `withPrefixProvider(${nameOf(Component)})`;
  return PrefixProvider;
}
