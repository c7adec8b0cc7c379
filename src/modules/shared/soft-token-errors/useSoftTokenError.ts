import { safeLocalStorage } from '@/services/browserStorage';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { deploymentSettings } from '@/services/settings';

const SOFT_TOKEN_ERROR_CODE = {
  ERR_SEC_SESSION_TIMEOUT: 'ERR_SEC_SESSION_TIMEOUT',
  ERR_SEC_FORCE_LOGOUT: 'ERR_SEC_FORCE_LOGOUT',
  ERR_SOFT_TOKEN_CANCEL: 'ERR_SOFT_TOKEN_CANCEL',
  ERR_SOFT_TOKEN_RE_LOGIN: 'ERR_SOFT_TOKEN_RE_LOGIN',
  ERR_SOFT_TOKEN_FORGOT_PIN: 'ERR_SOFT_TOKEN_FORGOT_PIN',
  ERR_SOFT_TOKEN_PIN_LOCKED: 'ERR_SOFT_TOKEN_PIN_LOCKED',
  ERR_SOFT_TOKEN_DISABLED: 'ERR_SOFT_TOKEN_DISABLED',
} as const;

/** How the session ends after each failure of the soft token. */
const EVENTS = new Map<string | undefined, SessionEnd>([
  [SOFT_TOKEN_ERROR_CODE.ERR_SEC_SESSION_TIMEOUT, AppEvent.SessionInvalidated],
  [SOFT_TOKEN_ERROR_CODE.ERR_SEC_FORCE_LOGOUT, AppEvent.ForceRedirectLogin],
  [SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_CANCEL, AppEvent.ForceRedirectLogin],
  [SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_RE_LOGIN, AppEvent.ForceRedirectLogin],
  [SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_FORGOT_PIN, AppEvent.ForceRedirectLogin],
  [SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_PIN_LOCKED, AppEvent.ForceRedirectLogin],
  [SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_DISABLED, AppEvent.LogoutAction],
]);

type SessionEnd =
  typeof AppEvent.SessionInvalidated | typeof AppEvent.ForceRedirectLogin | typeof AppEvent.LogoutAction;

/** Turns a failure of the soft token into the end of the session that follows from it; other codes do nothing. */
export function useSoftTokenError() {
  const emitEvent = useEmitEvent();
  return {
    handleError: (code?: string): void => {
      const event = EVENTS.get(code);
      if (!event) return;
      if (code === SOFT_TOKEN_ERROR_CODE.ERR_SOFT_TOKEN_DISABLED) {
        // The log-in pages no longer greet a returning client.
        safeLocalStorage.removeItem(deploymentSettings.returningCustomerKey);
      }
      emitEvent(event);
    },
  };
}
