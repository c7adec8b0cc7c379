/*
 * Checks the status and path a client ends with after `doNotificationRegistration`. A row sets the
 * inbox switch and the earlier status before the call, because the hook reads both while it runs.
 */
import { renderInLogin } from '@kit/renderInLogin';
import { startPhone } from '@kit/startPhone';
import { act } from '@testing-library/react';
import { expect, it } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useDxaNotificationPolling } from './useDxaNotificationPolling';

const { UNAUTHENTICATED, PASSWORD_VERIFIED, MFA_VERIFIED } = AuthStatus;

// The status rises only when an invitation is due, the log-in is a second one and the password has
// been verified. The first row meets all three; each later row lacks one and keeps its earlier
// status.
it.each([
  [
    'a second log-in that leads to the invitation is complete',
    true,
    'Y',
    PASSWORD_VERIFIED,
    MFA_VERIFIED,
    '/landing/servicing/notification/registration-introduction',
  ],
  ['a first log-in is not raised by it', false, 'Y', PASSWORD_VERIFIED, PASSWORD_VERIFIED, '/start'],
  ['without an inbox nothing changes', true, 'N', PASSWORD_VERIFIED, PASSWORD_VERIFIED, '/start'],
  ['nobody is logged in by it', true, 'Y', UNAUTHENTICATED, UNAUTHENTICATED, '/start'],
])('%s', async (_, isRelogin, value, before, after, path) => {
  // Same answer for all rows, so the soft token never explains a difference between them.
  startPhone({ answers: { 'zvSoftToken.checkRegistrationStatus': true } });
  const page = renderInLogin(useDxaNotificationPolling);
  act(() => {
    useConfigStore.getState().setConfig(ModuleName.SERVICING, { enableInboxNotification: { value } });
    useAuthStatusStore.getState().setAuthStatus(before);
  });

  await act(() => page.current.app.doNotificationRegistration(isRelogin));
  expect([useAuthStatusStore.getState().status, page.current.path]).toEqual([after, path]);
});
