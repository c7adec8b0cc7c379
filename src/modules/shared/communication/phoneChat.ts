import { getBridge } from '@/services/bridge/bridge';
import type { MoxtraConfig } from '@/services/bridge/records';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';

const PATIENCE_MS = 10_000;

/** The phone has one chat for whoever holds it. Until this settles, it may still be the last client's. */
let settling: Promise<unknown> = Promise.resolve();

const settleAlso = (step: Promise<unknown>): void => {
  settling = Promise.all([settling, step]).then(() => {});
};

async function untilSettled(): Promise<void> {
  const giveUp = new Promise<never>((_, reject) => {
    setTimeout(reject, PATIENCE_MS, new Error("The phone is still busy with the last client's chat"));
  });
  await Promise.race([settling, giveUp]);
}

async function attempt(name: string, step: () => Promise<unknown>): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.error('[SDK Error] Chat not ended:', name, describeFailure(error));
  }
}

/** Takes the chat from the client whose session has ended. Neither step waits for the other. */
export function endPhoneChat(): Promise<unknown> {
  void attempt('hide', () => getBridge().zvMoxtra.hide());
  const loggedOut = attempt('log-out', () => getBridge().zvMoxtra.logout());
  // A phone that never answers a log-out must not keep the chat from everybody after him.
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  const end = Promise.race([loggedOut, patience]);
  settleAlso(end);
  return end;
}

/** Whether the phone has the present client's chat at hand. */
export async function isPhoneChatReady(): Promise<boolean> {
  await untilSettled();
  return getBridge().zvMoxtra.isMoxtraInitialised();
}

/**
 * Connects the phone's chat for the present client. Fails with no value when his session ends first; what the phone then
 * still sets up is taken back.
 */
export async function setUpPhoneChat(config: MoxtraConfig): Promise<void> {
  const session = getSessionNumber();
  await untilSessionEnds(untilSettled());
  const setUp = getBridge().zvMoxtra.config(config);
  const takeBack = () => (isCurrentSession(session) ? undefined : endPhoneChat());
  settleAlso(setUp.then(takeBack, takeBack));
  await untilSessionEnds(setUp);
}
