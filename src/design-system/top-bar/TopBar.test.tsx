/*
 * Exercises the bar, the chat button and the back label through what a user can see or press. The
 * window width is set before rendering, as it decides between the phone heading and the desktop
 * menu. The bubble test drives fake timers by hand, and a hook restores the real ones after each
 * test.
 */
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { BackLabelMotion } from './BackLabelMotion';
import { Chat } from './Chat';
import { TopBar } from './TopBar';

const TABS = [
  { title: 'Home', pageTitle: 'Welcome' },
  { title: 'Pay', pageTitle: 'Payments' },
];

afterEach(() => vi.useRealTimers());

// Each row holds the title's ending, the props and the whole text expected in the bar. Index 7
// lies past the two tabs, so no page title is found and the text is empty.
it.each([
  ['the greeting, if any', { greetingMsg: 'Hello', barItems: TABS }, 'Hello'],
  ["else the active tab's page title", { barItems: TABS, defaultActiveIndex: 1 }, 'Payments'],
  ['nothing for an unknown tab', { barItems: TABS, defaultActiveIndex: 7 }, ''],
])('shows on a phone %s', (_title, props, text) => {
  setWindowWidth(390);
  render(<TopBar {...props} />);
  expect(screen.getByRole('banner').textContent).toBe(text);
});

it('moves the active tab of the desktop menu unless the caller does', async () => {
  setWindowWidth(1280);
  const choose = vi.fn();
  const { rerender } = render(<TopBar barItems={TABS} onMenuClick={choose} disableClickActiveIndex />);
  // A function, so that each call queries the page as it stands after the latest render.
  const current = () => screen.getByRole('button', { current: 'page' }).textContent;
  await userEvent.click(screen.getByRole('button', { name: 'Pay' }));
  expect(choose).toHaveBeenCalledExactlyOnceWith(TABS[1], 1);
  expect(current()).toBe('Home');

  // Keeps the mounted bar and its state, where tab 0 is still active; without the flag the same
  // click now moves it to 1.
  rerender(<TopBar barItems={TABS} />);
  await userEvent.click(screen.getByRole('button', { name: 'Pay' }));
  expect(current()).toBe('Pay');
});

it('has a way back instead of menu and log-out on an inner page', async () => {
  setWindowWidth(1280);
  const back = vi.fn();
  render(
    <TopBar
      mode="L2"
      barItems={TABS}
      backLabel="Statements"
      onBack={back}
      showBell={false}
      showChat={false}
    />,
  );
  await userEvent.tab();
  await userEvent.keyboard('{Enter} ');
  // Enter and the space after it each press the focused button, hence two calls.
  expect(back).toHaveBeenCalledTimes(2);
  expect(screen.getAllByRole('button').map((button) => button.ariaLabel)).toEqual([
    'Back button - Statements',
  ]);
});

it('announces new messages for 1.5 seconds, again on another tab', () => {
  vi.useFakeTimers();
  const bubble = () => screen.queryByText('New Messages!');
  const { rerender } = render(<Chat />);
  expect(bubble()).toBeNull();
  for (const tab of [0, 1]) {
    rerender(<Chat showChatDot defaultActiveIndex={tab} />);
    // 1400 ms is short of the 1500 ms limit, and the next 200 ms pass it.
    act(() => vi.advanceTimersByTime(1400));
    expect(bubble()).not.toBeNull();
    act(() => vi.advanceTimersByTime(200));
    expect(bubble()).toBeNull();
  }
});

it('lets a back label fade in only when it replaces another', () => {
  const { rerender } = render(<BackLabelMotion backLabel="Accounts" />);
  expect(screen.getByText('Accounts').className).not.toContain('entering');
  rerender(<BackLabelMotion backLabel="Statements" />);
  expect(screen.getByText('Statements').className).toContain('entering');
});
