import type { ComponentType } from 'react';
import { useLocation } from 'react-router';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { isAccessGranted } from '@/services/navigation/isAccessGranted';
import { LANDING_PATH_PREFIX } from '@/services/navigation/navigationTarget';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

const CLIENT_PAGES = [LANDING_PATH_PREFIX, '/post-otp-entry'];

/**
 * Something that stands beside all pages, but only for a client who has logged in: its code is fetched then, not with
 * the first page, and at the next page anew if it could not be had.
 */
export function SessionPart({ part: Part }: { part: ComponentType }) {
  const isLoggedIn = useAuthStatusStore(({ status }) => status === AuthStatus.MFA_VERIFIED);
  const { pathname } = useLocation();
  // The mock environment opens a client's pages without a log-in.
  const isLetIn =
    CLIENT_PAGES.some((start) => pathname.startsWith(start)) && isAccessGranted(AuthStatus.MFA_VERIFIED);
  if (!isLoggedIn && !isLetIn) return null;
  return (
    <RetryBoundary module={ModuleName.CORE} waiting={null} renderFailure={() => null}>
      <Part />
    </RetryBoundary>
  );
}
