import { AppEvent } from '../events/AppEvent';
import { EventBus } from '../events/EventBus';

let isRequesting = false;

/** Hands a target that is no route of the page to whoever listens, the phone app for one. */
export function requestNavigation(target: unknown): void {
  const wasRequesting = isRequesting;
  isRequesting = true;
  try {
    EventBus.getInstance().emit(AppEvent.NavigationRequest, target);
  } finally {
    isRequesting = wasRequesting;
  }
}

/**
 * True while the listeners of a "navigationRequest" run that `goto` raised. A listener that answers with `goto`
 * ignores those, or the two would call each other for ever.
 */
export function isRaisedByGoto(): boolean {
  return isRequesting;
}
