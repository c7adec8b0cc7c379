import './withoutEval';
import './doubleClicks';
import '@/design-system/core-sheet/coreSheet';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { App } from './App';
import { loginModule } from './featureModules';

// Every visit begins there: its code is under way while the shell draws itself.
loginModule.root.fetch().catch(() => undefined);

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <StrictMode>
      <App />
    </StrictMode>,
  );
}
