import { lateAnswer, restAccepted, restRefused } from '@kit/fakeBackEnd';
import { answerByPath } from '@kit/renderCommunication';
import { getAddress, logOut, press, renderHookInModule } from '@kit/renderInModule';
import { servicingModule } from '@kit/renderInServicing';
import { startPhone } from '@kit/startPhone';
import { act, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { Market } from '@/services/environment/environment';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useRelvoRetryStore } from '../../stores/useRelvoRetryStore';
import { useRelvoMfaCheck } from './useRelvoMfaCheck';
import { useRelvoSession } from './useRelvoSession';

const IN_FORCE = '2025092901';
const getDialogs = () => useGlobalComponentsStore.getState().pendingActionDialogs.map(({ title }) => title);
const acceptedAtBank = (value: string) => restAccepted({ customerPreferences: [{ value }] });

interface Case {
  answers?: Record<string, unknown>;
  rejections?: Record<string, unknown>;
  backEnd?: Parameters<typeof answerByPath>[0];
  customerEbid?: string;
  market?: Market;
}

function setUp({ answers, rejections = {}, backEnd, customerEbid = 'E1', market = Market.IN }: Case = {}) {
  const views = { 'zvMoxtra.show': undefined, 'zvMoxtra.showLastView': undefined };
  const phone = startPhone({ answers: { ...views, 'tnc.open': 'agree', ...answers }, rejections });
  const getSent = answerByPath({
    '/preferences/manage': acceptedAtBank('1'),
    '/moxtra-token/fetch': restAccepted({ accessToken: 'token' }),
    ...backEnd,
  });
  const { result } = renderHookInModule(
    servicingModule,
    () => ({ ...useRelvoSession(), ...useRelvoMfaCheck() }),
    {
      market,
      prepare: () =>
        useUserContextStore.getState().setUserCommonContext({ customerEbid, communicationType: 'C2RM' }),
    },
  );
  phone.calls.length = 0;
  return {
    phone,
    getSent,
    result,
    start: () => act(() => result.current.initRelvoSDKWithTncCheck()),
    getSteps: () => phone.calls.map(({ method }) => method).join(' '),
  };
}

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

describe('starting the chat', () => {
  it('asks for the terms once, keeps the acceptance, and later only shows the chat', async () => {
    const { phone, getSent, start, getSteps } = setUp();
    await start();
    await start();
    expect(getSteps()).toBe('get open set config show get isMoxtraInitialised show');
    expect(phone.getCalls('securityStorage.set')).toEqual([['RELVO-E1', IN_FORCE]]);
    expect(phone.getCalls('zvMoxtra.config')).toMatchObject([[{ accessToken: 'token' }]]);
    expect(getSent('/preferences/manage')).toEqual([
      { id: 'RELVO:TNC', operation: 'FETCH' },
      { id: 'RELVO:TNC', operation: 'CREATE', value: IN_FORCE },
    ]);
  });

  it.each<[string, Case, string, string[]]>([
    [
      'terms that the bank knows as accepted',
      { backEnd: { '/preferences/manage': acceptedAtBank(IN_FORCE) } },
      'get set config show',
      [],
    ],
    ['no terms in force, but earlier ones accepted', { market: Market.TW }, 'get config show', []],
    ['declined terms', { answers: { 'tnc.open': 'close' } }, 'get open', []],
    [
      'no terms at all',
      { market: Market.TW, backEnd: { '/preferences/manage': restAccepted({}) } },
      'get',
      ['Service Unavailable'],
    ],
    [
      'a refused reading',
      { market: Market.TW, backEnd: { '/preferences/manage': restRefused({ title: 'Closed' }) } },
      'get',
      ['Closed'],
    ],
    ['terms that do not open', { rejections: { 'tnc.open': 'busy' } }, 'get open', ['Service Unavailable']],
    [
      'an answer without a token',
      { backEnd: { '/moxtra-token/fetch': restAccepted({}) } },
      'get open set',
      ['Service Unavailable'],
    ],
    ['a client without an id', { customerEbid: '' }, 'open config', ['Service Unavailable']],
    [
      'a chat that does not show',
      { rejections: { 'zvMoxtra.show': 'busy' } },
      'get open set config show',
      ['Service Unavailable'],
    ],
  ])('with %s', async (_, given, steps, dialogs) => {
    const { start, getSteps } = setUp(given);
    await start();
    expect([getSteps(), getDialogs(), useGlobalComponentsStore.getState().isLoading]).toEqual([
      steps,
      dialogs,
      false,
    ]);
  });

  it('gives up after three refused tokens, until the next log-in', async () => {
    const { start, getSent } = setUp({ backEnd: { '/moxtra-token/fetch': restRefused() } });
    for (let attempt = 0; attempt < 4; attempt += 1) await start();
    expect([getSent('/moxtra-token/fetch').length, getDialogs().length]).toEqual([3, 4]);
    logOut();
    expect(useRelvoRetryStore.getState().retryCount).toBe(0);
  });

  it('starts once for two presses, and not at all when the session ends first', async () => {
    const late = lateAnswer();
    const { phone, result, getSent } = setUp({ backEnd: { '/moxtra-token/fetch': late.step } });
    act(() => void [result.current.initRelvoSDKWithTncCheck(), result.current.initRelvoSDKWithTncCheck()]);
    await waitFor(() => expect(getSent('/moxtra-token/fetch')).toHaveLength(1));
    logOut();
    await act(async () => late.arrive(restAccepted({ accessToken: 'token' })));
    expect(phone.getCalls('tnc.open')).toHaveLength(1);
    expect([
      phone.getCalls('zvMoxtra.config'),
      getDialogs(),
      useRelvoRetryStore.getState().retryCount,
    ]).toEqual([[], [], 0]);
  });
});

describe("the chat's second factor", () => {
  const REQUEST = { binder_id: '(null)', request_id: 'R1', transaction_type: 'FX' };
  const deciding = (success: boolean) => ({ backEnd: { '/accept-relvo': restAccepted({ success }) } });

  it.each<[string, Case, object, string]>([
    ['where none is asked for', { market: Market.AE }, REQUEST, 'set2FAStatus'],
    ['without a request', {}, { binder_id: '{}', request_id: '' }, 'set2FAStatus'],
    ['that the bank accepts', deciding(true), REQUEST, 'hide set2FAStatus showLastView'],
    ['that the bank turns down', deciding(false), REQUEST, 'hide showLastView'],
  ])('%s', async (_, given, payload, steps) => {
    const { result, getSteps } = setUp(given);
    await act(() => result.current.checkMfaStatus(JSON.stringify(payload)));
    expect(getSteps()).toBe(steps);
  });

  it('opens a transaction with each of its fields encoded', async () => {
    const { result } = setUp();
    const binder_id = JSON.stringify({ txn_id: '1&targetSystem=X', transaction_type: 'FX', ext_ref_id: 9 });
    await act(() => result.current.checkMfaStatus({ binder_id }));
    expect(getAddress()).toBe(
      '/landing/common/sso?targetSystem=QUILLMERE&targetFunction=RMA&req_TrxnId=1%26targetSystem%3DX&req_TrxnType=FX&req_OrderNo=9',
    );
  });

  it('tells of a failure, approves nothing, and brings the chat back', async () => {
    const { result, getSteps } = setUp({ backEnd: { '/accept-relvo': restRefused() } });
    await act(() => result.current.checkMfaStatus(REQUEST));
    await press('OK');
    expect(getSteps()).toBe('hide show');
  });
});
