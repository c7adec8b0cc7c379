import { prefersReducedMotion } from '@/design-system/responsive/reducedMotion';

const KEYBOARD_DELAY = 400;
const KEYBOARD_ROOM = 120;

/** Keeps a field visible above the keyboard of a phone, which takes a moment to slide in. */
export function scrollFieldIntoView(field: HTMLElement): void {
  const behavior = prefersReducedMotion() ? 'auto' : 'smooth';
  field.scrollIntoView({ behavior, block: 'nearest' });
  setTimeout(() => {
    const room = window.innerHeight - field.getBoundingClientRect().bottom;
    if (room < KEYBOARD_ROOM) window.scrollBy({ top: KEYBOARD_ROOM, behavior });
  }, KEYBOARD_DELAY);
}
