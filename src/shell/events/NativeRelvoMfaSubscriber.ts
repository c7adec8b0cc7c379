import { useRelvoMobile2FACheck } from '@/modules/login/chat/useRelvoMobile2FACheck';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';

/** Answers the phone's chat when it asks whether it may carry out what the client confirmed. */
export function NativeRelvoMfaSubscriber() {
  const { checkRelvo2FAStatus } = useRelvoMobile2FACheck();
  useSubscribeEvent({ eventType: AppEvent.RelvoCheck2FAStatus, listener: checkRelvo2FAStatus });
  return null;
}
