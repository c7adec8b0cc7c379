/*
 * Puts the log-in module into a small host, so that a whole journey from log-in to landing page
 * and log-out can be walked. The statements at the end set the business unit, the market and the
 * build before they start the page, because the components work from these shared settings. `Host`
 * then sends landing and registration paths to a plain page and everything else to `Root`.
 */
import '@/design-system/core-sheet/coreSheet';
import { Fragment, useEffect } from 'react';
import { Route, Routes, useLocation, useNavigationType } from 'react-router';
import { LoginModuleRoutes } from '@/modules/retail-login/LoginModuleRoutes';
import { BuildMode, BuildType, loginBuild } from '@/modules/retail-login/loginBuild';
import { useLoginConfig } from '@/modules/retail-login/useLoginConfig';
import { servicingConfig } from '@/modules/servicing/config';
import { ServicingModuleRoutes } from '@/modules/servicing/ServicingModuleRoutes';
import { ModuleName } from '@/services/configuration/moduleName';
import { BusinessUnit, Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { recordVisit } from '@/services/navigation/recordVisit';
import { ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { readTestAddress, startTestPage } from '../kit/startTestPage';
import { FurtherAnswers } from './retail-login/FurtherAnswers';
import { TEST_ACCOUNTS } from './retail-login/testAccounts';

/** Stands for whatever a host has behind the log-in, and beside it. */
function HostPage() {
  // The selector subscribes to the status, so the output follows a log-in or a log-out while the
  // page stays open.
  const status = useAuthStatusStore((state) => state.status);
  return (
    <main style={{ display: 'grid', gap: 16, padding: 24, justifyItems: 'start' }}>
      <h1>{useLocation().pathname}</h1>
      <output aria-label="Auth status">{status}</output>
      <a href="#/logout?type=common" style={{ padding: 12, border: '1px solid' }}>
        Log out
      </a>
    </main>
  );
}

/** A market has its own texts and answers, which a root takes when it is mounted. */
function Root() {
  const market = useConfigStore((state) => state.currentMarket);
  // A new key makes React discard both children and mount them afresh. Their order counts too:
  // effects of the same kind run in sibling order, so those of `FurtherAnswers` come after the
  // module's.
  return (
    <Fragment key={market}>
      <LoginModuleRoutes />
      <FurtherAnswers />
    </Fragment>
  );
}

/** With "?invitation=Y" the host has the servicing module, which invites to notifications after the log-in. */
const OTHER_MODULES =
  getUrlParam('invitation') === 'Y' ? { [ModuleName.SERVICING]: servicingConfig } : undefined;

function Host() {
  const location = useLocation();
  const navigationType = useNavigationType();
  // As the shell does: the invitation learns of it when the client leaves it by the browser's Back.
  useEffect(() => recordVisit(location, navigationType), [location, navigationType]);

  return (
    <ModuleServiceProvider
      module={ModuleName.CORE}
      commonConfig={useLoginConfig().getCommonConfig()}
      subModulesConfig={OTHER_MODULES}
    >
      <Routes>
        {OTHER_MODULES && <Route path="/landing/servicing/*" element={<ServicingModuleRoutes />} />}
        <Route path="/landing/*" element={<HostPage />} />
        <Route path="/registration/*" element={<HostPage />} />
        <Route path="/*" element={<Root />} />
      </Routes>
    </ModuleServiceProvider>
  );
}

const isSmallBusiness = getUrlParam('businessUnit') === BusinessUnit.SME;
if (isSmallBusiness) useConfigStore.getState().setBusinessUnit(BusinessUnit.SME);
readTestAddress(isSmallBusiness ? Market.HK : Market.AE);
// Changes the shared object in place, so modules that have already imported it see the new values.
Object.assign(loginBuild, { type: BuildType.APP, mode: BuildMode.DEVELOPMENT, testUsers: TEST_ACCOUNTS });
window.readAuthStatus = useAuthStatusStore.getState().getAuthStatus;
startTestPage(<Host />);

/**
 * Optional, because the property does not exist until the assignment above has run.
 */
declare global {
  interface Window {
    readAuthStatus?: () => string;
  }
}
