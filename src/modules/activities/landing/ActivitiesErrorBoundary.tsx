import type { ReactNode } from 'react';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { ErrorInfo } from '../common/ErrorInfo';

/** Reports what fails while the landing is drawn, and lets the client draw it again. */
export function ActivitiesErrorBoundary({ children }: { children: ReactNode }) {
  return (
    <RetryBoundary
      module={ModuleName.PAYMENT}
      renderFailure={(retry) => <ErrorInfo errorSource="ActivitiesLanding" onRetry={retry} />}
    >
      {children}
    </RetryBoundary>
  );
}
