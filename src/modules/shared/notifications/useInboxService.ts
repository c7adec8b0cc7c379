/*
 * Reads the client's messages from the bank and reports them as read or deleted, over two POST
 * endpoints. The list and the single message share one request, which turns raw messages into
 * notifications, and both status changes share the other. Nothing is kept here, so a caller that
 * shows a list must load it again after a change.
 */
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { type InboxMessage, type InboxNotification, readInboxMessage } from './InboxNotification';

interface InboxAnswer {
  notificationMessageList?: InboxMessage[];
}

interface Acknowledgement {
  'ack-list': readonly string[];
  operate: 'READ' | 'DELETE';
}

/** The client's notifications at the bank. Every operation fails as the REST client does. */
export function useInboxService() {
  const { getPath } = useApiPath();
  const { mutateAsync: fetchMessages } = useRestPost<InboxAnswer | undefined, { notificationId?: string }>({
    endpoint: getPath(BASE_PATH.COMMON_PREFERENCE, SHARED_API_PATHS.INBOX_MESSAGES),
  });
  const { mutateAsync: acknowledge } = useRestPost<unknown, Acknowledgement>({
    endpoint: getPath(BASE_PATH.COMMON_PREFERENCE, SHARED_API_PATHS.SET_INBOX_MESSAGES_STATUS),
  });

  const fetchInbox = async (request: { notificationId?: string }): Promise<InboxNotification[]> => {
    const { data } = (await fetchMessages(request)).data;
    // An answer without data or without a list counts as an empty inbox, not as a failure.
    return (data?.notificationMessageList ?? []).map(readInboxMessage);
  };

  return {
    getInboxMessages: (): Promise<InboxNotification[]> => fetchInbox({}),
    // Takes the first message of the answer; an empty list gives null, not undefined.
    getInboxMessageDetail: async (notificationId: string): Promise<InboxNotification | null> =>
      (await fetchInbox({ notificationId }))[0] ?? null,
    markInboxMessagesAsRead: async (ids: readonly string[]): Promise<void> => {
      await acknowledge({ 'ack-list': ids, operate: 'READ' });
    },
    deleteInboxMessages: async (ids: readonly string[]): Promise<void> => {
      await acknowledge({ 'ack-list': ids, operate: 'DELETE' });
    },
  };
}
