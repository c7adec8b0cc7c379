import './withoutEval';
import './doubleClicks';
import '@/design-system/core-sheet/coreSheet';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { App } from './App';
import { loginModule } from './featureModules';

// Every visit begins there: its code is under way while the shell draws itself.
loginModule.root.fetch().catch(() => undefined);

// On Back from another site a browser may show the page as it was left, to whoever sits there now.
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return;
  document.documentElement.hidden = true;
  // An answer that still comes would finish a log-in here, and so end the session of another tab.
  window.stop();
  window.location.reload();
});

const root = document.getElementById('root');
if (root) {
  createRoot(root).render(
    <StrictMode>
      <App />
    </StrictMode>,
  );
}
