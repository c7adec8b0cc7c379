/*
 * Checks the pieces that frame a page: safe-area padding, the layout's background, the pair of
 * bars, the video and the gap. The padding is tested as a plain function, the others through what
 * they leave in the DOM. Window width, device and stubbed globals are shared by the tests, so a
 * hook restores them after each one.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { createSafeAreaVars, type SafePadding } from './createSafeAreaVars';
import { Gap } from './Gap';
import { PageLayout } from './PageLayout';
import { PageWithTopBottomBar } from './PageWithTopBottomBar';
import { VideoBackground } from './VideoBackground';

const TABS = [
  { title: 'Home', pageTitle: 'Welcome' },
  { title: 'Pay', pageTitle: 'Payments' },
];

afterEach(() => {
  window.innerWidth = 1024;
  vi.unstubAllGlobals();
  delete window.device;
});

it.each<[string, number | SafePadding | undefined, top: string, bottom: string]>([
  ['the inset', undefined, 'var(--zv-safe-area-inset-top, 0px)', 'var(--zv-safe-area-inset-bottom, 0px)'],
  [
    'at least a number',
    24,
    'max(24px, var(--zv-safe-area-inset-top, 0px))',
    'max(24px, var(--zv-safe-area-inset-bottom, 0px))',
  ],
  [
    'at least its own number',
    { top: 10 },
    'max(10px, var(--zv-safe-area-inset-top, 0px))',
    'max(0px, var(--zv-safe-area-inset-bottom, 0px))',
  ],
])('pads honoured sides with %s', (_title, minimum, top, bottom) => {
  // The flag is derived from the minimum, so the first row yields the bare inset without max().
  // With { top: 10 } the bottom has no number of its own and falls back to 0, hence max(0px, …).
  // Left and right are not honoured and stay 0px in every row.
  expect(createSafeAreaVars(true, true, false, false, minimum !== undefined, minimum)).toEqual({
    '--safe-area-top': top,
    '--safe-area-bottom': bottom,
    '--safe-area-left': '0px',
    '--safe-area-right': '0px',
  });
});

it('prefers a background of its own to the variant', () => {
  const { container, rerender } = render(<PageLayout variant="gradient" />);
  const background = () => (container.firstElementChild as HTMLElement).style.background;
  expect(background()).toContain('linear-gradient');
  rerender(<PageLayout variant="gradient" background="red" />);
  expect(background()).toBe('red');
});

it('draws a page whose video cannot be fetched', async () => {
  const onError = vi.spyOn(console, 'error').mockReturnValue();
  // Unlike vi.mock, doMock is not hoisted: the static import above keeps the real component, which
  // the video test below needs, and only a later import is rejected.
  vi.doMock('./VideoBackground', () => Promise.reject(new Error('offline')));
  render(<PageLayout variant="video">Content</PageLayout>);
  // The logged error is the sign that loading has failed; looking for the content earlier would
  // prove nothing about the failure.
  await waitFor(() => expect(onError).toHaveBeenCalled());
  expect(screen.getByText('Content')).toBeTruthy();
});

it('keeps both bars of a phone on one tab, and has no bottom bar on a desktop', async () => {
  window.innerWidth = 390;
  render(<PageWithTopBottomBar barItems={TABS} isGradientBg />);
  await userEvent.click(screen.getByRole('button', { name: 'Navigate to Pay' }));
  expect(screen.getByRole('banner').textContent).toBe('Payments');

  // The event is dispatched outside React, so act makes sure that the redraw is done before the
  // bar is looked for.
  act(() => {
    window.innerWidth = 1280;
    window.dispatchEvent(new Event('resize'));
  });
  expect(screen.queryByRole('navigation', { name: 'Bottom navigation bar' })).toBeNull();
});

it('reads the video into memory in the iPhone app, or plays it as it is when that fails', async () => {
  window.device = { platform: 'iOS' } as typeof window.device;
  vi.stubGlobal('location', { protocol: 'file:' });
  URL.createObjectURL = vi.fn(() => 'blob:copy');
  URL.revokeObjectURL = vi.fn();
  // The first fetch succeeds and gives a.mp4 an object URL; the second answers 404, which
  // readVideo turns into an error, so b.mp4 falls back to its own address.
  const fetching = vi
    .fn()
    .mockResolvedValueOnce(new Response('video'))
    .mockResolvedValueOnce(new Response('', { status: 404 }));
  vi.stubGlobal('fetch', fetching);

  const { container, rerender, unmount } = render(<VideoBackground src="a.mp4" />);
  const source = () => container.querySelector('video')?.getAttribute('src');
  // Until the copy is ready the hook returns undefined and the video has no src, so the address
  // has to be waited for.
  await waitFor(() => expect(source()).toBe('blob:copy'));
  rerender(<VideoBackground src="b.mp4" />);
  // The effect's cleanup runs during the rerender, so the old copy is released before the second
  // fetch settles.
  expect(URL.revokeObjectURL).toHaveBeenCalledExactlyOnceWith('blob:copy');
  await waitFor(() => expect(source()).toBe('b.mp4'));
  unmount();
});

it.each([
  [{}, 'calc(2 * var(--nalvo-gutter-xxs))', '100%'],
  [{ scale: 6, direction: 'vertical' }, '100%', 'calc(6 * var(--nalvo-gutter-xxs))'],
] as const)('leaves a gap of whole gutters: %o', (props, width, height) => {
  const gap = render(<Gap {...props} />).container.querySelector('span');
  expect([gap?.style.width, gap?.style.height]).toEqual([width, height]);
});
