import type { ReactNode } from 'react';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { HoldingsErrorInfo } from './HoldingsErrorInfo';

/** Reports what fails while the home is drawn, and lets the client draw it again. */
export function HoldingsErrorBoundary({ children }: { children: ReactNode }) {
  return (
    <RetryBoundary
      module={ModuleName.HOLDINGS}
      renderFailure={(retry) => <HoldingsErrorInfo errorSource="HoldingsHome" onRetry={retry} />}
    >
      {children}
    </RetryBoundary>
  );
}
