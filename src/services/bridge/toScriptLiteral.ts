/** A value as source text for a script that a web view runs, safe also inside a page's script element. */
export function toScriptLiteral(value: unknown): string {
  const text = JSON.stringify(value) ?? '';
  return text.replace(
    /[<>\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
