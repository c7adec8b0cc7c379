const page = globalThis as Record<string, unknown>;
const KNOWN_GLOBALS = Symbol.for('globals of a new page');

/** Takes away what the test file before has left on the page that both share. */
export function clearPage(): void {
  if (typeof window === 'undefined') return;
  localStorage.clear();
  sessionStorage.clear();
  history.replaceState(null, '', '/');
  document.head.replaceChildren();
  document.body.replaceChildren();
  for (const element of [document.documentElement, document.body]) {
    for (const name of element.getAttributeNames()) element.removeAttribute(name);
  }
  Object.assign(window, { innerWidth: 1024, innerHeight: 768 });

  const known = (Reflect.get(page, KNOWN_GLOBALS) as Set<string> | undefined) ?? new Set(Object.keys(page));
  Reflect.set(page, KNOWN_GLOBALS, known);
  for (const name of Object.keys(page)) if (!known.has(name)) delete page[name];
}

/** Notes the timers that are started from now on. Gives the function that stops them, lest they ring in another file. */
export function noteTimers(): () => void {
  const start = globalThis.setTimeout;
  const timers: ReturnType<typeof setTimeout>[] = [];
  const startNoted = (...args: Parameters<typeof setTimeout>) => {
    const timer = start(...args);
    timers.push(timer);
    return timer;
  };
  globalThis.setTimeout = Object.assign(startNoted, start);
  return () => {
    globalThis.setTimeout = start;
    timers.forEach(clearTimeout);
  };
}
