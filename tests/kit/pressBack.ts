import { notePlace } from '@/services/navigation/useCaughtBack';

/** The browser's Back, from a second entry of the history: a step out of the application can't be caught. */
export function pressBack(): void {
  window.history.replaceState({ idx: 0 }, '');
  window.history.pushState({ idx: 1 }, '');
  notePlace();
  window.history.back();
}
