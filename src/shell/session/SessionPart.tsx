import { type ComponentType, Suspense } from 'react';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/logging/useReportLog';
import { isAccessGranted } from '@/services/navigation/isAccessGranted';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

/**
 * Something that stands beside all pages, but only for one who may see the landing pages: its code is fetched then, not with
 * the first page, and at each log-in anew if it could not be had.
 */
export function SessionPart({ part: Part }: { part: ComponentType }) {
  const isLoggedIn = useAuthStatusStore(() => isAccessGranted(AuthStatus.MFA_VERIFIED));
  const { reportLog } = useReportLog(ModuleName.CORE);
  if (!isLoggedIn) return null;
  return (
    <ErrorBoundary reportLog={reportLog}>
      <Suspense>
        <Part />
      </Suspense>
    </ErrorBoundary>
  );
}
