/** What a log-in page calls a client whom it remembers. */
export const WelcomeMessageType = {
  NAME: 'name',
  MASKED_NAME: 'maskedName',
  MASKED_USERID: 'maskedUserID',
} as const;

/** What each form of the welcome is made of; the editions of the log-in choose the name and the mask their own way. */
interface Client {
  name: string;
  fullName: string | undefined;
  maskedUserId: string;
}

const HIDDEN_CHARACTERS = 4;

/** The last word of the name; of Chinese characters only the last. */
function maskName(fullName: string): string {
  const lastWord = fullName.trim().split(/\b/).at(-1);
  if (!lastWord) return '';
  return `*${/[\u4e00-\u9fa5]/.test(lastWord) ? lastWord.slice(-1) : lastWord}`;
}

export function maskLastFour(userId: string): string {
  const shown = userId.slice(0, -HIDDEN_CHARACTERS);
  return shown + '*'.repeat(userId.length - shown.length);
}

/** Empty when nothing is known of the client that the message could name. */
export function createWelcomeMessage(type: string | undefined, client: Client): string {
  if (type === WelcomeMessageType.MASKED_NAME) return maskName(client.fullName ?? '');
  return type === WelcomeMessageType.MASKED_USERID ? client.maskedUserId : client.name;
}
