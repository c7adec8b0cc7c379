/*
 * Tests the stack of open overlays, the counted scroll locks and the guards that decide what a
 * wheel or a drag may scroll. Stack and guards live in module state that outlasts a single test,
 * so the hooks clean up between tests. The guard tests build a scrollable page around an overlay,
 * send events by hand, and read both the scroll positions and whether the browser's own scrolling
 * was prevented.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  getTopOverlay,
  lockOverlayScroll,
  OVERLAY_SCROLL_LOCK_CLASS,
  popOverlay,
  pushOverlay,
  unlockOverlayScroll,
} from './overlayStack';
import { attachScrollChainGuards, detachScrollChainGuards } from './scrollChainGuards';

/** An element whose content is 300 px high in a box of 100 px, or just fits. */
function addBox(parent: Element, scrollable: boolean): HTMLElement {
  const box = document.createElement('div');
  box.style.overflowY = scrollable ? 'auto' : 'visible';
  // The test page has no layout and would report 0 for both heights. With these numbers a box can
  // scroll by at most 300 - 100 = 200.
  Object.defineProperties(box, {
    clientHeight: { value: 100 },
    scrollHeight: { value: scrollable ? 300 : 100 },
  });
  parent.append(box);
  return box;
}

// Also empties the overlay stack, since entries that have left the page are dropped at its next
// use.
afterEach(() => document.body.replaceChildren());

it('has the last opened overlay that is still in the page on top', () => {
  const drawer = addBox(document.body, false);
  const dialog = addBox(document.body, false);
  pushOverlay(drawer);
  pushOverlay(dialog);
  // Pushing an element again moves it to the top and adds no second entry, so the one pop below
  // takes it out entirely.
  pushOverlay(drawer);
  expect(getTopOverlay()).toBe(drawer);
  popOverlay(drawer);
  expect(getTopOverlay()).toBe(dialog);
  // Leaves the page without a pop, as when its owner is torn down early.
  dialog.remove();
  expect(getTopOverlay()).toBeUndefined();
});

it('keeps an element locked until its last lock is released', () => {
  const box = document.createElement('div');
  box.style.overflow = 'clip';
  lockOverlayScroll(box);
  lockOverlayScroll(box);
  // Changed while locked, yet the end expects 'clip': the style is saved by the first lock and put
  // back by the last release.
  box.style.overflow = 'hidden';
  unlockOverlayScroll(box);
  expect(box.className).toBe(OVERLAY_SCROLL_LOCK_CLASS);
  unlockOverlayScroll(box);
  // One release too many must change nothing.
  unlockOverlayScroll(box);
  expect([box.className, box.style.overflow]).toEqual(['', 'clip']);
});

describe('scroll guards', () => {
  let page: HTMLElement;
  let overlay: HTMLElement;
  let content: HTMLElement;
  let plain: HTMLElement;

  beforeEach(() => {
    page = addBox(document.body, true);
    overlay = addBox(page, false);
    content = addBox(overlay, true);
    plain = addBox(overlay, false);
    // Starts away from the edge, so that a scroll of the page shows in either direction.
    page.scrollTop = 50;
    pushOverlay(overlay);
    attachScrollChainGuards();
  });
  // Runs even after a test that has let go already, so a surplus detach has to do no harm.
  afterEach(() => detachScrollChainGuards());

  // Moves one finger up by the distance, which scrolls content down; 40 goes from 500 to 460. The
  // result is true when a guard prevented the default.
  function drag(target: Element, distance: number): boolean {
    const send = (type: string, clientY: number) => {
      const event = Object.assign(new Event(type, { bubbles: true, cancelable: true }), {
        touches: [{ clientY }],
      });
      return !target.dispatchEvent(event);
    };
    send('touchstart', 500);
    return send('touchmove', 500 - distance);
  }

  const wheel = (target: Element, deltaY: number) =>
    !target.dispatchEvent(new WheelEvent('wheel', { deltaY, bubbles: true, cancelable: true }));

  it.each([
    ['a drag scrolls the content', () => drag(content, 40), 40, 50],
    ['a drag past the start moves nothing', () => drag(content, -40), 0, 50],
    ['a drag beside the content moves nothing', () => drag(plain, 40), 0, 50],
    ['a wheel scrolls the content as far as it goes', () => wheel(content, 900), 200, 50],
    ['a wheel past the start scrolls the page behind', () => wheel(content, -20), 0, 30],
    ['a wheel over the backdrop scrolls the page behind', () => wheel(overlay, 20), 0, 70],
  ])('%s', (_, act, contentTop, pageTop) => {
    // Each row expects the event to be prevented, even where nothing moves; the guards do the
    // scrolling themselves.
    expect(act()).toBe(true);
    expect([content.scrollTop, page.scrollTop]).toEqual([contentTop, pageTop]);
  });

  it('leave the page alone outside the overlay, and once the last holder has let go', () => {
    expect(wheel(page, 20)).toBe(false);
    // Adds a second holder to the one from beforeEach, so the first detach leaves the guards
    // working and only the next removes them.
    attachScrollChainGuards();
    detachScrollChainGuards();
    expect(drag(plain, 20)).toBe(true);
    detachScrollChainGuards();
    expect(drag(plain, 20)).toBe(false);
  });

  it('are not installed in Safari inside a frame', () => {
    // The guards from beforeEach were attached under the ordinary browser values, so they have to
    // go before the faked ones can count.
    detachScrollChainGuards();
    vi.spyOn(navigator, 'vendor', 'get').mockReturnValue('Apple Computer, Inc.');
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Mozilla/5.0 Version/17.0 Safari/605.1.15');
    // No longer equal to window.top, as in a page inside a frame.
    vi.spyOn(window, 'self', 'get').mockReturnValue({} as typeof window.self);
    attachScrollChainGuards();
    expect(drag(plain, 20)).toBe(false);
  });
});
