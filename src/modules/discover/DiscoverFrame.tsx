import type { ComponentProps, ReactNode } from 'react';
import { Navigate, Outlet, Route } from 'react-router';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthRoute } from '@/services/navigation/AuthRoute';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { PreLoginProducts } from './catalogue/PreLoginProducts';
import { discoverConfig } from './config';
import { InitLanding } from './InitLanding';
import { discoverResourceMap } from './locales/discoverResourceMap';
import { PRE_LOGIN_PATH, PRE_LOGIN_PRODUCTS_PATH, PRODUCTS_PATH } from './paths';
import { PreLoginLanding } from './pre-login/PreLoginLanding';
import { PreLoginRoute } from './pre-login/PreLoginRoute';
import { ProductList } from './product-list/ProductList';
import './discover.css';

interface DiscoverFrameProps
  extends Pick<ComponentProps<typeof ModuleFrame>, 'commonConfig' | 'mockConfig' | 'wrapper' | 'hosts'> {
  /** `Route` elements beside the screens for visitors. */
  virtualRoutes?: ReactNode;
  /** `Route` elements for the paths that the module lacks. */
  children: ReactNode;
}

/** The module's services and screens, inside the application or by themselves. */
export function DiscoverFrame({ virtualRoutes, children, ...frame }: DiscoverFrameProps) {
  // The frame's own guard opens with `ignoreLogin`, which here only says that there is no log-in to offer.
  const guard = (
    <AuthRoute
      requiredAuthLevel={AuthStatus.MFA_VERIFIED}
      fallbackPath="/login"
      navigate={Navigate}
      outlet={Outlet}
    />
  );
  return (
    <ModuleFrame
      {...frame}
      module={ModuleName.DISCOVER}
      moduleConfig={discoverConfig}
      texts={discoverResourceMap}
      authLevel={AuthStatus.UNAUTHENTICATED}
    >
      <Route element={<PreLoginRoute />}>
        <Route path={PRE_LOGIN_PATH} element={<PreLoginLanding />} />
        <Route path={PRE_LOGIN_PRODUCTS_PATH} element={<PreLoginProducts />} />
        {virtualRoutes}
      </Route>
      <Route element={guard}>
        <Route path="/" element={<InitLanding />} />
        <Route path={PRODUCTS_PATH} element={<ProductList />} />
      </Route>
      {children}
    </ModuleFrame>
  );
}
