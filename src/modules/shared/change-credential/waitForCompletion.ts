import { ChangeCredentialCompleteType } from './records';
import { useChangeCredentialStore } from './useChangeCredentialStore';

const { FORCE_BACK, BACK, SUCCESS, RE_LOGIN_REQUIRED } = ChangeCredentialCompleteType;

/**
 * Waits for the end of the change on the page. Fails with the reason when the client may not go on, and with no value
 * when the page was taken away.
 */
export function waitForCompletion(logOut: () => void): Promise<typeof BACK | typeof SUCCESS> {
  return new Promise((resolve, reject) => {
    const stopListening = useChangeCredentialStore.subscribe((state, before) => {
      // Of several callers the first one resets the store, so the others hear of the reset before the completion.
      const isFirst = Boolean(state.completeChangeCredential);
      const { completeChangeCredential: completion, reLoginRequired } = isFirst ? state : before;
      if (!completion && state.showChangeCredentialPage) return;
      stopListening();

      const needsLogin = completion === SUCCESS && reLoginRequired;
      if (isFirst) {
        state.resetChangeCredential();
        if (needsLogin) logOut();
      }

      if (needsLogin) reject(new Error(RE_LOGIN_REQUIRED));
      else if (completion === FORCE_BACK) reject(new Error(FORCE_BACK));
      else if (completion === BACK || completion === SUCCESS) resolve(completion);
      else reject();
    });
  });
}
