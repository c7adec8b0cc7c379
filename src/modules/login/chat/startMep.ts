import { describeFailure } from '@/services/logging/describeFailure';
import { CHAT_HOST_ID } from './ChatWindow';
import { getChatAddresses } from './chatAddresses';
import { ensureMepReady, type MepFrameSize, type MepOptions } from './mep';

export const RELVO_WEB_CHAT_HIDDEN_SIZE: MepFrameSize = { iframewidth: '0px', iframeheight: '0px' };

/** A chat that has not answered by then counts as failed. */
const START_LIMIT = 30_000;

interface MepStart
  extends Pick<MepOptions, 'access_token' | 'locale_code' | 'getUnreadMessageCount' | 'check2FAStatus'> {
  /** Relationship managers see their clients' chats. */
  isManager: boolean;
  /** Turns false when the page has left the chat or starts it anew. */
  isWanted: () => boolean;
}

/** Starts the vendor's chat in its window, at first without any size, and tells whether it is ready. */
export async function startMep({ isManager, isWanted, ...options }: MepStart): Promise<boolean> {
  const { frame, script } = getChatAddresses().browser;
  const mep = await ensureMepReady(script);
  if (!isWanted()) return false;

  const host = document.getElementById(CHAT_HOST_ID);
  if (!host) throw new Error(`Chat iframe host not found: #${CHAT_HOST_ID}`);
  // An earlier start that failed may have left its frame.
  host.replaceChildren();

  return new Promise((resolve) => {
    setTimeout(resolve, START_LIMIT, false);
    const allOptions: MepOptions = {
      ...RELVO_WEB_CHAT_HIDDEN_SIZE,
      ...options,
      base_url: frame,
      iframe: true,
      tagid4iframe: CHAT_HOST_ID,
      is2FaStatus: true,
      start_transaction_execution: (payload) => {
        if (payload?.document_options) mep.loadDocumentView(payload.document_options);
      },
      onInitSuccess: () => resolve(true),
      onInitFailure: (failure) => {
        console.error('[RELVO-WEB] Moxtra init failed', describeFailure(failure));
        resolve(false);
      },
    };
    if (isManager) mep.portal(allOptions);
    else mep.showCustomerChat(allOptions);
  });
}
