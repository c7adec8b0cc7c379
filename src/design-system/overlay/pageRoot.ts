/** Where overlays attach that leave their place: the element that carries the core style scope, else the body. */
export function getPageRoot(): Element {
  return document.getElementById('root')?.firstElementChild ?? document.body;
}
