/*
 * Sets up the log-in module: a frame that receives its configuration, texts and second-factor
 * handlers, and inside it the routes for the pages before, at and after the log-in. The hooks run
 * first and their results go into the frame as props. Beside the routes stand the hosts,
 * components without a path of their own, which are not tied to one page.
 */
import { Navigate, Route } from 'react-router';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { LocaleSync } from '@/modules/shared/frame/LocaleSync';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { RedirectToIndex, RedirectToRoot } from '@/services/navigation/RedirectToIndex';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { textsOfOtherMarkets, useLocaleConfig } from './locales/useLocaleConfig';
import { Logout } from './log-out/Logout';
import { Login } from './login-page/Login';
import { BuildType, loginBuild } from './loginBuild';
import { PreLogin } from './pre-login/PreLogin';
import { useSecondFactorHandlers } from './second-factor/useSecondFactorHandlers';
import { AppPluginInitializer } from './start-up/AppPluginInitializer';
import { DefaultBackground } from './start-up/DefaultBackground';
import { LoginOverlayer } from './start-up/LoginOverlayer';
import { SystemInfoChecker } from './start-up/SystemInfoChecker';
import { useLoginConfig } from './useLoginConfig';
import { useMockConfig } from './useMockConfig';

/** The way in for retail and small-business clients. */
export function LoginModuleRoutes() {
  const market = useConfigStore((state) => state.currentMarket);
  const { getCommonConfig, getLoginConfig } = useLoginConfig();
  const { getLocaleConfig } = useLocaleConfig();
  const { getMockConfig } = useMockConfig();
  const httpProviderProps = useSecondFactorHandlers();

  // The login and common configurations are built at each render, whereas the mock configuration
  // goes in as the function itself. A market without texts of its own gets `textsOfOtherMarkets`.
  // The last route catches addresses that none of the others match.
  return (
    <ModuleFrame
      module={ModuleName.LOGIN}
      moduleConfig={getLoginConfig()}
      commonConfig={getCommonConfig()}
      mockConfig={getMockConfig}
      httpProviderProps={httpProviderProps}
      texts={getLocaleConfig()[market] ?? textsOfOtherMarkets}
      authLevel={AuthStatus.UNAUTHENTICATED}
      hosts={<Hosts />}
    >
      <Route index element={<RedirectToIndex navigate={Navigate} />} />
      <Route path="/pre-login" element={<PreLogin />} />
      <Route path="/login" element={<Login />} />
      <Route path="/logout" element={<Logout />} />
      <Route path="*" element={<RedirectToRoot navigate={Navigate} />} />
    </ModuleFrame>
  );
}

/**
 * The second-factor form and the shared dialogs are mounted in the app build only; other builds
 * get just the first five.
 */
function Hosts() {
  return (
    <>
      <DefaultBackground />
      <AppPluginInitializer />
      <LocaleSync />
      <LoginOverlayer />
      <SystemInfoChecker />
      {loginBuild.type === BuildType.APP && (
        <>
          <MultiFactorForm />
          <GlobalComponents />
        </>
      )}
    </>
  );
}
