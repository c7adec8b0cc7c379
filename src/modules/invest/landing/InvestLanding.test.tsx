import { renderInInvest } from '@kit/renderInInvest';
import { getAddress, press } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { InvestLanding } from './InvestLanding';

const GATEWAY = '/landing/invest/equities-trading';
const RESTING = { maintenance: true, title: 'Upgrade - Sunday', messageEN: 'Back <b>soon</b>' };

function open({ isRMUser = false, enableEquityTrade = true, enableWhiteListUser = false } = {}) {
  const answers: ((settings: object) => void)[] = [];
  vi.spyOn(globalThis, 'fetch').mockImplementation(
    () => new Promise((resolve) => answers.push((settings) => resolve(Response.json(settings)))),
  );
  const page = renderInInvest(<InvestLanding />, {
    prepare: () => {
      useDxaLoginStore.setState({ isRMUser });
      useDxaLoginStore.getState().setCommonJourneyContext({ enableEquityTrade, enableWhiteListUser });
    },
  });
  const answer = (call: number, settings: object) =>
    act(async () => {
      answers[call]?.(settings);
      await new Promise((resolve) => setTimeout(resolve));
    });
  return { ...page, answer };
}

it.each([
  ['a manager', { isRMUser: true }, 'This feature is only applicable for client.', '/landing/invest'],
  [
    'a client who may not trade',
    { enableEquityTrade: false },
    'Equities Trading is yet to be enabled',
    '/start',
  ],
])('tells %s why not, without a check', async (_, user, reason, address) => {
  open(user);
  expect(screen.getByRole('heading', { name: 'Set up equities trading' })).toBeTruthy();
  expect(screen.getByText('Need help setting up?')).toBeTruthy();
  await press('Equities Trading');
  await screen.findByText(reason);
  await press('OK');
  expect([screen.queryByText(reason), getAddress()]).toEqual([null, address]);
  expect(fetch).not.toHaveBeenCalled();
});

it('lets a client on the white list pass', async () => {
  open({ enableWhiteListUser: true });
  expect(screen.queryByText('Need help setting up?')).toBeNull();
  await press('Equities Trading');
  expect(getAddress()).toBe(GATEWAY);
});

it('heeds only the check of the last press, and checks anew at the next', async () => {
  const { answer } = open();
  await press('Equities Trading');
  await press('Equities Trading');
  await answer(1, RESTING);
  await answer(0, {});
  expect((await screen.findByText('soon')).parentElement?.textContent).toBe('SundayBack soon');
  expect(getAddress()).toBe('/start');

  await press('OK');
  await press('Equities Trading');
  await answer(2, {});
  expect(getAddress()).toBe(GATEWAY);
});

it('does not pull a client who has gone elsewhere into the gateway', async () => {
  const { answer, rerender } = open();
  await press('Equities Trading');
  rerender(<p>Elsewhere</p>);
  await answer(0, {});
  expect(getAddress()).toBe('/start');
});

it('lists the exchanges of the chosen region, and opens the market outlook', async () => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  open();
  act(() => screen.getByRole('tab', { name: 'UK' }).click());
  expect(screen.getByRole('tabpanel').textContent).toBe('London Stock Exchange (LSE)');
  await press('Market Views');
  expect(openWindow).toHaveBeenCalledWith(expect.stringContaining('/hk/market-outlook/?'), '_blank');
});
