import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';

const CFCA_ERROR_CODE = {
  ERR_CFCA_PIN_LOCKED: 'ERR_CFCA_PIN_LOCKED',
  ERR_CFCA_DISABLED: 'ERR_CFCA_DISABLED',
} as const;

/** Turns a failure of the digital certificate into the end of the session that follows from it. */
export function useCfcaError() {
  const emitEvent = useEmitEvent();
  return {
    handleError: (code?: string): void => {
      if (code === CFCA_ERROR_CODE.ERR_CFCA_PIN_LOCKED) emitEvent(AppEvent.ForceRedirectLogin);
      if (code === CFCA_ERROR_CODE.ERR_CFCA_DISABLED) emitEvent(AppEvent.LogoutAction);
    },
  };
}
