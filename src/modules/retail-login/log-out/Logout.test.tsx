import { fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import { getAuthStatus, granted, LIN, renderInRetailLogin } from '@kit/renderInRetailLogin';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useLoginAttempt } from '../log-in/useLoginAttempt';
import { useLoginStore } from '../stores/useLoginStore';
import { formatDuration } from './formatDuration';
import { Logout } from './Logout';

function leaveTraces() {
  useRestRequestHeaderStore
    .getState()
    .setRestRequestHeader({ Authorization: 'Bearer A1', 'kopa-cookie': 'C1', country: 'CN' });
  useUserContextStore.getState().setUserCommonContext(LIN);
  useLegacyContextStore.getState().setLegacyContext(LIN);
  useLoginStore.setState({ loginPageType: 'biometric' });
  sessionStorage.setItem('customeranalyticsid', '41');
}

const open = (path: string) =>
  renderInRetailLogin(<Logout />, { path, market: 'cn', authStatus: 'MFA_VERIFIED', prepare: leaveTraces });

it.each([
  ['/logout', [granted({ duration: 3661 })], '1 hour 1 minutes 1 seconds'],
  ['/logout?type=common', ['ERR_NETWORK'], "You've logged out"],
  ['/logout?type=sessionInvalid', [], /timed out for security reasons/],
])('leaves nothing of the client at %s, answered %j', async (path, answers, text) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  startPhone({
    answers: { 'biometric.loadInfo': { ...LIN, deviceIdentifier: 'D1', registerStatus: true } },
  });
  const sent = fakeBackEnd(...answers);
  await open(path);
  await screen.findByText(text);
  await waitFor(() =>
    expect(useLoginStore.getState()).toMatchObject({
      loginPageType: 'normal',
      biometricRegisterStatus: true,
    }),
  );

  expect(sent.map(({ headers }) => headers.Authorization)).toEqual(answers.map(() => 'Bearer A1'));
  expect([
    getAuthStatus(),
    useRestRequestHeaderStore.getState().restRequestHeader,
    useUserContextStore.getState().commonContext,
    useLegacyContextStore.getState().context,
    sessionStorage.getItem('customeranalyticsid'),
  ]).toEqual(['UNAUTHENTICATED', { country: 'CN' }, {}, {}, null]);
});

function NextLogin() {
  const { attempt } = useLoginAttempt({});
  const logIn = async () => useAuthStatusStore.getState().setAuthStatus('MFA_VERIFIED');
  return (
    <button type="button" onClick={() => attempt(logIn)}>
      Next
    </button>
  );
}

it.each(['MFA_VERIFIED', 'UNAUTHENTICATED'] as const)(
  'ends no newer log-in with a late answer to a client who was %s',
  async (authStatus) => {
    startPhone();
    const answer = lateAnswer();
    fakeBackEnd(answer.step);
    await renderInRetailLogin(
      <>
        <Logout />
        <NextLogin />
      </>,
      { path: '/logout', authStatus },
    );
    await press('Login');
    expect([getAuthStatus(), getAddress()]).toEqual(['UNAUTHENTICATED', '/pre-login']);
    await press('Next');

    await act(async () => answer.arrive(granted()));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(getAuthStatus()).toBe('MFA_VERIFIED');
  },
);

it.each([
  [3600, '1 hour 0 minute 0 seconds'],
  [61, ' 1 minute 1 seconds'],
  [5, '  5 seconds'],
  [0, ''],
  [Number.NaN, ''],
])('writes %s seconds as "%s"', (seconds, text) => {
  expect(formatDuration(seconds, (unit) => unit)).toBe(text);
});
