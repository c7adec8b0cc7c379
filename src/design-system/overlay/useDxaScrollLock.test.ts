/*
 * Follows one lock from freezing to release, with a container, an allowed area and a page scrolled
 * by 120 px.
 */
import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useDxaScrollLock } from './useDxaScrollLock';

it('freezes the page but for the marked area, and gives it back as it was', () => {
  document.body.innerHTML = '<div data-scroll-target="top"></div><div class="texts"><p></p></div>';
  // An earlier inline value, so that the release has something to bring back besides empty
  // properties.
  document.body.style.position = 'relative';
  vi.spyOn(window, 'scrollY', 'get').mockReturnValue(120);
  const scrollTo = vi.spyOn(window, 'scrollTo').mockReturnValue();
  // dispatchEvent returns false once a listener has prevented the event, hence the negation.
  const isCancelled = (selector: string) =>
    !document
      .querySelector(selector)
      ?.dispatchEvent(new Event('touchmove', { bubbles: true, cancelable: true }));
  const { rerender } = renderHook(useDxaScrollLock, {
    initialProps: { isLocked: true, allowedScrollAreaClassName: 'texts' },
  });
  expect(document.body.style).toMatchObject({ position: 'fixed', top: '-120px' });
  expect([isCancelled('div'), isCancelled('.texts p')]).toEqual([true, false]);

  rerender({ isLocked: false, allowedScrollAreaClassName: 'texts' });
  expect(document.body.style).toMatchObject({ position: 'relative', top: '' });
  expect(scrollTo).toHaveBeenCalledWith(0, 120);
  // The page's own touch moves pass again, which shows that the listeners are gone.
  expect(isCancelled('div')).toBe(false);
});
