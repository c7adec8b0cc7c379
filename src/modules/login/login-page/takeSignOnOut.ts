const dropUid = (query: string): string => {
  const parameters = new URLSearchParams(query);
  parameters.delete('uid');
  return parameters.size > 0 ? `?${parameters}` : '';
};

/**
 * Takes a single sign-on out of the address as soon as it is used: going back, or loading the page again, logs nobody in
 * once more. The router goes on with the address that it knows.
 */
export function takeSignOnOut(): void {
  const { pathname, search, hash } = window.location;
  const [route = '', query = ''] = hash.split('?');
  const page = /ssoLogin/i.test(route) ? '#/login' : route;
  window.history.replaceState(
    window.history.state,
    '',
    `${pathname}${dropUid(search)}${page}${dropUid(query)}`,
  );
}
