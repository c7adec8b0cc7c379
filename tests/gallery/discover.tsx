import '@/design-system/core-sheet/coreSheet';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { DiscoverStandalone } from '@/modules/discover/standalone/DiscoverStandalone';
import { clearDiscoverCache } from '@/modules/discover/stores/clearDiscoverCache';
import { LoginModuleRoutes } from '@/modules/retail-login/LoginModuleRoutes';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { ModuleName } from '@/services/configuration/moduleName';
import { Envs, Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { setupMockServer } from '@/services/mock/mockServer';
import { App } from '@/shell/App';
import { readTestAddress, startTestPage } from '../kit/startTestPage';
import { SpareWidgets } from './discover/SpareWidgets';
import { FurtherAnswers } from './retail-login/FurtherAnswers';

// The application in the address's `market`. "build=app" starts the module by itself; "show=widgets" draws the widget
// layouts that no screen uses.

const market = readTestAddress(Market.IN);

/** Built as a library, the log-in leaves the dialogs to discover's root and the code form to this page. */
function RetailLogin() {
  return (
    <>
      <LoginModuleRoutes />
      <MultiFactorForm />
      <FurtherAnswers />
    </>
  );
}

function startApplication(): void {
  // It reads its environment from the address itself.
  const address = new URL(window.location.href);
  address.searchParams.set('env', getUrlParam('env') ?? Envs.MOCK);
  address.hash ||= '/landing/discover';
  window.history.replaceState(null, '', address);

  const root = document.getElementById('root');
  if (!root) return;
  createRoot(root).render(
    <StrictMode>
      <App />
    </StrictMode>,
  );
}

if (getUrlParam('show') === 'widgets') {
  startTestPage(<SpareWidgets />);
} else if (getUrlParam('build') === 'app') {
  // Under the log-in's name, whose own table repeats them.
  setupMockServer(ModuleName.LOGIN, getSharedModuleMockConfig(market));
  startTestPage(
    <div className="mf__css-core">
      <DiscoverStandalone loginRoot={RetailLogin} />
    </div>,
    clearDiscoverCache,
  );
} else {
  startApplication();
}
