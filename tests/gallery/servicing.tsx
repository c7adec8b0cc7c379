/*
 * Starts the servicing module on a test page of its own, with a client already logged in and mock
 * answers in place of a server. The steps run at module level in a fixed order: read the address,
 * fill the session stores, fetch the answers, build the configuration and only then render.
 */
import { Route, Routes } from 'react-router';
import { dxaLoginConfig } from '@/modules/login/config';
import { ServicingRelvoMfaSubscriber } from '@/modules/servicing/communication/chat/ServicingRelvoMfaSubscriber';
import { servicingConfig } from '@/modules/servicing/config';
import { ServicingModuleRoutes } from '@/modules/servicing/ServicingModuleRoutes';
import { clearServicingCache } from '@/modules/servicing/stores/clearServicingCache';
import { ServicingVirtualRoutesHandler } from '@/modules/servicing/virtual-routes/ServicingVirtualRoutesHandler';
import { renderServicingVirtualRoutes } from '@/modules/servicing/virtual-routes/servicingVirtualRoutes';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { CommonVirtualRoutesHandler } from '@/modules/shared/single-sign-on/CommonVirtualRoutesHandler';
import { useCommonVirtualRoutes } from '@/modules/shared/single-sign-on/useCommonVirtualRoutes';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import type { ConfigSection } from '@/services/environment/configEntry';
import { Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { RouteSubscriber } from '@/shell/events/RouteSubscriber';
import { fetchMockAnswers } from '@/shell/moduleAnswers';
import { readTestAddress, startTestPage, TestShell } from '../kit/startTestPage';

/** Settings that the address puts over the module's own: "?config=enableChangePW:Y,enableBioTnc:N". */
function readConfig(): ConfigSection {
  // Without the parameter the list is empty and the module's own settings stay.
  const pairs = getUrlParam('config')?.split(',') ?? [];
  // "enableChangePW:Y" becomes { enableChangePW: { value: 'Y' } }. Only the first two parts of a
  // pair count, and of a repeated key the last one wins.
  return Object.fromEntries(pairs.map((pair) => pair.split(':')).map(([key, value]) => [key, { value }]));
}

/** What the log-in would have left. "?otp=N" is a client who has typed no code yet, "?manager=Y" his manager. */
function logIn() {
  const { setCommonJourneyContext, setIsRMUser } = useDxaLoginStore.getState();
  // Only an exact "N" leaves the code open; a missing parameter counts as validated.
  setCommonJourneyContext({ otpValidated: getUrlParam('otp') !== 'N', sorvikDisabled: false });
  setIsRMUser(getUrlParam('manager') === 'Y');
  useUserContextStore.getState().setUserCommonContext({
    userId: 'lin',
    customerEbid: 'E1048213',
    communicationType: 'C2RM|CHAT|CALL|VIDEO',
  });
  // Set last, so that whoever reacts to the status finds the user context filled.
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
}

readTestAddress(Market.IN);
logIn();

/**
 * Top-level await: nothing below runs, and nothing renders, until the answers are there.
 */
const answers = await fetchMockAnswers();
/**
 * The settings from the address come last and replace whole entries, not just their value.
 */
const config = {
  [ModuleName.LOGIN]: dxaLoginConfig,
  [ModuleName.SERVICING]: { ...servicingConfig, ...readConfig() },
};
const commonConfig = { ...defaultCommonConfig, landingRoute: { value: '/landing/holdings' } };

function ServicingTestPage() {
  // This hook runs above TestShell, so it cannot use context that TestShell provides.
  const { renderCommonVirtualRoutes } = useCommonVirtualRoutes();
  // The landing route /landing/holdings matches only the catch-all, so leaving the module shows
  // its heading.
  return (
    <TestShell config={config} commonConfig={commonConfig} answers={answers}>
      <RouteSubscriber />
      <CommonVirtualRoutesHandler />
      <ServicingVirtualRoutesHandler />
      <ServicingRelvoMfaSubscriber />
      <Routes>
        <Route path="/landing/servicing/*" element={<ServicingModuleRoutes />}>
          {renderServicingVirtualRoutes()}
        </Route>
        <Route path="/landing/common/*">{renderCommonVirtualRoutes()}</Route>
        <Route path="*" element={<h1>Outside the module</h1>} />
      </Routes>
    </TestShell>
  );
}

startTestPage(<ServicingTestPage />, clearServicingCache);
