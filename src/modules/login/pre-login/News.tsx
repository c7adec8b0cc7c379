import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';

/** What the bank has to say beside the log-in. When it can't be drawn its place stays empty, and clients log in all the same. */
export function News({ children }: { children: ReactNode }) {
  const { reportLog } = useReportLog(ModuleName.LOGIN);
  return <ErrorBoundary reportLog={reportLog}>{children}</ErrorBoundary>;
}
