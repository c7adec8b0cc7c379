import type { KeyboardEvent } from 'react';

/** Lets Enter and Space press an element that is no native button; keys pressed inside it keep their own meaning. */
export function clickWithKey(event: KeyboardEvent<HTMLElement>): void {
  if (event.defaultPrevented || event.target !== event.currentTarget) return;
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}
