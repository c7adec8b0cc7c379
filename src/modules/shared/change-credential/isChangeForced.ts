import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { ExpirationType } from './records';

/** Whether the client must change the password before anything else. */
export function isChangeForced(): boolean {
  return useLegacyContextStore.getState().getLegacyContext().typeOfChangePWD === ExpirationType.FORCE;
}
