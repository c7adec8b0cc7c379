import { type ComponentType, Fragment, type ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { createRoutesFromElements, Navigate, Outlet, Route, useRoutes } from 'react-router';
import { useConfig } from '@/services/configuration/useConfig';
import { AuthRoute } from '@/services/navigation/AuthRoute';
import {
  ModuleServiceProvider,
  type ModuleServiceProviderProps,
} from '@/services/provider/ModuleServiceProvider';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { TransitionRoutes, type TransitionRoutesProps } from '../transitions/TransitionRoutes';
import type { ModuleTexts } from './createI18n';
import { RetryBoundary } from './RetryBoundary';
import { useInitI18n } from './useInitI18n';

export interface ModuleFrameProps
  extends ModuleServiceProviderProps,
    Pick<TransitionRoutesProps, 'nameScreen'> {
  /** A constant record. */
  texts: ModuleTexts;
  /** What the routes ask of the client, unless the module's `ignoreLogin` is on. */
  authLevel?: AuthStatus;
  /** Stands around hosts and pages, and may use the module's services and texts. */
  wrapper?: ComponentType<{ children: ReactNode }>;
  /** What stands beside every page of the module, and stays when the page changes. */
  hosts?: ReactNode;
  /** `Route` elements that need no log-in. */
  openRoutes?: ReactNode;
  /** `Route` elements behind the guard. Navigation reads them as they stand here, so no component may hide them. */
  children: ReactNode;
}

/** What the root of every module is made of: services and style scope, texts, transitions, guard, and a way on from a failure. */
export function ModuleFrame({
  texts,
  authLevel = AuthStatus.MFA_VERIFIED,
  wrapper: Wrapper = Fragment,
  hosts,
  openRoutes,
  nameScreen,
  children,
  ...services
}: ModuleFrameProps) {
  const i18n = useInitI18n(texts);
  const isOpenToAll = useConfig().isConfigEnabled(services.module, 'ignoreLogin');
  const guard = (
    <AuthRoute
      requiredAuthLevel={isOpenToAll ? AuthStatus.UNAUTHENTICATED : authLevel}
      fallbackPath="/login"
      navigate={Navigate}
      outlet={Outlet}
    />
  );
  return (
    <ModuleServiceProvider {...services}>
      <I18nextProvider i18n={i18n}>
        <Wrapper>
          {hosts}
          <TransitionRoutes nameScreen={nameScreen}>
            <RetryBoundary module={services.module}>
              <RoutesOrRoot>
                {openRoutes}
                <Route element={guard}>{children}</Route>
              </RoutesOrRoot>
            </RetryBoundary>
          </TransitionRoutes>
        </Wrapper>
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}

/**
 * A path that the module lacks leads to its root. Navigation does not read that route: a module without the shell leaves
 * the paths of other modules to its host.
 */
function RoutesOrRoot({ children }: { children: ReactNode }) {
  const root = { path: '*', element: <Navigate to=".." replace /> };
  return useRoutes([...createRoutesFromElements(children), root]);
}
