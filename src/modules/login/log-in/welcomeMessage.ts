import type { UserCommonContext } from '@/services/session/useUserContext';

/** What the log-in page calls a client whom it remembers. */
const DxaWelcomeMessageType = {
  NAME: 'name',
  MASKED_NAME: 'maskedName',
  MASKED_USERID: 'maskedUserID',
} as const;

const HIDDEN_CHARACTERS = 4;

/** The last word of the name; of Chinese characters only the last. */
function maskName(fullName: string): string {
  const lastWord = fullName.trim().split(/\b/).at(-1);
  if (!lastWord) return '';
  return `*${/[\u4e00-\u9fa5]/.test(lastWord) ? lastWord.slice(-1) : lastWord}`;
}

function maskUserId(userId: string): string {
  const shown = userId.slice(0, -HIDDEN_CHARACTERS);
  return shown + '*'.repeat(userId.length - shown.length);
}

type Client = Pick<UserCommonContext, 'userId' | 'customerNickName' | 'customerName1'> & {
  fullName?: string | undefined;
};

/** Empty when nothing is known of the client that the message could name. */
export function createWelcomeMessage(type: string | undefined, client: Client): string {
  if (type === DxaWelcomeMessageType.MASKED_NAME) return maskName(client.fullName ?? '');
  if (type === DxaWelcomeMessageType.MASKED_USERID) return maskUserId(client.userId ?? '');
  return client.customerNickName || client.customerName1 || '';
}
