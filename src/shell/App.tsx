/*
 * Runs the start-up hook and draws the route table inside a router that keeps its path in the
 * hash.
 */
import { Suspense } from 'react';
import { HashRouter } from 'react-router';
import { CoreModuleRoutes } from './CoreModuleRoutes';
import { useStartUp } from './useStartUp';

export function App() {
  useStartUp();
  return (
    <HashRouter>
      <Suspense>
        <CoreModuleRoutes />
      </Suspense>
    </HashRouter>
  );
}
