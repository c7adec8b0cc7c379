import { useEffect, useMemo } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Navigate, Outlet, Route, Routes } from 'react-router';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { LocaleSync } from '@/modules/shared/frame/LocaleSync';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { CommonVirtualRoutesHandler } from '@/modules/shared/single-sign-on/CommonVirtualRoutesHandler';
import { useCommonVirtualRoutes } from '@/modules/shared/single-sign-on/useCommonVirtualRoutes';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { ModuleName } from '@/services/configuration/moduleName';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthRoute } from '@/services/navigation/AuthRoute';
import { LANDING_PATH_PREFIX, PUBLIC_PATH_PREFIX } from '@/services/navigation/navigationTarget';
import { RedirectToIndex, RedirectToRoot } from '@/services/navigation/RedirectToIndex';
import { type HttpProviderProps, ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { Analytics } from './analytics/Analytics';
import { ComingSoonRoute } from './ComingSoonRoute';
import { useCoreConfig } from './configuration/useCoreConfig';
import { AppEventSubscriber } from './events/AppEventSubscriber';
import { CookieChecker } from './events/CookieChecker';
import { RouteSubscriber } from './events/RouteSubscriber';
import { featureModules, landingModules, loginModule } from './featureModules';
import { fetchAhead } from './fetchAhead';
import { landing } from './landing/landingRoot';
import { coreTexts } from './locales/coreTexts';
import { ModuleRoot } from './ModuleRoot';
import { fetchMockAnswers } from './moduleAnswers';
import { AuthStatusSubscriber } from './session/AuthStatusSubscriber';
import { SessionPart } from './session/SessionPart';

/** What the application does with the answers that concern the session, whichever module asked. */
function useHttpProviderProps(): HttpProviderProps {
  const { processMultiFactor, completeMultiFactor } = useMultiFactorForbiddenHandler();
  // Keeps the same object from one render to the next while both handlers stay the same, so the
  // provider does not see new props each time.
  return useMemo(
    () => ({
      // Only announces on the bus that the session no longer holds; ending it is left to whoever
      // listens.
      onRestUnauthorizedError: () => EventBus.getInstance().emit(AppEvent.SessionInvalidated),
      onRestForbiddenHandler: { authenticate: processMultiFactor, complete: completeMultiFactor },
    }),
    [processMultiFactor, completeMultiFactor],
  );
}

/** The code page of the browser's chat. */
const MoxtraOtpOverlay = lazyPage(async () => {
  // The loader has to give a component, so it wraps the entry in one that fixes the
  // `controlledByStore` prop.
  const { MoxtraOtpEntry } = await import('@/modules/login/chat/MoxtraOtpEntry');
  return () => <MoxtraOtpEntry controlledByStore />;
});

const routeTree = import.meta.env.DEV
  ? lazyPage(async () => (await import('./RouteTree')).RouteTree)
  : undefined;

/**
 * Everything that exists once in the application, and the table of its routes. Navigation reads the routes from these
 * elements, so they stand here and not inside a component.
 */
export function CoreModuleRoutes() {
  const { getCommonConfig, getCoreConfig, getSubModuleConfig } = useCoreConfig();
  const httpProviderProps = useHttpProviderProps();
  const i18n = useInitI18n(coreTexts);
  // Decides three things below. In a browser the cookie check and the chat's code page are drawn,
  // and `/` leads to `/login`; in the native app both are absent and `/` goes to
  // `RedirectToIndex`.
  const isNativeApp = useIsNativeApp();
  // Called as a function and not drawn as a component, because `Routes` accepts only `Route`
  // elements and fragments as children. It is used twice: behind `AuthRoute` under the landing
  // prefix, and without that guard under the public prefix.
  const { renderCommonVirtualRoutes } = useCommonVirtualRoutes();

  // Starts after the first commit, once per mount, so it does not hold up the first drawing;
  // nothing here waits for its result.
  useEffect(() => {
    void fetchAhead();
  }, []);

  // The parts before `Routes` stay mounted while pages change. A path such as
  // `/landing/holdings/x` goes through `ComingSoonRoute`, `AuthRoute`, the landing root and then
  // the module's root. `key={name}` on `ModuleRoot` gives each module a boundary of its own;
  // without it React would carry the boundary, with any state it holds, from one module to the
  // next. `replace` on the redirects keeps the forwarding address out of the history, where Back
  // would only redirect again.
  return (
    <ModuleServiceProvider
      module={ModuleName.CORE}
      moduleConfig={getCoreConfig()}
      commonConfig={getCommonConfig()}
      subModulesConfig={getSubModuleConfig()}
      mockConfig={fetchMockAnswers}
      httpProviderProps={httpProviderProps}
    >
      <I18nextProvider i18n={i18n}>
        <Analytics>
          <AppEventSubscriber />
          <AuthStatusSubscriber />
          <RouteSubscriber />
          <LocaleSync />
          {!isNativeApp && <CookieChecker />}
          {!isNativeApp && <SessionPart part={MoxtraOtpOverlay} />}
          <GlobalComponents />
          <MultiFactorForm />
          <CommonVirtualRoutesHandler />
          {featureModules.map(
            ({ name, besideAllPages }) => besideAllPages && <SessionPart key={name} part={besideAllPages} />,
          )}
          <Routes>
            <Route element={<ComingSoonRoute outlet={Outlet} />}>
              <Route
                path="/"
                element={
                  isNativeApp ? <RedirectToIndex navigate={Navigate} /> : <Navigate to="/login" replace />
                }
              />
              <Route path="/*" element={<ModuleRoot root={loginModule.root} />} />
              <Route
                element={
                  <AuthRoute
                    requiredAuthLevel={AuthStatus.MFA_VERIFIED}
                    fallbackPath="/login"
                    navigate={Navigate}
                    outlet={Outlet}
                  />
                }
              >
                <Route path={LANDING_PATH_PREFIX} element={<ModuleRoot root={landing} />}>
                  <Route index element={<Navigate to={ModuleName.HOLDINGS} replace />} />
                  {landingModules.map(({ name, root, virtualRoutes }) => (
                    <Route key={name} path={`${name}/*`} element={<ModuleRoot key={name} root={root} />}>
                      {virtualRoutes}
                    </Route>
                  ))}
                  <Route path={`${ModuleName.COMMON}/*`}>
                    {renderCommonVirtualRoutes()}
                    <Route path="*" element={<Navigate to={LANDING_PATH_PREFIX} replace />} />
                  </Route>
                  {/* A short link's target. Without a route it would end on the log-in page, and the session with it. */}
                  <Route
                    path="authenticated/change-password"
                    element={
                      <Navigate
                        to={`${LANDING_PATH_PREFIX}/${ModuleName.SERVICING}/change-password`}
                        replace
                      />
                    }
                  />
                  <Route path="*" element={<Navigate to={LANDING_PATH_PREFIX} replace />} />
                </Route>
              </Route>
              <Route path={`${PUBLIC_PATH_PREFIX}/${ModuleName.COMMON}/*`}>
                {renderCommonVirtualRoutes()}
                <Route path="*" element={<RedirectToRoot navigate={Navigate} />} />
              </Route>
              {routeTree && <Route path="/routes-tree" element={<ModuleRoot root={routeTree} />} />}
              <Route path="*" element={<RedirectToRoot navigate={Navigate} />} />
            </Route>
          </Routes>
        </Analytics>
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}
