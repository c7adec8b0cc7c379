/** Tells the stores of two pages apart in the logs. */
export function createInstanceId(): string {
  return Date.now().toString(36).slice(2);
}
