import { type ReactNode, useState } from 'react';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import type { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { HoldingsErrorInfo } from './HoldingsErrorInfo';

interface HoldingsErrorBoundaryProps {
  reportLog: ReturnType<typeof useHoldingsReportLog>['reportLog'];
  children: ReactNode;
}

/** Reports what fails while the home is drawn, and lets the client draw it again. */
export function HoldingsErrorBoundary({ reportLog, children }: HoldingsErrorBoundaryProps) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ErrorBoundary
      key={attempt}
      reportLog={reportLog}
      fallback={<HoldingsErrorInfo errorSource="HoldingsHome" onRetry={() => setAttempt(attempt + 1)} />}
    >
      {children}
    </ErrorBoundary>
  );
}
