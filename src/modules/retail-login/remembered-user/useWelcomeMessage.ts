import { createWelcomeMessage, maskLastFour } from '@/modules/shared/log-in/welcomeMessage';
import { useUserContext } from '@/services/session/useUserContext';
import { UserIdMaskType } from '../config';
import { useLoginSettings } from '../useLoginSettings';

const SHOWN_AT_EACH_END = 2;

function maskMiddle(id: string): string {
  const hidden = id.length - 2 * SHOWN_AT_EACH_END;
  if (hidden <= 0) return '*'.repeat(id.length);
  return id.slice(0, SHOWN_AT_EACH_END) + '*'.repeat(hidden) + id.slice(-SHOWN_AT_EACH_END);
}

/** What the pages call a client whom the device remembers. */
export function useWelcomeMessage() {
  const { getSetting } = useLoginSettings();
  const { getUserCommonContext, getUserFullName } = useUserContext();

  const getMaskedUserId = (id: string): string =>
    getSetting('enableMaskType') === UserIdMaskType.MASK_LAST_FOUR ? maskLastFour(id) : maskMiddle(id);

  /** URI-encoded; empty when there is nothing to call him by. An empty nickname counts as his choice. */
  const generateWelcomeMessage = (): string => {
    const { userId, customerNickName, customerName1 } = getUserCommonContext();
    const message = createWelcomeMessage(getSetting('preLoginWelcomeMessageType'), {
      name: customerNickName ?? customerName1 ?? '',
      fullName: getUserFullName(),
      maskedUserId: getMaskedUserId(userId ?? ''),
    });
    return encodeURIComponent(message);
  };

  return { generateWelcomeMessage, getMaskedUserId };
}
