/** Small stand-ins for what jsdom lacks. Units may also run without a page, hence the question. */
if (typeof window !== 'undefined') {
  const limit = (query: string, name: string) => {
    const found = new RegExp(`\\(${name}:\\s*([\\d.]+)px\\)`).exec(query);
    return found ? Number(found[1]) : undefined;
  };

  /** Answers width queries by `window.innerWidth`; every other query is false. */
  class WidthQuery extends EventTarget {
    readonly media: string;
    onchange: ((event: Event) => void) | null = null;
    #last: boolean;

    constructor(query: string) {
      super();
      this.media = query;
      this.#last = this.matches;
      window.addEventListener('resize', () => {
        if (this.matches === this.#last) return;
        this.#last = this.matches;
        const event = Object.assign(new Event('change'), { matches: this.#last, media: query });
        this.onchange?.(event);
        this.dispatchEvent(event);
      });
    }

    get matches() {
      const min = limit(this.media, 'min-width');
      const max = limit(this.media, 'max-width');
      if (min === undefined && max === undefined) return false;
      return window.innerWidth >= (min ?? 0) && window.innerWidth <= (max ?? Number.POSITIVE_INFINITY);
    }

    addListener(listener: EventListener | null) {
      this.addEventListener('change', listener);
    }

    removeListener(listener: EventListener | null) {
      this.removeEventListener('change', listener);
    }
  }

  /** Observes without ever reporting; a test that needs a report brings its own. */
  class SilentObserver {
    readonly root = null;
    readonly rootMargin = '';
    readonly scrollMargin = '';
    readonly thresholds = [];
    observe() {}
    unobserve() {}
    disconnect() {}
    takeRecords() {
      return [];
    }
  }

  // Components ask at every drawing; one object a query keeps the window's list of listeners short.
  const queries = new Map<string, WidthQuery>();
  window.matchMedia = (query) => {
    const known = queries.get(query) ?? new WidthQuery(query);
    queries.set(query, known);
    return known as unknown as MediaQueryList;
  };
  window.ResizeObserver = SilentObserver;
  window.IntersectionObserver = SilentObserver;
  window.scrollTo = () => {};
  Element.prototype.scrollTo = () => {};
  Element.prototype.scrollIntoView = () => {};
  Element.prototype.setPointerCapture = () => {};
  Element.prototype.releasePointerCapture = () => {};
  Element.prototype.hasPointerCapture = () => false;
  HTMLMediaElement.prototype.play = () => Promise.resolve();
  HTMLMediaElement.prototype.pause = () => {};
  HTMLMediaElement.prototype.load = () => {};
}
