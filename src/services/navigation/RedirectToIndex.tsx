import { ModuleName } from '../configuration/moduleName';
import { useConfig } from '../configuration/useConfig';
import type { RedirectComponent } from './AuthRoute';

interface RedirectProps {
  navigate: RedirectComponent;
}

export function RedirectToIndex({ navigate: Redirect }: RedirectProps) {
  const { getConfigByKey } = useConfig();
  return <Redirect to={getConfigByKey(ModuleName.COMMON, 'indexRoute') ?? '/'} replace />;
}

export function RedirectToRoot({ navigate: Redirect }: RedirectProps) {
  return <Redirect to="/" replace />;
}
