const CHECK_INTERVAL = 100;
const CHECKED_FOR = 10_000;

/** A new frame holds a blank document that is complete from the start. */
function checkIframeLoaded({ contentDocument }: HTMLIFrameElement): boolean {
  return contentDocument?.readyState === 'complete' && contentDocument.URL !== 'about:blank';
}

/** Hides the spinner once the frame has loaded or failed, also if that was before anybody listened. */
export function spinUntilLoaded(spinner: HTMLElement, frame: HTMLIFrameElement): void {
  const hide = () => {
    spinner.hidden = true;
    clearInterval(checks);
  };
  const check = () => {
    // A frame that failed holds the browser's own page, which is out of reach.
    if (!frame.contentDocument || checkIframeLoaded(frame)) hide();
  };
  const checks = setInterval(check, CHECK_INTERVAL);
  setTimeout(() => clearInterval(checks), CHECKED_FOR);
  frame.addEventListener('load', hide);
  frame.addEventListener('error', hide);
  check();
}
