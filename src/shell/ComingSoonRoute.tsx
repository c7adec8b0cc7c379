import { type ComponentType, useEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { ComingSoonPage } from './ComingSoonPage';

/** Draws the routes beneath it, or the coming-soon page for those that the configuration lists. */
export function ComingSoonRoute({ outlet: Outlet }: { outlet: ComponentType }) {
  const { pathname } = useLocation();
  const { back } = useRouterDirection(useNavigate());
  const { getConfigByKey } = useConfig();
  const isListed = isComingSoon(pathname, getConfigByKey(ModuleName.CORE, 'comingSoonPaths'));

  useEffect(() => {
    if (isListed) console.log(`${pathname} is under coming soon list, check coreConfig`);
  }, [isListed, pathname]);

  return isListed ? <ComingSoonPage onClose={() => back()} /> : <Outlet />;
}

/** `list` is separated by commas; a blank beside a comma counts as part of the path. */
export function isComingSoon(pathname: string, list = ''): boolean {
  return list.split(',').some((path) => path && (pathname === path || pathname === `${path}/`));
}
