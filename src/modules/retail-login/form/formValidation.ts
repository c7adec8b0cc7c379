/** One constraint, and what to say when it is broken. */
export interface FormRule {
  required?: boolean;
  len?: number;
  max?: number;
  min?: number;
  pattern?: RegExp;
  type?: 'number';
  /** Answers a message, or the empty text. */
  validator?: (value: string) => string;
  message?: string;
}

type Value = string | number;

function findFault(value: Value, { required, len, max, min, pattern, type }: FormRule): string {
  const { length } = String(value);
  if (required && length === 0) return 'This field is required';
  if (len !== undefined && length !== len) return `Please enter exactly ${len} characters`;
  if (max !== undefined && length > max) return `Maximum length is ${max} characters`;
  if (min !== undefined && length < min) return `Minimum length is ${min} characters`;
  if (pattern && typeof value === 'string' && !pattern.test(value)) return 'Invalid Format';
  if (type === 'number' && Number.isNaN(Number(value))) return 'Please enter exactly a valid number';
  return '';
}

/** The message of the first rule that the value breaks; empty when it breaks none. */
function validateFormItem(value: Value, rules: readonly FormRule[] = []): string {
  for (const rule of rules) {
    const fault = findFault(value, rule);
    const message = fault ? rule.message || fault : rule.validator?.(String(value));
    if (message) return message;
  }
  return '';
}

export const formValidation = () => ({ validateFormItem });
