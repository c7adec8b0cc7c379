/** Only "error" changes a field; forms say "default" for one without errors. */
export const INPUT_STATUS = { ERROR: 'error', NONE: 'none' } as const;

/** How a form tells any input of the design system that something is wrong with its value. */
export interface FieldErrorProps {
  /** "error" gives the field its error look and shows the messages. */
  status?: string;
  errMessage?: string | string[];
}

export function processErrorMessages(messages?: string | string[]): string[] {
  if (Array.isArray(messages)) return messages;
  return messages ? [messages] : [];
}

export function hasErrorMessages(status?: string, messages?: string | string[]): boolean {
  return status === INPUT_STATUS.ERROR && processErrorMessages(messages).length > 0;
}
