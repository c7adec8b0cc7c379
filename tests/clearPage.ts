const page = globalThis as Record<string, unknown>;
const KNOWN_GLOBALS = Symbol.for('globals of a new page');

/** Takes away what the test file before has left on the page that both share. */
export function clearPage(): void {
  if (typeof window === 'undefined') return;
  localStorage.clear();
  sessionStorage.clear();
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: the simulated browser has no other way
    document.cookie = `${cookie.split('=')[0]}=; max-age=0; path=/`;
  }
  history.replaceState(null, '', '/');
  document.head.replaceChildren();
  document.body.replaceChildren();
  // The sheets of the phone's stand-in lie beside the body.
  for (const sheet of document.querySelectorAll('body ~ *')) sheet.remove();
  for (const element of [document.documentElement, document.body]) {
    for (const name of element.getAttributeNames()) element.removeAttribute(name);
  }
  Object.assign(window, { innerWidth: 1024, innerHeight: 768 });

  const known = (Reflect.get(page, KNOWN_GLOBALS) as Set<string> | undefined) ?? new Set(Object.keys(page));
  Reflect.set(page, KNOWN_GLOBALS, known);
  for (const name of Object.keys(page)) if (!known.has(name)) delete page[name];
}

/** Asked inside a function that stands in for the browser's: whether a library has called that one. */
const isCalledByLibrary = () => (new Error().stack?.split('\n')[3] ?? '').includes('node_modules');

/** Notes the timers that are started from now on. Gives the function that stops them, lest they ring in another file. */
export function noteTimers(): () => void {
  const stops = (['setTimeout', 'setInterval'] as const).map((name) => {
    const start = globalThis[name];
    const timers: ReturnType<typeof setTimeout>[] = [];
    const startNoted = (...args: Parameters<typeof setTimeout>) => {
      const timer = start(...args);
      // The simulated browser draws its frames by an interval, which all files share.
      if (name === 'setTimeout' || !isCalledByLibrary()) timers.push(timer);
      return timer;
    };
    page[name] = Object.assign(startNoted, start);
    return () => {
      page[name] = start;
      // It ends both kinds.
      timers.forEach(clearTimeout);
    };
  });
  return () => {
    for (const stop of stops) stop();
  };
}

/** The same for what listens to window and document. The libraries that all files share listen once, and go on. */
export function noteListeners(): () => void {
  if (typeof window === 'undefined') return () => {};
  const stops = [window, document].map((target: EventTarget) => {
    const listen = target.addEventListener;
    const noted: Parameters<typeof listen>[] = [];
    target.addEventListener = (...args) => {
      if (!isCalledByLibrary()) noted.push(args);
      listen.apply(target, args);
    };
    return () => {
      target.addEventListener = listen;
      for (const args of noted) target.removeEventListener(...args);
    };
  });
  return () => {
    for (const stop of stops) stop();
  };
}
