import { useSearchParams } from 'react-router';
import { describeFailure } from '@/services/logging/describeFailure';
import { usePageLoad } from '../../common/usePageLoad';
import type { NoticeSource } from '../noticeSources';
import { useLeaveWhenEmpty } from './useLeaveWhenEmpty';

/** The inbox's notice that the address names. One that is found is marked as read; without one the page is left. */
export function useInboxNotice({ find, onMarkAsRead }: NoticeSource, leave: () => void) {
  const id = useSearchParams()[0].get('notificationId');

  const { status, data: notice = null } = usePageLoad(async (isWanted) => {
    try {
      const found = id ? await find(id) : null;
      if (!found || String(found.id) !== id || !isWanted()) return undefined;
      onMarkAsRead([id]).catch(
        (error) => error && console.error('Error marking as read:', describeFailure(error)),
      );
      return found;
    } catch (error) {
      if (isWanted()) console.error('Error fetching notification detail:', describeFailure(error));
      return undefined;
    }
  });
  useLeaveWhenEmpty(status === 'failed', leave);

  return { isLoading: status === 'loading', notice };
}
