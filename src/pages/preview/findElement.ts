/** An element that preview.html holds. */
export function findElement<Kind extends HTMLElement = HTMLElement>(selector: string): Kind {
  const element = document.querySelector<Kind>(selector);
  if (!element) throw new Error(`preview.html lacks "${selector}". Was it renamed?`);
  return element;
}
