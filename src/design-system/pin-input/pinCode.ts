/** What one box accepts; written as a pattern that an input element understands too. */
export const PIN_INPUT_PATTERN = { NUMERIC: '[0-9]', ALPHANUMERIC: '[a-zA-Z0-9]' } as const;

export function isValidCharacter(character: string, pattern: string): boolean {
  return new RegExp(`^(?:${pattern})$`).test(character);
}

function areAllValidCharacters(characters: string, pattern: string): boolean {
  return Array.from(characters).every((character) => isValidCharacter(character, pattern));
}

interface BoxEntry {
  /** The code so far; the first empty box is the one after its last character. */
  code: string;
  length: number;
  /** The box that was typed into, and all the text that it holds now. */
  index: number;
  text: string;
  pattern: string;
  /** Whether several characters may come at once. */
  autofill: boolean;
}

/** The code after an entry into one box; the same code when the entry is refused. */
export function enterIntoBox({ code, length, index, text, pattern, autofill }: BoxEntry): string {
  const isFull = code.length === length;
  if (!isFull && index !== code.length) return code;

  const held = code[index] ?? '';
  if (text === '') return code.slice(0, index) + code.slice(index + 1);

  const entered = (text.length > 1 ? text.replace(held, '') : text).slice(0, length);
  if (entered.length > 1 && (isFull || !autofill)) return code;
  if (!areAllValidCharacters(entered, pattern)) return code;
  // A whole code takes the place of what was typed of it.
  if (entered.length === length) return entered;
  return (code.slice(0, index) + entered + code.slice(index + 1)).slice(0, length);
}
