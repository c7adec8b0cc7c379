/*
 * Checks the queue behind `useProductGroupDetail`: calls go out one at a time, and a result is
 * stored only while its session, portfolio and class are still the current ones. `start` renders
 * the hook and selects portfolio '2-1', `ask` sends several requests at once, and `getAsked` reads
 * back what reached the back end. The queue belongs to the module, so it outlives a single hook
 * and a log-out.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { renderHoldingsHook } from '@kit/renderHoldingsHook';
import { logOut } from '@kit/renderInModule';
import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { demoClient } from '../mock-client/demoClient';
import { getCifInstrumentationView, getCifView } from '../mock-client/mockAnswers';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from './buildProductData';
import { useProductGroupDetail } from './useProductGroupDetail';

const cifView = getCifView(demoClient);
/** The back end names the same group in each. */
const answer = accepted(getCifInstrumentationView(demoClient, {}));
const emitted = vi.fn<(data: string) => void>();

const getStore = () => useProductDataStore.getState();
const choose = (portfolioNo: string) =>
  getStore().setProductData(
    buildProductData(cifView, cifView.cifsVOList?.slice(1) ?? [], `2-${portfolioNo}`),
  );
/**
 * The CIF is a number here but text in the portfolio key; `isSelected` converts before it
 * compares.
 */
const toRequest = (classification: string, portfolioNo = '1') => ({
  cifId: 2,
  portfolioNo,
  classification,
  investmentCenter: 'HK',
});

function start() {
  const home = renderHoldingsHook(useProductGroupDetail);
  choose('1');
  // A failed call rejects for its caller, so `allSettled` is needed to wait for the rest as well.
  const ask = (...requests: ReturnType<typeof toRequest>[]) =>
    Promise.allSettled(requests.map((request) => home.current.getProductGroupDetailData(request)));
  return { ask };
}

const getAsked = (sent: ReturnType<typeof fakeBackEnd>) =>
  sent.map(({ body = '' }) => {
    const { classification, portfolioNo } = JSON.parse(body).requestBody;
    return `${classification} ${portfolioNo}`;
  });

beforeEach(() => {
  emitted.mockReset();
  EventBus.getInstance().on(AppEvent.SendDataToNative, emitted);
});
afterEach(() => EventBus.getInstance().removeAllListeners(AppEvent.SendDataToNative));

it('asks for one list after the other, and puts each where it belongs though one fails', async () => {
  const late = lateAnswer();
  // Answers go by position: the second request is LOAN, so that is the one refused.
  const sent = fakeBackEnd(late.step, refused('E1'), answer, answer, answer);
  const { ask } = start();
  // Account groups need only the right portfolio, but BOND would not be sent unless it were the
  // open class.
  getStore().setSelectProduct({ productCategory: 'BOND' });
  const groups = ['CASH', 'LOAN', 'MORTGAGES', 'LETTER_OF_CREDIT_GUARANTEES', 'BOND'];
  let asked: Promise<unknown> = Promise.resolve();
  await act(async () => {
    asked = ask(...groups.map((group) => toRequest(group)));
  });
  expect(getAsked(sent)).toEqual(['CASH 1']);
  // The status is set when a list is asked for, not when its turn comes, so all five are loading
  // after one request.
  expect(new Set(groups.map((group) => getStore().groupDetailStatus[group]))).toEqual(new Set(['loading']));

  await act(async () => {
    late.arrive(answer);
    await asked;
  });
  expect(getAsked(sent)).toEqual(groups.map((group) => `${group} 1`));
  const store = getStore();
  expect(store.groupDetailStatus).toMatchObject({ CASH: 'loaded', LOAN: 'failed', BOND: 'loaded' });
  expect(store.cashGroupDetail).toHaveLength(7);
  expect(store.loanGroupDetail).toEqual([]);
  // Though the answer names one and the same group each time, the rows carry the group that was
  // asked for.
  expect(store.mortgageGroupDetail[0]?.productCategory).toBe('MORTGAGES');
  expect(store.letterOfCreditGuaranteesGroupDetail).toHaveLength(1);
  expect(store.investProductGroupDetail.investList?.[0]?.accountTitle).toBe('REPUBLIC OF VELDORA');
  expect(
    emitted.mock.calls.map(([text]) => JSON.parse(text).homeProductList.responseBody.classification),
  ).toEqual(groups.filter((group) => group !== 'LOAN'));
});

it.each([
  ['an answer', answer],
  ['a failure', refused('E1')],
])(
  'lets neither %s nor a queued call of a session that has ended reach the next client',
  async (_, outcome) => {
    const late = lateAnswer();
    const sent = fakeBackEnd(late.step, answer);
    const { ask } = start();
    let asked: Promise<unknown> = Promise.resolve();
    await act(async () => {
      asked = ask(toRequest('CASH'), toRequest('LOAN'));
    });
    // Rendered before the log-out, to be used by the next client at the end.
    const next = start();
    logOut();
    // The same portfolio as before, so the selection still matches and only the session number can
    // keep the old results out.
    choose('1');
    await act(async () => {
      late.arrive(outcome);
      await asked;
    });
    expect(sent).toHaveLength(1);
    expect(getStore()).toMatchObject({ cashGroupDetail: [], loanGroupDetail: [], groupDetailStatus: {} });
    expect(emitted).not.toHaveBeenCalled();

    // The queue must go on after a failed call too. The second answer is still unused, as the
    // queued LOAN call was never sent.
    await act(() => next.ask(toRequest('LOAN')));
    expect(getStore().loanGroupDetail).toHaveLength(2);
  },
);

it('drops what was asked for the portfolio or the class that the client has left, and asks nothing without one', async () => {
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step, answer, refused('E1'), answer);
  const { ask } = start();
  let asked: Promise<unknown> = Promise.resolve();
  await act(async () => {
    asked = ask(toRequest('CASH'), toRequest('LOAN'));
  });
  // CASH 1 is under way and LOAN 1 waits. After this the first is dropped on arrival and the
  // second is skipped, which lets CASH 2 go out next.
  choose('2');
  await act(async () => {
    const followers = ask(toRequest('CASH', '2'));
    late.arrive(answer);
    await Promise.all([asked, followers]);
  });
  expect(getAsked(sent)).toEqual(['CASH 1', 'CASH 2']);
  expect(getStore().groupDetailStatus).toEqual({ CASH: 'loaded' });
  expect(emitted).toHaveBeenCalledOnce();

  getStore().setSelectProduct({ productCategory: 'EQUITIES' });
  getStore().setInvestProductGroupDetail({ investList: [{ accountTitle: 'OLD' }] });
  // EQUITIES is the open class, so BOND is not sent and the old list stays.
  await act(() => ask(toRequest('BOND', '2')));
  expect(getStore().investProductGroupDetail.investList).toHaveLength(1);
  // This one is refused. All classes share one place in the store, so a failure empties it rather
  // than leave another class's instruments in view.
  await act(() => ask(toRequest('EQUITIES', '2')));
  expect(getStore().investProductGroupDetail.investList).toBeUndefined();
  getStore().setProductData({});
  // With no portfolio selected, the missing CIF converts to 0, so this request comes closest to a
  // match; the check for a blank CIF in `isSelected` stops it.
  await act(() => ask({ ...toRequest('EQUITIES', ''), cifId: 0 }));
  expect(getAsked(sent).slice(2)).toEqual(['EQUITIES 2']);
});
