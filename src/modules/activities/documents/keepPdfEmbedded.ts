const PDF_LOAD_TIMEOUT_MS = 10_000;
const PDF_RESIZE_DEBOUNCE_MS = 100;
const PDF_MAX_REEMBEDS = 2;

export type PdfStatus = 'loading' | 'shown' | 'unsupported';

/**
 * Embeds a document once its container has come to rest. The browser's viewer fits the page to the width only when it
 * opens, so a change of width embeds it again, a few times. Gives the function that ends all this.
 */
export function keepPdfEmbedded(
  container: HTMLElement,
  /** Puts the viewer into the container; gives nothing where the browser has none. */
  embed: () => HTMLElement | undefined,
  onStatus: (status: PdfStatus) => void,
): () => void {
  let resizeTimer: number | undefined;
  let stopWaiting = () => {};
  let embeddedWidth: number | undefined;
  let reembeds = 0;

  const embedAtPresentWidth = () => {
    const width = container.clientWidth;
    if (embeddedWidth !== undefined) {
      if (Math.abs(width - embeddedWidth) <= 1 || reembeds >= PDF_MAX_REEMBEDS) return;
      reembeds += 1;
    }
    embeddedWidth = width;
    stopWaiting();
    container.replaceChildren();
    const viewer = embed();
    if (!viewer) return onStatus('unsupported');

    const show = () => {
      stopWaiting();
      onStatus('shown');
    };
    const loadTimer = window.setTimeout(show, PDF_LOAD_TIMEOUT_MS);
    viewer.addEventListener('load', show);
    stopWaiting = () => {
      clearTimeout(loadTimer);
      viewer.removeEventListener('load', show);
    };
  };

  const observer = new ResizeObserver(() => {
    clearTimeout(resizeTimer);
    resizeTimer = window.setTimeout(embedAtPresentWidth, PDF_RESIZE_DEBOUNCE_MS);
  });
  observer.observe(container);

  return () => {
    observer.disconnect();
    clearTimeout(resizeTimer);
    stopWaiting();
    container.replaceChildren();
  };
}
