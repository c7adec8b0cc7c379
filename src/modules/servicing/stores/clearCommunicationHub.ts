import { getBridge } from '@/services/bridge/bridge';
import { describeFailure } from '@/services/logging/describeFailure';

async function attempt(name: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.error('[SDK Error] Chat not ended:', name, describeFailure(error));
  }
}

/** Ends what the phone app holds of a client's conversations. No step waits for another, so none can hold one up. */
export async function clearCommunicationHub(): Promise<void> {
  await Promise.all([
    attempt('live banking', () => getBridge().ravLink.forceQuitRavLink()),
    attempt('hide', () => getBridge().zvMoxtra.hide()),
    attempt('log-out', () => getBridge().zvMoxtra.logout()),
  ]);
}
