import { type ComponentType, createContext, use } from 'react';
import { nameOf } from '@/modules/shared/frame/withPrefixProvider';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { getCssPrefix, getCssSuffix } from '@/services/provider/scopeClasses';
import './fontSizes.css';

const InsideScope = createContext(false);

/**
 * The module has no root of its own: on the screens of other modules its style rules hold inside an element around the
 * outermost of its components. Each gets the scope's classes as `prefixClassName`, for what it draws at the page's root.
 */
export function withPrefixProvider<Props extends object>(Component: ComponentType<Props>) {
  function PrefixProvider(props: Props) {
    const market = useConfigStore(({ currentMarket }) => currentMarket);
    const prefixClassName = `${getCssPrefix(ModuleName.OFFERS)} ${getCssSuffix(ModuleName.OFFERS, market)}`;
    const content = <Component {...props} prefixClassName={prefixClassName} />;
    if (use(InsideScope)) return content;
    return (
      <InsideScope value={true}>
        <div className={prefixClassName}>{content}</div>
      </InsideScope>
    );
  }
  PrefixProvider.displayName = `withPrefixProvider(${nameOf(Component)})`;
  return PrefixProvider;
}
