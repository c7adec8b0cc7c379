import { getBridge } from '@/services/bridge/bridge';
import { describeFailure } from '@/services/logging/describeFailure';

async function attempt(name: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.error('[SDK Error] Chat not ended:', name, describeFailure(error));
  }
}

/** None of these rejects: a failure is logged. */
export const quitLiveBanking = () => attempt('live banking', () => getBridge().ravLink.forceQuitRavLink());
export const hidePhoneChat = () => attempt('hide', () => getBridge().zvMoxtra.hide());
export const logOutOfPhoneChat = () => attempt('log-out', () => getBridge().zvMoxtra.logout());

/** Ends what the phone app holds of a client's conversations. No step waits for another, so none can hold one up. */
export async function endPhoneChat(): Promise<void> {
  await Promise.all([quitLiveBanking(), hidePhoneChat(), logOutOfPhoneChat()]);
}
