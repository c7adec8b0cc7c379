import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { useGetRelvoToken } from './useGetRelvoToken';
import { useRelvoAndC2ChatContext } from './useRelvoAndC2ChatContext';
import { type UnreadMessages, useUnreadMessageStore } from './useUnreadMessageStore';

/** Counts the client's unread chat messages. A count that fails leaves the last one. */
export function useGetUnreadMessageCount() {
  const { getPath } = useApiPath();
  const { shouldQueryUnreadMsg, getRelvoContext } = useRelvoAndC2ChatContext();
  const { getRmToken } = useGetRelvoToken();
  const { unreadMessages, setUnreadMessages, getHasUnreadMessages } = useUnreadMessageStore();
  const { mutateAsync: count } = useRestPost<Partial<UnreadMessages> | undefined, { token: string }>(
    { endpoint: getPath(BASE_PATH.WEALTH, SHARED_API_PATHS.UNREAD_MESSAGE_COUNT) },
    { onError: () => {} },
  );

  const getUnreadMessageInfo = async (): Promise<void> => {
    if (!shouldQueryUnreadMsg) return;
    const sessionNumber = getSessionNumber();
    const report = (message: string, error: unknown) => {
      if (isCurrentSession(sessionNumber)) console.error(message, describeFailure(error));
    };

    let token = getRelvoContext().accessToken;
    // Without the relationship managers' chat the messages of the agents are still counted.
    token ||= await getRmToken().catch((error) => {
      report('query Relvo token error:', error);
      return '';
    });
    if (!isCurrentSession(sessionNumber)) return;
    try {
      setUnreadMessages((await count({ token })).data.data ?? {});
    } catch (error) {
      report('unread message error:', error);
    }
  };

  return { hasUnreadMessages: getHasUnreadMessages(), unreadMessages, getUnreadMessageInfo };
}
