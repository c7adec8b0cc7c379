/*
 * Registers the backdrop, locks its scrolling and takes one hold on the guards a frame after it is
 * rendered, and undoes all three when it goes.
 */
import { type RefObject, useEffect } from 'react';
import { lockOverlayScroll, popOverlay, pushOverlay, unlockOverlayScroll } from './overlayStack';
import { attachScrollChainGuards, detachScrollChainGuards } from './scrollChainGuards';

/** Makes a drawn overlay the top one and keeps a finger's drag from scrolling the page behind it. */
export function useOverlayRegistration(
  isRendered: boolean,
  backdropRef: RefObject<HTMLElement | null>,
): void {
  useEffect(() => {
    if (!isRendered) return;

    let registered: HTMLElement | null = null;
    const frame = requestAnimationFrame(() => {
      // Kept for the cleanup, by which time React may have emptied the ref.
      registered = backdropRef.current;
      if (!registered) return;
      pushOverlay(registered);
      lockOverlayScroll(registered);
      attachScrollChainGuards();
    });

    return () => {
      cancelAnimationFrame(frame);
      // Without a registration no hold was taken, so none may be released.
      if (!registered) return;
      popOverlay(registered);
      unlockOverlayScroll(registered);
      detachScrollChainGuards();
    };
  }, [isRendered, backdropRef]);
}
