/** A control's test id from its state, such as "checkbox-checked__disabled". */
export function createTestId(control: string, ...states: (string | false | undefined)[]): string {
  return `${control}-${states.filter(Boolean).join('__') || 'default'}`;
}
