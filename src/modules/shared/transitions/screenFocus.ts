import { getTopOverlay } from '@/design-system/overlay/overlayStack';
import { onSessionEnd } from '@/services/session/sessionNumber';

/** Never a field: its focus would open the phone's keyboard. */
const CONTROLS = 'a[href], button, [role][tabindex="0"]:not(input)';
const FIELDS = 'input, textarea, select, iframe, [contenteditable]';

/** A page that the client comes back to is drawn anew, so a control is known by its place and its name. */
interface Control {
  place: number;
  name: string | null;
}

/** A list on a page that the client comes back to may be a moment late. */
const CONTROL_AWAITED_FOR = 3000;

const findControls = () => [...document.querySelectorAll<HTMLElement>(CONTROLS)];
const getName = (element: Element) => element.getAttribute('aria-label') ?? element.textContent;

let firstScreen: WeakRef<Element> | undefined;
let currentScreen: string | undefined;
let pressed: Control | undefined;
let awaitFocus = () => {};

/** By screen, what the client pressed there to get to another one. */
const waysOn = new Map<string, Control>();

onSessionEnd(() => {
  pressed = undefined;
  waysOn.clear();
});

function notePress({ target }: Event): void {
  const control = target instanceof Element ? target.closest<HTMLElement>(CONTROLS) : null;
  pressed = control ? { place: findControls().indexOf(control), name: getName(control) } : undefined;
}

/** Heard before the application acts on it. Safari focuses no button that is pressed, so the focus can't tell. */
for (const type of ['click', 'keydown']) document.addEventListener(type, notePress, true);

interface Arrival {
  name: string;
  isReturn: boolean;
}

/**
 * Gives the focus to a screen that has come in, or on a return to the control that led away from it, unless somebody in
 * the screen or a dialog has it. The first screen of a visit is read by itself. Returns the way out.
 */
export function focusScreen(screen: HTMLElement, { name, isReturn }: Arrival): () => void {
  if (currentScreen !== undefined && pressed && !isReturn) waysOn.set(currentScreen, pressed);
  currentScreen = name;
  pressed = undefined;

  // Named only while it is read out: the title may come later than the screen, and change on it.
  let title = '';
  screen.onfocus = () => {
    // A layer that gives the focus back has hidden the shell's bar, and a tab's name with it.
    title = findTitle(screen) ?? title;
    screen.setAttribute('aria-label', title);
  };
  screen.onblur = () => screen.removeAttribute('aria-label');
  // A press beside all controls gives it the focus too, and keys would then scroll nothing that lies in it.
  screen.onclick = () => {
    if (!pressed) screen.blur();
  };

  const wayOn = isReturn ? waysOn.get(name) : undefined;
  const arrivedAt = performance.now();
  const focusBefore = document.activeElement;
  const hasFocusToGive = () => {
    const focused = document.activeElement;
    if (!focused || focused === document.body || focused === screen) return true;
    return focused === focusBefore && !screen.contains(focused) && !focused.matches(FIELDS);
  };

  const look = () => {
    // A dialog that closes gives the focus back, or leaves it to the screen.
    if (getTopOverlay() || document.activeElement?.closest('[role="dialog"]')) return;
    const isControlAwaited = wayOn && performance.now() - arrivedAt < CONTROL_AWAITED_FOR;
    const control = isControlAwaited ? findControl(wayOn) : undefined;
    const target = control ?? (findTitle(screen) ? screen : undefined);
    const isFree = hasFocusToGive();
    if (isFree) target?.focus({ preventScroll: true });
    if (!isFree || control || (target && !isControlAwaited)) observer.disconnect();
  };
  // The page's code, and what stands on it, may come later.
  const observer = new MutationObserver(look);
  awaitFocus = () => {
    observer.observe(document.body, { childList: true, subtree: true });
    look();
  };
  firstScreen ??= new WeakRef(screen);
  if (firstScreen.deref() !== screen) awaitFocus();
  return () => {
    awaitFocus = () => {};
    observer.disconnect();
  };
}

/** Gives the focus to the screen once more, after something has taken it along. */
export const refocusScreen = () => awaitFocus();

/** As `ref` of what goes from the page when it is pressed, such as "Try again". */
export const leaveFocusToScreen = (element: HTMLElement | null) => () => {
  if (element?.contains(document.activeElement)) queueMicrotask(refocusScreen);
};

function findControl({ place, name }: Control): HTMLElement | undefined {
  const controls = findControls();
  const isAlike = (control: HTMLElement | undefined) => control && getName(control) === name;
  return isAlike(controls[place]) ? controls[place] : controls.find(isAlike);
}

/** What a screen is called on the page, in the client's language: a tab's name stands in the shell's bar. */
function findTitle(screen: Element): string | undefined {
  const title =
    screen.querySelector('h1') ??
    // The top bar's arrow carries the title; that of another header says only "Back".
    screen.querySelector('header button[aria-label]') ??
    screen.querySelector('iframe[title]') ??
    (screen.textContent ? document.querySelector('[aria-current="page"]') : null);
  return title?.textContent || title?.getAttribute('title') || undefined;
}
