import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { toast } from './toast';

beforeEach(() => void vi.useFakeTimers());

afterEach(() => {
  act(() => {
    toast.clear();
    vi.runAllTimers();
  });
  vi.useRealTimers();
});

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

it.each([
  ['a second at least', 500, 1000],
  ['as long as asked', 2500, 2500],
  ['the default time when the duration is no number', Number.NaN, 4000],
])('shows a notice %s, then lets it fade and leaves nothing behind', (_, duration, time) => {
  act(() => toast.success('Saved', { duration }));
  pass(time - 1);
  expect(screen.getByRole('status').className).toContain('entering');
  pass(100);
  expect(screen.getByRole('status').className).toContain('leaving');
  pass(400);
  expect(document.body.childElementCount).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
});

it('puts all notices where the newest one asks', () => {
  act(() => {
    toast.success('Saved', { bottom: 40, duration: 9000 });
    toast.error('Not sent', { bottom: 200 });
  });
  expect(screen.getByRole('alert').style.bottom).toBe('200px');
  expect(screen.getAllByTestId(/^message-.*-icon$/).map((icon) => icon.dataset.testid)).toEqual([
    'message-success-icon',
    'message-error-icon',
  ]);
  pass(4500);
  expect([isShown('Saved'), isShown('Not sent')]).toEqual([true, false]);
  expect(screen.getByRole('alert').style.bottom).toBe('40px');
});

it('clears at once, and starts over in the element that the page names', () => {
  act(() => toast.success('First'));
  act(() => toast.clear());
  expect(isShown('First')).toBe(false);

  const host = document.createElement('div');
  host.id = 'nalvo-message-container';
  document.body.append(host);
  act(() => toast.success('Second'));
  expect(host.textContent).toBe('Second');
  act(() => toast.clear());
  host.remove();
});
