/*
 * Checks that the chat on the phone passes cleanly from one client to the next, even when the
 * phone is slow or answers after the session has ended. The faked phone queues each set-up and
 * log-out in `steps`, and the tests decide when these run. `holder` then tells whose token took
 * effect last. The clock is faked too, so waiting times pass only when a test advances them.
 */
import { startPhone } from '@kit/startPhone';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { getBridge } from '@/services/bridge/bridge';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { endPhoneChat, isPhoneChatReady, setUpPhoneChat } from './phoneChat';

const { setAuthStatus } = useAuthStatusStore.getState();
const ADDRESSES = { moxtraDomain: '', moxtraMep: '', moxtraApi: '' };

/** Whose chat the phone holds. */
let holder = '';
/** Let the phone do what it was asked for, oldest first. */
let steps: (() => void)[] = [];

/** A phone that does nothing until it is let. */
function startSlowPhone() {
  startPhone();
  const later = (work: () => void) =>
    new Promise<void>((resolve) => {
      // The caller's promise stays open until a test runs this step, and by the time it resolves
      // the holder has already changed.
      steps.push(() => {
        work();
        resolve();
      });
    });
  Object.assign(getBridge().zvMoxtra, {
    config: ({ accessToken }: { accessToken: string }) => later(() => (holder = accessToken)),
    logout: () => later(() => (holder = '')),
    isMoxtraInitialised: async () => holder !== '',
  });
}

const letPhoneWork = async () => {
  // `splice(0)` empties the queue first, so steps that follow from this round wait for the next
  // one. That is why the tests let the phone work several times.
  for (const step of steps.splice(0)) step();
  await vi.advanceTimersByTimeAsync(0);
};

function logOut() {
  // The session ends first. The phone's part is not awaited, since it cannot finish before the
  // test lets the phone work.
  setAuthStatus(AuthStatus.UNAUTHENTICATED);
  void endPhoneChat();
}

/** As the pages do: what is at hand is taken. */
async function openChat(accessToken: string) {
  if (!(await isPhoneChatReady())) await setUpPhoneChat({ ...ADDRESSES, accessToken });
  return holder;
}

beforeEach(() => {
  vi.useFakeTimers();
  holder = '';
  steps = [];
  startSlowPhone();
  setAuthStatus(AuthStatus.MFA_VERIFIED);
});

afterEach(async () => {
  logOut();
  // Works off what the log-out has queued, so that nothing is left over for the next test.
  while (steps.length > 0) await letPhoneWork();
  vi.useRealTimers();
});

it.each([true, false])(
  'takes a set-up back that outlasts its session (next client there before it ends: %s)',
  async (isEarly) => {
    const first = openChat('first').catch((error) => error);
    await vi.advanceTimersByTimeAsync(0);
    // Takes the set-up out of the queue, so that `letPhoneWork` cannot run it and the test can let
    // it land late.
    const [setUp] = steps.splice(0);
    logOut();
    // `openChat` returns a string when it succeeds, so undefined can only come from a failure
    // without a value.
    expect(await first).toBeUndefined();
    await letPhoneWork();

    setAuthStatus(AuthStatus.MFA_VERIFIED);
    // The early client asks before the former set-up lands, the other one only after it has made
    // "first" the holder.
    const early = isEarly && openChat('second');
    await vi.advanceTimersByTimeAsync(1000);
    setUp?.();
    expect(holder).toBe('first');
    const second = early || openChat('second');
    for (let step = 0; step < 3; step += 1) await letPhoneWork();
    expect(await second).toBe('second');
  },
);

it('gives nobody the chat of a client whose log-out the phone still works on', async () => {
  const first = openChat('first');
  await vi.advanceTimersByTimeAsync(0);
  await letPhoneWork();
  expect(await first).toBe('first');
  logOut();
  setAuthStatus(AuthStatus.MFA_VERIFIED);
  // The phone has not yet worked on the log-out, so it still holds the chat of "first" and reports
  // it as initialised. The second client must not be given that one.
  const second = openChat('second');
  for (let step = 0; step < 3; step += 1) await letPhoneWork();
  expect(await second).toBe('second');
});

it('keeps the chat from nobody for longer than a while when a set-up has no answer, and takes it back if one comes', async () => {
  const first = openChat('first').catch((error) => error.message);
  await vi.advanceTimersByTimeAsync(0);
  const [setUp] = steps.splice(0);
  // Ten seconds without an answer are enough for the set-up to fail with a message instead of
  // waiting on.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await first).toMatch(/still busy/);

  logOut();
  setAuthStatus(AuthStatus.MFA_VERIFIED);
  // In the first pass the unanswered set-up is still open, in the second it lands after all and
  // makes "first" the holder again. Either way the next client ends up with his own chat.
  for (const isLate of [false, true]) {
    if (isLate) setUp?.();
    const second = openChat('second');
    for (let step = 0; step < 3; step += 1) await letPhoneWork();
    expect(await second).toBe('second');
  }
});
