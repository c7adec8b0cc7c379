import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { isSessionOpen, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

/** Nothing of whoever was logged in, or tried to be, goes with what is sent from now on. */
export function endEarlierSession(): void {
  if (isSessionOpen()) useAuthStatusStore.getState().resetAuthStatus();
  useDxaRequestHeaderStore.getState().setSessionNonce('');
  useTesterModeStore.getState().resetTesterMode();
}
