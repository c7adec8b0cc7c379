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

/** A phone that never answers must not keep the chat from everybody after him: then the wait fails. */
function inTime(wait: Promise<unknown>): Promise<unknown> {
  const giveUp = new Promise<never>((_, reject) => {
    setTimeout(reject, PATIENCE_MS, new Error('The phone is still busy with its chat'));
  });
  return Promise.race([wait, giveUp]);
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
  const end = attempt('log-out', () => inTime(getBridge().zvMoxtra.logout()));
  settleAlso(end);
  return end;
}

/** Whether the phone has the present client's chat at hand. */
export async function isPhoneChatReady(): Promise<boolean> {
  const known = settling;
  await inTime(known);
  const isReady = await getBridge().zvMoxtra.isMoxtraInitialised();
  // A late set-up may have been what the phone told of, and is being taken back.
  return known === settling ? isReady : isPhoneChatReady();
}

/**
 * Connects the phone's chat for the present client. Fails with no value when his session ends first; what the phone then
 * still sets up is taken back.
 */
export async function setUpPhoneChat(config: MoxtraConfig): Promise<void> {
  const session = getSessionNumber();
  await untilSessionEnds(inTime(settling));
  const setUp = getBridge().zvMoxtra.config(config);
  const answer = inTime(setUp);
  const takeBack = () => (isCurrentSession(session) ? undefined : endPhoneChat());
  settleAlso(answer.then(takeBack, takeBack));
  // Once more for an answer that comes after all.
  answer.catch(() => setUp.then(takeBack, takeBack));
  await untilSessionEnds(answer);
}
