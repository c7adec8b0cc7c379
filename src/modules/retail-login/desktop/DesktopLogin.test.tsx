import { getAddress, press } from '@kit/renderInModule';
import { renderInRetailLogin } from '@kit/renderInRetailLogin';
import { act, screen } from '@testing-library/react';
import { expect, it, onTestFinished, vi } from 'vitest';
import { LoginOverlayer } from '../start-up/LoginOverlayer';
import { useLoginStore } from '../stores/useLoginStore';
import { DesktopLogin } from './DesktopLogin';

const REGISTER = 'New to Online Banking? Register here.';

it.each([
  ['ae', ['Forgot?'], /\/ae\/forgot-password$/],
  ['in', [REGISTER], /\/in\/register$/],
  ['tw', [REGISTER, /^I have Credit Card only/], /\/register\/card$/],
  ['tw', ['Reset Username & Password', /^I already have Deposit Account/], /\/reset\/account$/],
] as const)('opens in %s after %s a window of its own', async (market, buttons, address) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null).mockClear();
  await renderInRetailLogin(
    <>
      <DesktopLogin />
      <LoginOverlayer />
    </>,
    { market },
  );
  for (const button of buttons) await press(button);
  expect(open.mock.calls).toEqual([[expect.stringMatching(address), '_blank']]);
  expect(useLoginStore.getState().overlayerData).toEqual({});
});

it('leads to the routes of its host where the market has those', async () => {
  await renderInRetailLogin(<DesktopLogin />);
  await press('Forgot?');
  expect(getAddress()).toBe('/registration/reset-pass');
});

it('shows each slide for three seconds, also one that was picked', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await renderInRetailLogin(<DesktopLogin />);
  const shownAfter = (time: number) => {
    act(() => vi.advanceTimersByTime(time));
    return screen.getByRole('button', { current: true }).getAttribute('aria-label');
  };

  expect([shownAfter(2999), shownAfter(1), shownAfter(3000), shownAfter(2000)]).toEqual([
    'Slide 1',
    'Slide 2',
    'Slide 3',
    'Slide 3',
  ]);
  act(() => screen.getByLabelText('Slide 3').click());
  expect([shownAfter(2999), shownAfter(1)]).toEqual(['Slide 3', 'Slide 1']);
});

it('has the common texts, and no slides, in a market without its own', async () => {
  await renderInRetailLogin(<DesktopLogin />, { market: 'sg' });
  expect(screen.getByLabelText('Username')).toBeDefined();
  expect(screen.queryByLabelText('Slide 1')).toBeNull();
});
