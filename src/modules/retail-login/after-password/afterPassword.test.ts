/*
 * Runs the chain of steps that follows an accepted log-in and checks where it leaves the client:
 * how the chain ends, which authentication status holds and which address is reached.
 * `passPassword` stores a response and starts the chain; the step it returns has no `end` until
 * the chain settles, so a test can press buttons or hold an answer back in between. The phone and
 * the back end are faked and have to be set up before the chain starts.
 */
import { fakeBackEnd, getPaths, lateAnswer } from '@kit/fakeBackEnd';
import { getAddress, logOut, press, type RenderOptions } from '@kit/renderInModule';
import {
  denied,
  getAuthStatus,
  granted,
  LIN,
  renderHookInRetailLogin,
  startStep,
} from '@kit/renderInRetailLogin';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { useChangeCredentialStore } from '@/modules/shared/change-credential/useChangeCredentialStore';
import { isUserRemembered, readRememberedId, rememberUser } from '@/modules/shared/log-in/rememberedUser';
import { useNotificationStore } from '@/modules/shared/notifications/useNotificationStore';
import { getBridge } from '@/services/bridge/bridge';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import type { LoginData } from '../api';
import { type LoginResponse, useLogin } from '../log-in/useLogin';
import { useLoginStore } from '../stores/useLoginStore';
import { getTermsKey } from './acceptedTerms';
import { useRedirectPrerequisite } from './useRedirectPrerequisite';

const ON = { value: 'Y' };

/** Runs the steps after an accepted biometric log-in, which offers no enrolment. */
function passPassword(data: LoginData, options: RenderOptions = {}) {
  // Both hooks share one render. A test may call this twice: the hooks are new each time, while
  // the stores and the phone's storage carry over.
  const { result } = renderHookInRetailLogin(
    () => ({ ...useLogin(), ...useRedirectPrerequisite() }),
    options,
  );
  const response = { headers: {}, data: { data: { ...LIN, ...data } } } as LoginResponse;
  return startStep(() => {
    result.current.persistLoginResponse(response);
    return result.current.handleRedirectPrerequisite(response, 'biometric');
  });
}

/**
 * Without a second argument it accepts an end of any kind but null and undefined, so it only waits
 * for the chain to settle.
 */
const expectEnd = (step: { end?: unknown }, end: unknown = expect.anything()) =>
  waitFor(() => expect(step.end).toEqual(end));
const getAccessToken = () => useUserContextStore.getState().commonContext.accessToken;

it('tells of a failed confirmation of a duplicate log-in, and of a failed status of the phone', async () => {
  startPhone();
  // Answers are used in order: the refusal meets the confirmation of the duplicate log-in, the
  // network failure the phone's status in the second chain.
  fakeBackEnd(denied('ERR', 'Not confirmed.'), 'ERR_NETWORK');
  const first = await passPassword({ isDuplicateLogin: true });
  await press('Confirm Login');
  await screen.findByText('Not confirmed.');
  await press('OK');
  await expectEnd(first);

  await expectEnd(await passPassword({}, { config: { enableZvKey: ON } }), 'No answer');
  expect(screen.getAllByText('We are unable to process your request.')).not.toEqual([]);
  expect([getAuthStatus(), getAddress()]).toEqual(['PASSWORD_VERIFIED', '/login']);
});

it('does not take an empty status for a phone that is bound', async () => {
  startPhone();
  // The body has a status but no data about the phone, so the chain must stop at a message and
  // leave the client unverified.
  fakeBackEnd({ body: { status: '1' } });
  const step = await passPassword({}, { config: { enableZvKey: ON } });
  await press('OK');
  await expectEnd(step);
  expect(getAuthStatus()).toBe('PASSWORD_VERIFIED');
});

describe('the invitation to register for notifications', () => {
  const RE_LOGIN = { errorCode: 'ERR_SOFT_TOKEN_RE_LOGIN' };
  const INTRODUCTION = '/landing/servicing/notification/registration-introduction';
  const options: RenderOptions = {
    market: 'vn',
    prepare: () => useConfigStore.getState().setConfig('servicing', { enableInboxNotification: ON }),
  };

  /** The soft token ends its runs in these ways, and passes once they are used up. */
  function installToken(...failures: object[]) {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    startPhone({ answers: { 'zvSoftToken.checkRegistrationStatus': true } });
    // Each run takes one failure from the list. With [RE_LOGIN], the first run rejects and the
    // second answers A2 and R2.
    vi.spyOn(getBridge().zvSoftToken, 'processSoftToken').mockImplementation(async () =>
      failures.length > 0 ? Promise.reject(failures.shift()) : { accessToken: 'A2', refreshToken: 'R2' },
    );
    // The router of these tests leaves the window's address alone.
    window.location.hash = INTRODUCTION;
    onTestFinished(() => {
      window.location.hash = '';
      useConfigStore.getState().setConfig('servicing', {});
    });
  }

  // A token that passes at once gives 'login' and ends on the holdings; one that first asks for a
  // new log-in gives 'relogin' and ends back at the log-in page, although its second run brought
  // tokens.
  it.each([
    ['login', [], 'MFA_VERIFIED', '/landing/holdings'],
    ['relogin', [RE_LOGIN], 'UNAUTHENTICATED', '/login'],
  ])('after a %s holds the chain until it is answered', async (source, failures, status, address) => {
    installToken(...failures);
    const step = await passPassword({}, options);
    await waitFor(() => expect(getAddress()).toBe(`${INTRODUCTION}?source=${source}`));
    // The undefined end proves that the chain is still waiting, though the tokens are already
    // replaced.
    expect([step.end, getAuthStatus(), getAccessToken()]).toEqual([undefined, 'MFA_VERIFIED', 'A2']);

    // Running the pending task stands for the client's answer to the invitation and lets the chain
    // go on.
    await act(async () => useNotificationStore.getState().notificationProcessPendingTask?.());
    await expectEnd(step, 'done');
    expect([getAuthStatus(), getAddress()]).toEqual([status, address]);
  });

  it('is not shown to a client whom his new soft token does not verify', async () => {
    // Both runs fail, first with the demand for a new log-in and then with the closing, so no
    // token passes and the invitation stays away.
    installToken(RE_LOGIN, { errorCode: 'ERR_SOFT_TOKEN_CLOSE' });
    await expectEnd(await passPassword({}, options), { errorCode: 'ERR_SOFT_TOKEN_CLOSE' });
    expect([getAuthStatus(), getAddress()]).toEqual(['PASSWORD_VERIFIED', '/login']);
  });
});

describe('the soft token', () => {
  // The columns after the name are the log-in data, the options, the button to press and the
  // access token expected. The chain ends alike in each row, so only the token tells whether the
  // soft token ran.
  it.each<[string, LoginData, RenderOptions, string | undefined, string | undefined]>([
    ['replaces the tokens', {}, {}, undefined, 'host-access-token'],
    ['is skipped in business-continuity mode', { bcpMode: 'TRUE' }, {}, undefined, undefined],
    ['is skipped by a tester who says so', {}, { env: 'sit' }, 'Yes', undefined],
    ['runs for a tester who wants it', {}, { env: 'dev' }, 'No', 'host-access-token'],
  ])('%s', async (_, data, options, answer, token) => {
    startPhone();
    // Set for each row, though the first still gets its token replaced: the flag alone skips
    // nothing, and the question comes up only in the rows with an `env`.
    sessionStorage.setItem('bypassST', 'true');
    const step = await passPassword(data, { market: 'vn', ...options });
    if (answer) await press(answer);
    await expectEnd(step, 'done');
    expect([getAuthStatus(), getAddress(), getAccessToken()]).toEqual([
      'MFA_VERIFIED',
      '/landing/holdings',
      token,
    ]);
  });

  // An end of 'done' is no proof of a verified client: the demand for a new log-in also ends so,
  // with the status UNAUTHENTICATED.
  it.each([
    ['ERR_SOFT_TOKEN_CLOSE', 'PASSWORD_VERIFIED', { errorCode: 'ERR_SOFT_TOKEN_CLOSE' }],
    ['ERR_SOFT_TOKEN_RE_LOGIN', 'UNAUTHENTICATED', 'done'],
    [undefined, 'UNAUTHENTICATED', 'cancelled'],
  ])('that fails with %s leaves the client %s on the log-in page', async (errorCode, status, end) => {
    startPhone({ rejections: { 'zvSoftToken.processSoftToken': { errorCode } } });
    await expectEnd(await passPassword({}, { market: 'vn' }), end);
    expect([getAuthStatus(), getAddress()]).toEqual([status, '/login']);
  });

  // One token of the pair is refused like none at all. The last row checks the same rule for the
  // call used in the market 'fk'.
  it.each([
    ['zvSoftToken.processSoftToken', 'vn', {}],
    ['zvSoftToken.processSoftToken', 'vn', { accessToken: 'A2' }],
    ['zvCFCA.processCFCA', 'fk', {}],
  ] as const)(
    '%s that answers without both tokens stops the log-in with a message',
    async (call, market, tokens) => {
      vi.spyOn(console, 'error').mockImplementation(() => {});
      startPhone({ answers: { [call]: tokens } });
      await expectEnd(await passPassword({}, { market, config: { enableCFCA: ON } }), 'cancelled');
      await press('OK');
      expect([getAuthStatus(), getAddress()]).toEqual(['UNAUTHENTICATED', '/login']);
    },
  );

  it('that answers after the session has ended changes nothing of the next one', async () => {
    // A placeholder until the promise below swaps in its resolver, which happens as soon as it is
    // built.
    let answer = (_: object) => {};
    const phone = startPhone({
      answers: {
        'zvSoftToken.processSoftToken': new Promise((resolve) => {
          answer = resolve;
        }),
      },
    });
    const step = await passPassword({}, { market: 'vn' });
    // The call must be under way before the session ends, or there would be no late answer to
    // test.
    await waitFor(() => expect(phone.getCalls('zvSoftToken.processSoftToken')).toHaveLength(1));
    logOut();
    // Plays the next session, whose status the late answer must leave as it is.
    useAuthStatusStore.getState().setAuthStatus('PASSWORD_VERIFIED');

    await act(async () => answer({ accessToken: 'late', refreshToken: 'late' }));
    await expectEnd(step, 'cancelled');
    expect([getAuthStatus(), getAddress(), getAccessToken()]).toEqual([
      'PASSWORD_VERIFIED',
      '/login',
      undefined,
    ]);
  });
});

describe('the profile', () => {
  const config = { enableCustomerProfile: ON, enableChangePassword: ON };

  it('is kept, and is done without when it fails', async () => {
    startPhone();
    // The first chain gets the profile and the second a network failure; both end 'done'.
    fakeBackEnd(granted({ icmProfileId: '41', nickName: 'Linny' }), 'ERR_NETWORK');
    await expectEnd(await passPassword({}, { config }), 'done');
    expect(sessionStorage.getItem('customeranalyticsid')).toBe('41');
    expect(useUserContextStore.getState().commonContext.customerNickName).toBe('Linny');
    await expectEnd(await passPassword({}, { config }), 'done');
  });

  it('that comes after the session has ended raises nothing', async () => {
    startPhone();
    const profile = lateAnswer();
    const sent = fakeBackEnd(profile.step);
    const step = await passPassword({}, { config });
    await waitFor(() => expect(sent).toHaveLength(1));
    logOut();
    await act(async () => profile.arrive(granted({ icmProfileId: '41' })));
    await expectEnd(step, 'cancelled');
    expect([getAuthStatus(), getAddress(), sessionStorage.getItem('customeranalyticsid')]).toEqual([
      'UNAUTHENTICATED',
      '/login',
      null,
    ]);
  });

  // With `reLoginRequired` set, even a successful change does not lead on: it ends at the log-out
  // page, whereas 'force-back' ends at the log-in page.
  it.each([
    ['force-back', 'force-back', '/login'],
    ['success', 're-login-required', '/logout?type=common'],
  ] as const)('whose forced change ends with %s stops the log-in', async (completion, end, address) => {
    startPhone();
    fakeBackEnd(granted({ typeOfChangePWD: 'force' }));
    const step = await passPassword({}, { config });
    await press('Change password');
    await act(async () =>
      useChangeCredentialStore.setState({ reLoginRequired: true, completeChangeCredential: completion }),
    );
    await expectEnd(step, end);
    expect([getAuthStatus(), getAddress()]).toEqual(['PASSWORD_VERIFIED', address]);
  });

  it('that forces a change leaves the client unverified until he has made it', async () => {
    startPhone();
    fakeBackEnd(granted({ typeOfChangePWD: 'force' }));
    const step = await passPassword({}, { config });
    await press('Change password');
    // Pressing the button only begins the change, so the client must not count as verified yet.
    expect(getAuthStatus()).toBe('PASSWORD_VERIFIED');

    await act(async () => useChangeCredentialStore.setState({ completeChangeCredential: 'success' }));
    await expectEnd(step, 'done');
    expect([getAuthStatus(), getAddress()]).toEqual(['MFA_VERIFIED', '/landing/holdings']);
  });
});

describe('the terms of mainland China', () => {
  // Takes the document's name from the options of each call: a path with
  // 'terms/sensitive-information.html' would give 'sensitive-information', since the match ends at
  // the dot.
  const shown = (phone: ReturnType<typeof startPhone>) =>
    phone.getCalls('tnc.open').map(([options]) => JSON.stringify(options).match(/terms\/([\w-]+)/)?.[1]);

  it('are shown once, but for those that the back end knows; a damaged record counts as none', async () => {
    const phone = startPhone({ answers: { 'tnc.open': 'agree' } });
    // The key is built from customer id '7', so the chain below must be given the same id. Parsing
    // '{damaged' throws, and the reader then returns an empty record.
    localStorage.setItem(getTermsKey('login', '7'), '{damaged');
    const known = granted({ customerPreferences: [{ id: 'MPP', value: '20250906' }] });
    const sent = fakeBackEnd(...Array(8).fill(known));
    await expectEnd(await passPassword({ customerId: '7' }, { market: 'cn' }), 'done');
    const first = shown(phone);
    expect(first).toContain('sensitive-information');
    expect(first).not.toContain('mobile-banking-privacy');
    expect(sent.map(({ body }) => JSON.parse(body ?? ''))).toContainEqual({
      id: 'SENSITIVE',
      value: '20250906',
      operation: 'CREATE',
      channel: 'iOS',
    });
    expect(getAccessToken()).toBe('host-access-token');

    await expectEnd(await passPassword({ customerId: '7' }, { market: 'cn' }), 'done');
    // The calls of both chains are counted together, so an unchanged list means that the second
    // opened no document.
    expect(shown(phone)).toEqual(first);
  });

  it('stop the log-in when the client rejects one', async () => {
    const phone = startPhone({ answers: { 'tnc.open': 'close' } });
    const sent = fakeBackEnd(granted());
    await expectEnd(await passPassword({}, { market: 'cn' }), 'block');
    // The refusal of the first document ends the chain: no second one opens, and the user is not
    // remembered.
    expect([shown(phone).length, getPaths(sent).length, isUserRemembered()]).toEqual([1, 1, false]);
  });
});

describe('the remembered user', () => {
  it('is written again only when his id or his welcome has changed', async () => {
    const phone = startPhone();
    await rememberUser('other', 'Lin');
    await expectEnd(await passPassword({}), 'done');
    await expectEnd(await passPassword({}), 'done');
    // One write comes from `rememberUser`, one from the first chain, where the id changes from
    // 'other', and none from the second: 1 + 1 + 0 = 2.
    expect([await readRememberedId(), phone.getCalls('securityStorage.set').length]).toEqual(['lin12345', 2]);
  });

  // Not being remembered does not stop the log-in, so each row still ends 'done'.
  it.each<[string, LoginData, boolean, Record<string, unknown>]>([
    ['does not want it', {}, false, {}],
    ['has an empty nickname', { nickName: '' }, true, {}],
    ['has a phone that cannot keep his id', {}, true, { 'securityStorage.set': 'full' }],
  ])('is nobody when the client %s', async (_, data, rememberMe, rejections) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    startPhone({ rejections });
    await expectEnd(
      await passPassword(data, { prepare: () => useLoginStore.setState({ rememberMe }) }),
      'done',
    );
    expect(isUserRemembered()).toBe(false);
  });
});
