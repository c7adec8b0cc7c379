import { renderHook } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { getSessionNumber, isCurrentSession, onSessionEnd } from './sessionNumber';
import { useAuthStatus } from './useAuthStatus';
import { AuthStatus, hasRequiredAuthLevel, useAuthStatusStore } from './useAuthStatusStore';

const { UNAUTHENTICATED, PASSWORD_VERIFIED, MFA_VERIFIED } = AuthStatus;
const { setAuthStatus, resetAuthStatus } = useAuthStatusStore.getState();

beforeEach(() => resetAuthStatus());

it('compares the levels of two statuses', () => {
  const passes = Object.values(AuthStatus).map((current) =>
    Object.values(AuthStatus).map((required) => hasRequiredAuthLevel(current, required)),
  );
  expect(passes).toEqual([
    [true, false, false],
    [true, true, false],
    [true, true, true],
  ]);
});

it('tells a mounted subscriber of every write, also when the status stays the same', () => {
  const heard: AuthStatus[] = [];
  const { unmount } = renderHook(() => useAuthStatus().useSubscribeStatus((status) => heard.push(status)));
  for (const status of [PASSWORD_VERIFIED, PASSWORD_VERIFIED, UNAUTHENTICATED]) setAuthStatus(status);
  resetAuthStatus();
  unmount();
  setAuthStatus(MFA_VERIFIED);
  expect(heard).toEqual([PASSWORD_VERIFIED, PASSWORD_VERIFIED, UNAUTHENTICATED, UNAUTHENTICATED]);
});

describe('the session number', () => {
  it.each([
    { from: PASSWORD_VERIFIED, to: UNAUTHENTICATED, ends: true },
    { from: MFA_VERIFIED, to: UNAUTHENTICATED, ends: true },
    { from: MFA_VERIFIED, to: PASSWORD_VERIFIED, ends: false },
    { from: PASSWORD_VERIFIED, to: MFA_VERIFIED, ends: false },
    { from: UNAUTHENTICATED, to: UNAUTHENTICATED, ends: false },
    { from: UNAUTHENTICATED, to: PASSWORD_VERIFIED, ends: false },
  ])('from $from to $to ends the session: $ends', ({ from, to, ends }) => {
    setAuthStatus(from);
    const session = getSessionNumber();
    setAuthStatus(to);
    expect(isCurrentSession(session)).toBe(!ends);
  });

  it('has risen, and waits are cancelled, before any subscriber hears of the fall', () => {
    const order: string[] = [];
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    setAuthStatus(MFA_VERIFIED);
    const session = getSessionNumber();
    const ways = [
      onSessionEnd(() => {
        throw new Error('broken wait');
      }),
      onSessionEnd(() => order.push('wait cancelled')),
      useAuthStatusStore.subscribe(() =>
        order.push(`subscriber, still current: ${isCurrentSession(session)}`),
      ),
    ];
    resetAuthStatus();
    for (const leave of ways) leave();
    expect(order).toEqual(['wait cancelled', 'subscriber, still current: false']);
    expect(logged).toHaveBeenCalledOnce();
  });
});
