/** Changes an input's text as if it were typed, so that every handler of a change runs. */
export function enterText(input: HTMLInputElement, text: string): void {
  // React watches the element's own `value`, and would take a change made there for its own.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(input, text);
  input.dispatchEvent(new Event('input', { bubbles: true }));
}
