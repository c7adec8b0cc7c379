const COOKIE = '__dxo_cookie_check__';

/** Sets a cookie, looks for it and takes it away again. */
export function isCookieEnabled(): boolean {
  try {
    if (!navigator.cookieEnabled) return false;
    if (typeof document === 'undefined') return true;
    writeCookie('1', 10);
    const isKept = document.cookie.includes(`${COOKIE}=`);
    writeCookie('', 0);
    return isKept;
  } catch {
    return false;
  }
}

function writeCookie(value: string, maxAge: number): void {
  const secure = window.location.protocol === 'https:' ? '; Secure' : '';
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing on plain http
  document.cookie = `${COOKIE}=${value}; path=/; max-age=${maxAge}; SameSite=Strict${secure}`;
}
