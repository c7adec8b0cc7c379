const dropUid = (query: string): string => {
  const parameters = new URLSearchParams(query);
  parameters.delete('uid');
  return parameters.size > 0 ? `?${parameters}` : '';
};

/** Takes the user id of a single sign-on out of the address, so that going back does not log in once more. */
export function removeUidParam(): void {
  const { pathname, search, hash } = window.location;
  const [route = '', query = ''] = hash.split('?');
  window.history.replaceState(
    window.history.state,
    '',
    `${pathname}${dropUid(search)}${route}${dropUid(query)}`,
  );
}
