/**
 * Whether the page runs from local files, as inside the phone app. Its history then serves neither back nor
 * forward nor reload, and the route stack takes their place.
 */
export function isLocalPage(): boolean {
  return window.location.protocol === 'file:';
}
