/** Words by which other browsers on Apple devices give themselves away. */
const NON_SAFARI_UA_TOKENS = [
  'crios',
  'chrome',
  'chromium',
  'fxios',
  'firefox',
  'edgios',
  'edg',
  'opios',
  'opera',
];

function isSafariBrowser(): boolean {
  if (typeof navigator === 'undefined') return false;
  const userAgent = navigator.userAgent.toLowerCase();
  return (
    navigator.vendor.toLowerCase().includes('apple') &&
    userAgent.includes('version/') &&
    userAgent.includes('safari') &&
    !NON_SAFARI_UA_TOKENS.some((token) => userAgent.includes(token))
  );
}

function isIframeRuntime(): boolean {
  if (typeof window === 'undefined') return false;
  try {
    return window.self !== window.top;
  } catch {
    return true;
  }
}

/** Safari does not let a page inside a frame take over its scrolling. */
export function shouldSkipGlobalGuardsInSafariIframe(): boolean {
  return isSafariBrowser() && isIframeRuntime();
}
