/** What the first letter of a Taiwanese identity number adds to its check sum. */
const UserNameTable: Readonly<Record<string, number>> = {
  A: 1,
  B: 10,
  C: 19,
  D: 28,
  E: 37,
  F: 46,
  G: 55,
  H: 64,
  I: 39,
  J: 73,
  K: 82,
  L: 2,
  M: 11,
  N: 20,
  O: 48,
  P: 29,
  Q: 38,
  R: 47,
  S: 56,
  T: 65,
  U: 74,
  V: 83,
  W: 21,
  X: 3,
  Y: 12,
  Z: 30,
};

const DIGIT_WEIGHTS = [8, 7, 6, 5, 4, 3, 2, 1, 1];
const LENGTHS = [8, 10, 11];
/** The numbers of foreigners and companies, which have no check digit. */
const UNCHECKED_FORMS = [/^[a-z]{2}/i, /^.{8}[a-z]{2}$/i, /^\d{8}([a-z]{3})?$/i];

function isValidUserName(value: string): boolean {
  if (!LENGTHS.includes(value.length)) return false;
  if (UNCHECKED_FORMS.some((form) => form.test(value))) return true;

  const [, letter = '', digits] = /^([A-Z])(\d{9})/.exec(value.toUpperCase()) ?? [];
  if (!digits) return false;
  const sum = DIGIT_WEIGHTS.reduce(
    (total, weight, place) => total + weight * Number(digits[place]),
    UserNameTable[letter] ?? 0,
  );
  return sum % 10 === 0;
}

const operations = { isValidUserName };

export const useAdditionalValidator = () => operations;
