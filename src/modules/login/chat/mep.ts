import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { loadScript } from '@/services/loadScript';
import type { ChatLocale } from './toChatLocale';

export interface MepFrameSize {
  iframewidth: string;
  iframeheight: string;
}

/** How the chat is started, and what it tells the page. */
export interface MepOptions extends MepFrameSize {
  access_token: string;
  base_url: string;
  locale_code: ChatLocale;
  iframe: true;
  /** The element in which the chat creates its frame. */
  tagid4iframe: string;
  is2FaStatus: true;
  getUnreadMessageCount: (count: number) => void;
  start_transaction_execution: (payload?: { document_options?: unknown }) => void;
  /** Waits for `set2FAStatus`. */
  check2FAStatus: (payload: unknown) => void;
  onInitSuccess: () => void;
  onInitFailure: (failure?: unknown) => void;
}

/** What the chat vendor's script puts on the page. */
export interface Mep {
  showCustomerChat(options: MepOptions): void;
  /** The relationship managers' view. */
  portal(options: MepOptions): void;
  portalResize(size: MepFrameSize): void;
  changeLanguage(locale: ChatLocale): void;
  loadDocumentView(documentOptions: unknown): void;
  /** Takes the text of the question's payload. */
  set2FAStatus(payloadText: string | null, status: boolean): void;
}

declare global {
  interface Window {
    Mep?: Mep;
  }
}

const ATTEMPTS = 10;
const ATTEMPT_DELAY = 500;

let loading: Promise<void> | undefined;

/** The script goes on by itself after it has loaded. */
async function waitForMep(): Promise<void> {
  for (let attempt = 0; attempt < ATTEMPTS && !window.Mep; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, ATTEMPT_DELAY));
  }
}

/** Gives the vendor's chat, whose script it loads once for the page. A script that failed is loaded anew. */
export async function ensureMepReady(address: string): Promise<Mep> {
  if (!window.Mep) {
    if (useConfigStore.getState().getEnv() === Envs.MOCK) {
      throw new Error('The mock environment loads no script from outside');
    }
    if (new URL(address).protocol !== 'https:') throw new Error('The chat script must come by https');
    loading ??= loadScript(address)
      .then(waitForMep)
      .finally(() => {
        loading = undefined;
      });
    await loading;
  }
  if (!window.Mep) throw new Error('Moxtra scripts loaded but window.Mep is undefined in target window');
  return window.Mep;
}
