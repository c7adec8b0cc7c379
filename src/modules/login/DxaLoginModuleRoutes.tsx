import { Suspense, useMemo } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Navigate, Route, Routes, useNavigate } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { TransitionRoutes } from '@/modules/shared/transitions/TransitionRoutes';
import { ModuleName } from '@/services/configuration/moduleName';
import { describeFailure } from '@/services/logging/describeFailure';
import { RedirectToIndex, RedirectToRoot } from '@/services/navigation/RedirectToIndex';
import { type HttpProviderProps, ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { untilIdle } from '@/services/untilIdle';
import { dxaCommonConfig, dxaLoginConfig } from './config';
import { isBackEndDown } from './isBackEndDown';
import { dxaLoginTexts } from './locales/dxaLoginTexts';
import { LogoutRoute } from './log-out/LogoutRoute';
import { DxaLogin } from './login-page/DxaLogin';
import { pages } from './pages';
import { DxaRsaConfigResetter } from './start-up/DxaRsaConfigResetter';

/** They leave the first page the time to be drawn. */
const StartUpChecks = lazyPage(async () => {
  await untilIdle();
  return (await import('./start-up/DxaStartUpChecks')).DxaStartUpChecks;
});

/** The module's own handlers stand in place of the shell's: there is no session yet that a refusal could end. */
const OWN_ADAPTER = { override: true };

function useHttpProviderProps(): HttpProviderProps {
  const navigate = useNavigate();
  const { processMultiFactor, completeMultiFactor } = useMultiFactorForbiddenHandler();
  return useMemo(
    () => ({
      onRestForbiddenHandler: { authenticate: processMultiFactor, complete: completeMultiFactor },
      onRestDefaultError: (_error, failure) => {
        if (isBackEndDown(failure)) navigate('/maintenance');
        else console.error('REST Error:', describeFailure(failure));
      },
    }),
    [navigate, processMultiFactor, completeMultiFactor],
  );
}

/** The log-in, and everything else that needs no session. */
export function DxaLoginModuleRoutes() {
  const httpProviderProps = useHttpProviderProps();
  const i18n = useInitI18n(dxaLoginTexts);

  return (
    <ModuleServiceProvider
      module={ModuleName.LOGIN}
      moduleConfig={dxaLoginConfig}
      commonConfig={dxaCommonConfig}
      httpProviderProps={httpProviderProps}
      adapterProviderProps={OWN_ADAPTER}
    >
      <I18nextProvider i18n={i18n}>
        <DxaRsaConfigResetter />
        {/* A client can log in without them: the next page asks for them anew. */}
        <RetryBoundary module={ModuleName.LOGIN} waiting={null} renderFailure={() => null}>
          <StartUpChecks />
        </RetryBoundary>
        <Suspense>
          <TransitionRoutes>
            <Routes>
              <Route index element={<RedirectToIndex navigate={Navigate} />} />
              <Route path="/pre-login" element={<pages.DxaPreLogin />} />
              <Route path="/login" element={<DxaLogin />} />
              <Route path="/login/rm" element={<DxaLogin />} />
              <Route path="/ssoLogin" element={<DxaLogin />} />
              <Route path="/forget-password" element={<pages.ForgotPassword />} />
              <Route path="/unsubscribe" element={<pages.Unsubscribe />} />
              <Route path="/logout" element={<LogoutRoute />} />
              <Route path="/maintenance" element={<pages.DxaMaintenancePage />} />
              <Route path="/signup" element={<pages.Signup />} />
              <Route path="/forget-username" element={<pages.Signup />} />
              <Route path="/otp-entry" element={<pages.OtpEntry />} />
              <Route path="/post-otp-entry" element={<pages.PostOtpEntry />} />
              <Route path="/moxtra-otp-entry" element={<pages.MoxtraOtpEntry />} />
              <Route path="/bio-register" element={<pages.BiometricRegistration />} />
              <Route path="/create-credentials" element={<pages.CreateCredential />} />
              <Route path="/process-result" element={<pages.ProcessResultPage />} />
              <Route path="*" element={<RedirectToRoot navigate={Navigate} />} />
            </Routes>
          </TransitionRoutes>
        </Suspense>
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}
