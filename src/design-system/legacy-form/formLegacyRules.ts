/** One entry of a field's rule list: any combination of checks that share a message. */
export interface FormLegacyRule {
  required?: boolean;
  /** Lengths of a text. */
  len?: number;
  max?: number;
  min?: number;
  pattern?: RegExp;
  type?: 'number';
  /** Fails by rejecting or throwing; the message of its error is shown. */
  validator?: (value: unknown) => Promise<unknown> | undefined;
  /** Replaces the built-in message of whichever check fails. */
  message?: string;
}

/** The messages of a value that breaks its rules. The first failing check ends the list, unless it is a validator. */
export async function findRuleErrors(value: unknown, rules: readonly FormLegacyRule[]): Promise<string[]> {
  const errors: string[] = [];
  for (const rule of rules) {
    const message = checkRule(value, rule);
    if (message !== undefined) return [...errors, rule.message || message];
    try {
      await rule.validator?.(value);
    } catch (error) {
      errors.push((error instanceof Error && error.message) || rule.message || 'Validation Failed');
    }
  }
  return errors;
}

function checkRule(value: unknown, { required, len, max, min, pattern, type }: FormLegacyRule) {
  if (required && isEmpty(value)) return 'This field is required';
  if (typeof value === 'string') {
    if (len !== undefined && value.length !== len) return `Please enter exactly ${len} characters`;
    if (max !== undefined && value.length > max) return `Maximum length is ${max} characters`;
    if (min !== undefined && value.length < min) return `Minimum length is ${min} characters`;
    // A search always begins at the start, also with a global pattern.
    if (pattern && value.search(pattern) < 0) return 'Invalid Format';
  }
  if (type === 'number' && (typeof value !== 'number' || Number.isNaN(value))) {
    return 'Please enter exactly a valid number';
  }
  return undefined;
}

/** A box that is not ticked counts as empty, a zero does not. */
function isEmpty(value: unknown): boolean {
  if (value === undefined || value === null || value === false || value === '') return true;
  if (Array.isArray(value)) return value.length === 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}
