import { type ComponentType, Suspense } from 'react';
import { useLocation } from 'react-router';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { isAccessGranted } from '@/services/navigation/isAccessGranted';
import { LANDING_PATH_PREFIX } from '@/services/navigation/navigationTarget';
import { useReportLog } from '@/services/reporting/useReportLog';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

const CLIENT_PAGES = [LANDING_PATH_PREFIX, '/post-otp-entry'];

/**
 * Something that stands beside all pages, but only for a client who has logged in: its code is fetched then, not with
 * the first page, and at each log-in anew if it could not be had.
 */
export function SessionPart({ part: Part }: { part: ComponentType }) {
  const isLoggedIn = useAuthStatusStore(({ status }) => status === AuthStatus.MFA_VERIFIED);
  const { pathname } = useLocation();
  // The mock environment opens a client's pages without a log-in.
  const isLetIn =
    CLIENT_PAGES.some((start) => pathname.startsWith(start)) && isAccessGranted(AuthStatus.MFA_VERIFIED);
  const { reportLog } = useReportLog(ModuleName.CORE);
  if (!isLoggedIn && !isLetIn) return null;
  return (
    <ErrorBoundary reportLog={reportLog}>
      <Suspense>
        <Part />
      </Suspense>
    </ErrorBoundary>
  );
}
