/*
 * Follows the loading layer through its life: what it draws, what its live region says and for how
 * long, and where it is mounted. Time is faked, so the 100 ms for which an announcement lasts pass
 * only when a test says so.
 */
import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FullScreenLoading } from './FullScreenLoading';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/**
 * Gives undefined when there is no live region at all, which differs from an empty text.
 */
const getAnnouncement = () => document.querySelector('[aria-live]')?.textContent;
/**
 * The timer sets React state, so it has to run inside `act` for the new render to be in place
 * before the next expectation.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

it('announces the start and the end of loading, each for a moment', () => {
  const { container, rerender } = render(<FullScreenLoading loading={false} />);
  // Nothing is announced on a first render that is not loading, since no loading has ended.
  expect(container.innerHTML).toBe('');

  rerender(<FullScreenLoading loading />);
  expect(getAnnouncement()).toBe('Loading started');
  pass(100);
  expect(getAnnouncement()).toBeUndefined();

  rerender(<FullScreenLoading loading={false} />);
  expect(getAnnouncement()).toBe('Loading completed');
  // The end text outlives the layer by 100 ms; only then is the container empty.
  pass(100);
  expect(container.innerHTML).toBe('');
});

it('shows and announces a message', () => {
  render(<FullScreenLoading loading message={<b>Saving your payee</b>} />);
  expect(screen.getByRole('status').textContent).toBe('Saving your payee');
  expect(getAnnouncement()).toBe('Saving your payee');
});

it('stays silent without announcements', () => {
  const { rerender } = render(<FullScreenLoading loading enableAnnouncements={false} />);
  rerender(<FullScreenLoading loading={false} enableAnnouncements={false} />);
  expect(getAnnouncement()).toBeUndefined();
});

// The root is given one child, and the layer's own container is expected inside that child,
// carrying the prefix class.
it("draws in a container of its own at the page's root, and takes it along", () => {
  const root = document.createElement('div');
  root.id = 'root';
  root.innerHTML = '<div class="mf__css-core"></div>';
  document.body.append(root);

  const { unmount } = render(<FullScreenLoading loading appendToRoot prefixClassName="mf__css-login" />);
  expect(
    root.querySelector('.mf__css-core > .mf__css-login > .nalvo-ui__FullScreenLoading-module__loading'),
  ).toBeTruthy();
  unmount();
  expect(root.innerHTML).toBe('<div class="mf__css-core"></div>');
  // The root was added by hand, so it is removed by hand; left in place, it would be found by
  // later tests.
  root.remove();
});
