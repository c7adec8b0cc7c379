import { endPhoneChat } from '@/modules/shared/communication/phoneChat';
import { getBridge } from '@/services/bridge/bridge';
import { describeFailure } from '@/services/logging/describeFailure';

async function quitLiveBanking(): Promise<void> {
  try {
    await getBridge().ravLink.forceQuitRavLink();
  } catch (error) {
    console.error('[SDK Error] Live banking not ended:', describeFailure(error));
  }
}

/** Ends what the phone app holds of a client's conversations. No step waits for another, so none can hold one up. */
export async function clearCommunicationHub(): Promise<void> {
  await Promise.all([quitLiveBanking(), endPhoneChat()]);
}
