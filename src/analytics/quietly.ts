/** Analytics must never disturb a screen: what fails sends nothing, and nobody hears of it. */
export function quietly<T>(run: () => T): T | undefined {
  try {
    return run();
  } catch {
    return undefined;
  }
}
