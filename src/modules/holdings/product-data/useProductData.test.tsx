/*
 * Runs `useProductData` against a fake back end and checks what ends up in the store, which
 * requests go out and what the phone app is sent. The answers are queued in the order of the
 * expected requests, and `lateAnswer` holds one back so that a choice, a newer load or a log-out
 * can come in between. The cases cover client and manager loads, failures, overtaken loads and the
 * separate refresh of net positions.
 */
import { accepted, fakeBackEnd, getPaths, lateAnswer, refused } from '@kit/fakeBackEnd';
import { renderHoldingsHook } from '@kit/renderHoldingsHook';
import { logOut } from '@kit/renderInModule';
import { act } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { demoClient } from '../mock-client/demoClient';
import { getCifView } from '../mock-client/mockAnswers';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildCifEntries } from '../portfolio/cifEntries';
import { buildProductData } from './buildProductData';
import { useProductData } from './useProductData';

const cifView = getCifView(demoClient);
const MANAGER_VIEW = '/security/rmloginCifView';
const CIF_VIEW = '/see/cifView';
const emitted = vi.fn<(data: string) => void>();

/**
 * Only the fields that a load may change, so that a whole state can be compared at once.
 */
const getStored = () => {
  const { productData, productDataLoaded, rmCifView } = useProductDataStore.getState();
  return { key: productData.selectedPortfolioKey, productDataLoaded, rmCifView };
};
const EMPTY = { key: undefined, productDataLoaded: false, rmCifView: {} };

/**
 * Cuts the list so that the wanted CIF comes first, as `buildProductData` takes the first one:
 * index 1 goes with keys of CIF 2. No `onSelected` is passed, so the log-in store isn't told.
 */
const choose = (cifIndex: number, key: string) =>
  useProductDataStore
    .getState()
    .setProductData(buildProductData(cifView, cifView.cifsVOList?.slice(cifIndex) ?? [], key));

beforeEach(() => {
  emitted.mockReset();
  EventBus.getInstance().on(AppEvent.SendDataToNative, emitted);
});
// The bus is shared by the tests, so a listener left behind would add the next test's events to
// `emitted` twice.
afterEach(() => EventBus.getInstance().removeAllListeners(AppEvent.SendDataToNative));

describe('getProductData', () => {
  it('loads the holdings of a client with one request and hands them to the phone app', async () => {
    const sent = fakeBackEnd(accepted(cifView));
    const app = renderHoldingsHook(useProductData);
    await act(() => app.current.getProductData());

    expect(getPaths(sent)).toEqual([CIF_VIEW]);
    expect(getStored()).toEqual({ ...EMPTY, key: '2-1', productDataLoaded: true });
    expect(app.current).toMatchObject({ isLoading: false, isError: false });
    expect(useDxaLoginStore.getState().selectedPortfolioId).toBe('2-1');
    // Compared as text: the app gets the body as it arrived, while the store gets it with nulls
    // taken out.
    expect(emitted.mock.calls).toEqual([[JSON.stringify({ homeProductList: cifView })]]);
  });

  it('asks for the clients of a relationship manager first', async () => {
    const late = lateAnswer();
    const sent = fakeBackEnd(late.step, accepted(cifView));
    const app = renderHoldingsHook(useProductData, { isManager: true });
    // The promise is dropped with `void` on purpose: `act` would otherwise wait for an answer that
    // arrives only further down.
    await act(async () => void app.current.getProductData());
    expect(app.current.isLoading).toBe(true);
    expect(getPaths(sent)).toEqual([MANAGER_VIEW]);

    await act(async () => late.arrive(accepted({ cifList: ['HK310774'] })));
    // The second request starts only after the first answer, and nothing here holds the load's
    // promise, so the store is polled.
    await vi.waitFor(() => expect(getStored().productDataLoaded).toBe(true));
    expect(getPaths(sent)).toEqual([MANAGER_VIEW, CIF_VIEW]);
    expect(getStored().rmCifView).toEqual({ cifList: ['HK310774'] });
  });

  // A client's load stores the error code and a manager's the message, hence 'E1' against 'Sorry'.
  // A lost connection carries no envelope to read, which leaves the text blank.
  it.each([
    ['a refusal', false, refused('E1', 'Sorry'), 'E1'],
    ['a missing connection', false, 'ERR_NETWORK', ''],
    ['a refusal to the manager', true, refused('E1', 'Sorry'), 'Sorry'],
  ])('tells of %s, asks for nothing more, and recovers', async (_, isManager, answer, errorMsg) => {
    // The retry takes one answer for a client but two for a manager, whose list of clients is
    // asked for first.
    const sent = fakeBackEnd(answer, accepted(cifView), accepted(cifView));
    const app = renderHoldingsHook(useProductData, { isManager });
    // Gives the failure something to wipe; the store has to be empty afterwards.
    choose(1, '2-1');
    await act(async () => {
      // A refused manager view ends the load with undefined, whereas a refused CIF view is thrown
      // on to the caller.
      if (isManager) await app.current.getProductData();
      else await expect(app.current.getProductData()).rejects.toBeDefined();
    });
    expect(sent).toHaveLength(1);
    expect(app.current).toMatchObject({ isError: true, errorMsg, isLoading: false });
    expect(getStored()).toEqual(EMPTY);

    await act(() => app.current.getProductData());
    expect(app.current).toMatchObject({ isError: false, errorMsg: '', productDataLoaded: true });
  });

  it('keeps the portfolio that the client chooses while it loads', async () => {
    const late = lateAnswer();
    fakeBackEnd(late.step);
    const app = renderHoldingsHook(useProductData);
    await act(async () => void app.current.getProductData());
    // The earlier key is read when the answer is stored, not when the load begins. CIF 2 still has
    // portfolio 2, so '2-2' wins over the default.
    act(() => choose(1, '2-2'));
    await act(async () => late.arrive(accepted(cifView)));
    await vi.waitFor(() => expect(getStored()).toMatchObject({ key: '2-2', productDataLoaded: true }));
  });

  // Either outcome would empty the holdings if it were stored: an answer without CIFs leaves no
  // portfolio to choose, and a failure clears them.
  it.each([
    ['succeeds', accepted({ cifsVOList: [] })],
    ['fails', refused('E1')],
  ])('keeps what a newer load stored when an older one %s late', async (_, answer) => {
    const late = lateAnswer();
    fakeBackEnd(late.step, accepted(cifView));
    const app = renderHoldingsHook(useProductData);
    let older: Promise<unknown> = Promise.resolve();
    await act(async () => {
      older = app.current.getProductData();
    });
    await act(() => app.current.getProductData());
    const stored = getStored();
    late.arrive(answer);
    // An overtaken load resolves with undefined even when its request was refused, so no catch is
    // needed.
    await act(() => older);

    expect(getStored()).toEqual(stored);
    expect(app.current).toMatchObject({ productDataLoaded: true, isError: false, isLoading: false });
  });

  it('tells every caller of a failure', async () => {
    fakeBackEnd(refused('E1'));
    // Two uses of the hook in one component: just one loads, and the other learns of the failure
    // through the store.
    const app = renderHoldingsHook(() => ({ asker: useProductData(), other: useProductData() }));
    await act(() => app.current.asker.getProductData().catch(() => {}));
    expect(app.current.other).toMatchObject({ isError: true, errorMsg: 'E1' });
  });

  it('takes a null field for an absent one, but for a group without a value', async () => {
    const groupValues = { EQUITY: 5, LOAN: null };
    const portfolioVOList = [null, { portfolioNo: '1', groupValues, groupUnrealisedValues: null }];
    // No CIF is primary and CIF 1 has no portfolios, so the choice falls to the first CIF that has
    // one: CIF 2 with portfolio 1, key '2-1'.
    const cifsVOList = [null, { cifId: 1, portfolioVOList: null }, { cifId: 2, portfolioVOList }];
    fakeBackEnd(accepted({ cifMap: null, cifsVOList }));
    const app = renderHoldingsHook(useProductData);
    await act(() => app.current.getProductData());

    expect(app.current.productData.selectedPortfolioKey).toBe('2-1');
    expect(buildCifEntries(app.current.productData.responseBody)).toHaveLength(2);
    // The empty object stands for the investment group. LOAN follows although its value is null,
    // because nulls inside `groupValues` are kept.
    expect(app.current.productData.productGroupList).toMatchObject([{}, { productGroup: 'LOAN' }]);
  });

  it.each([
    ['an answer to the client', false, accepted(cifView)],
    ['a failure for the client', false, refused('E1')],
    ['an answer to the manager', true, accepted({ cifList: ['HK310774'] })],
    ['a failure for the manager', true, refused('E1')],
  ])(
    'lets %s that comes after the log-out change nothing and ask for nothing',
    async (_, isManager, answer) => {
      const late = lateAnswer();
      const sent = fakeBackEnd(late.step, accepted(cifView));
      const app = renderHoldingsHook(useProductData, { isManager });
      let loading: Promise<unknown> = Promise.resolve();
      await act(async () => {
        loading = app.current.getProductData();
      });
      act(logOut);
      // Stands for the next client's holdings, which the late answer must leave as they are.
      act(() => choose(0, '1-1'));
      await act(async () => {
        late.arrive(answer);
        // Even a good answer ends in a rejection here: `getProductData` compares session numbers
        // once the load has settled.
        await expect(loading).rejects.toMatchObject({ code: 'STALE_SESSION' });
      });

      expect(getStored()).toEqual({ ...EMPTY, key: '1-1' });
      expect(app.current.isError).toBe(false);
      // For the manager this also shows that the CIF view isn't asked for after the log-out.
      expect(sent).toHaveLength(1);
      expect(emitted).not.toHaveBeenCalled();
    },
  );
});

describe('loadNetPosition', () => {
  const netPosition = { '1-1': {}, '2-1': { monthly: [{ month: 11, year: 2026, netPosition: '5.00' }] } };

  it.each([
    ['brings the net positions of a manager up to date', true, accepted({ netPosition }), netPosition],
    ['leaves them after a failure', true, refused('E1'), cifView.netPosition],
    ['leaves them when the answer has none', true, accepted({}), cifView.netPosition],
    ['asks nothing for a client', false, accepted({ netPosition }), cifView.netPosition],
  ])('%s', async (_, isManager, answer, expected) => {
    const sent = fakeBackEnd(answer);
    const app = renderHoldingsHook(useProductData, { isManager });
    // Needed first: an answer with net positions is ignored while the store has no `responseBody`
    // to add it to.
    act(() => choose(1, '2-1'));
    await act(() => app.current.loadNetPosition());

    expect(getPaths(sent)).toEqual(isManager ? ['/see/loadNetPosition'] : []);
    const { productData } = useProductDataStore.getState();
    // The positions are held twice, as the whole map in the body and as the selected portfolio's
    // entry, and the two must stay in step.
    expect(productData.responseBody?.netPosition).toEqual(expected);
    expect(productData.netPosition).toEqual(expected?.['2-1']);
  });
});
