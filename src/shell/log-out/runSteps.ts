import { describeFailure } from '@/services/logging/describeFailure';

export type Step = readonly [name: string, run: () => unknown];

/** Runs every step, also those that follow a failing one, and waits for none. Failures are logged under `context`. */
export function runSteps(context: string, steps: readonly Step[]): void {
  for (const [name, run] of steps) {
    const report = (error: unknown) => console.error(context, name, describeFailure(error));
    try {
      Promise.resolve(run()).catch(report);
    } catch (error) {
      report(error);
    }
  }
}
