import { Link, Navigate, Outlet, Route, Routes, useLocation } from 'react-router';
import { readTestAddress, startTestPage, TestShell } from '../kit/startTestPage';
import './payment-hub/payment-hub.css';
import payIcon from '@/assets/tabs/reports-selected.svg';
import { PageWithTopBottomBar } from '@/design-system/page-layout/PageWithTopBottomBar';
import { paymentConfig } from '@/modules/activities/config';
import { PaymentHubModuleRoutes } from '@/modules/payment-hub/PaymentHubModuleRoutes';
import { clearPaymentCache } from '@/modules/payment-hub/stores/useClearPaymentCache';
import { ClickToPayCard } from '@/modules/payment-hub/submodule/ClickToPayCard';
import { renderPaymentVirtualRoutes } from '@/modules/payment-hub/virtual-routes/paymentVirtualRoutes';
import { CommonVirtualRoutesHandler } from '@/modules/shared/single-sign-on/CommonVirtualRoutesHandler';
import { useCommonVirtualRoutes } from '@/modules/shared/single-sign-on/useCommonVirtualRoutes';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useEventListener } from '@/shell/landing/useEventListener';
import { createAnswers, PASSWORD_TABLE } from './payment-hub/answers';

const HUB = '/landing/payment';
const BAR_ITEMS = [{ title: 'Pay', icon: <img src={payIcon} alt="" /> }];

/**
 * Made once when the module loads, so a later change of market does not reach these answers.
 */
const answers = createAnswers(readTestAddress(Market.AE));

/** No market has instant payments switched on: "?aani=Y" does it. */
const config = {
  [ModuleName.PAYMENT]: { ...paymentConfig, enableAani: { value: getUrlParam('aani') ?? 'N' } },
};

/**
 * The user and the password table go in before the status, so whatever reacts to the verified
 * status already finds them.
 */
function logIn() {
  useUserContextStore.getState().setUserCommonContext({ userId: 'lin', securityConfig: PASSWORD_TABLE });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
}

function BetweenBars() {
  // The listener's props are spread first, so the bar items and the greeting given here win over
  // any of the same name.
  return (
    <PageWithTopBottomBar {...useEventListener()} barItems={BAR_ITEMS} greetingMsg="Pay and transfer">
      <Outlet />
    </PageWithTopBottomBar>
  );
}

/**
 * Serves both `/login` and every link below `/landing/other/`, and its heading shows which path
 * was reached. `Link` runs `onClick` before it navigates, so the session is in place again when
 * the hub mounts.
 */
function OtherPage() {
  return (
    <div className="other-page">
      <h1>Outside the hub: {useLocation().pathname}</h1>
      <Link to={HUB} onClick={logIn}>
        Back to the hub
      </Link>
    </div>
  );
}

function ClickToPayCards() {
  const subtitle = '<p>Look for <img alt="Click to Pay" src= /> when you check out.</p>';
  return (
    <div className="mf__css-payment-submodule click-to-pay">
      <ClickToPayCard direction="column" iconName="0" title="Pay in one click" subtitle={subtitle} />
      {['1', '2', '3'].map((iconName) => (
        <ClickToPayCard key={iconName} iconName={iconName} title="No card at hand" subtitle={subtitle} />
      ))}
    </div>
  );
}

function PaymentHubTestPage() {
  // Called above `TestShell`, so this hook cannot read a context that the shell provides.
  const { renderCommonVirtualRoutes } = useCommonVirtualRoutes();
  return (
    <TestShell config={config} answers={answers}>
      <CommonVirtualRoutesHandler />
      <Routes>
        <Route index element={<Navigate to={HUB} replace />} />
        <Route path="/click-to-pay" element={<ClickToPayCards />} />
        <Route element={<BetweenBars />}>
          <Route path={`${HUB}/*`} element={<PaymentHubModuleRoutes />}>
            {renderPaymentVirtualRoutes()}
          </Route>
          <Route path="/landing/common/*">{renderCommonVirtualRoutes()}</Route>
          <Route path="/landing/other/*" element={<OtherPage />} />
          <Route path="/login" element={<OtherPage />} />
        </Route>
      </Routes>
    </TestShell>
  );
}

logIn();
startTestPage(<PaymentHubTestPage />, () => {
  clearPaymentCache();
  window.location.hash = '/login';
});
