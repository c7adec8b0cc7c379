import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useRelvoMfaCheck } from './useRelvoMfaCheck';

/**
 * For a host whose chat follows the retail markets' rules. Never mount it beside the shell's own subscriber: it would
 * approve a transaction before the client has typed the code that the shell asks for.
 */
export function ServicingRelvoMfaSubscriber() {
  useSubscribeEvent({ eventType: AppEvent.RelvoCheck2FAStatus, listener: useRelvoMfaCheck().checkMfaStatus });
  return null;
}
