/*
 * Loads and saves the notification settings and translates the back end's answers into what the
 * alerts page can use. Loading yields the page's flat choices or undefined; saving yields a plain
 * yes or no, after any error has been shown.
 */
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { usePageLoad } from '../common/usePageLoad';
import { useServicingCall } from '../common/useServicingCall';
import { type ManageNotificationSettings, readAlertChoices } from './alertSettings';

const { NOTIFICATION } = SERVICING_BASE_PATH;
const ManageNotificationResultType = { SUCCESS: 'SUCCESS', FAILURE: 'FAILURE' } as const;

export function useGetManageNotification() {
  const { call } = useServicingCall<ManageNotificationSettings>(
    NOTIFICATION,
    SERVICING_API_PATHS.GET_MANAGE_NOTIFICATION,
  );
  return usePageLoad(async () => {
    const answer = await call();
    // An accepted answer without a body counts as no settings, the same as a refusal.
    return answer.isAccepted && answer.body ? readAlertChoices(answer.body) : undefined;
  });
}

export function useSaveManageNotification() {
  const { showErrorDialog, showErrorDialogFromError } = useApiErrorDialog();
  const { call } = useServicingCall<{ type?: string }, ManageNotificationSettings>(
    NOTIFICATION,
    SERVICING_API_PATHS.SAVE_MANAGE_NOTIFICATION,
  );

  /** Whether they were saved; if not, the client has been told. */
  const storeManageNotification = async (settings: ManageNotificationSettings): Promise<boolean> => {
    const answer = await call(settings);
    if (!answer.isAccepted) {
      showErrorDialogFromError(answer.error);
      return false;
    }
    // An accepted answer can still report a failure in its body. A missing type counts as saved,
    // SUCCESS too; {type: 'FAILURE'} or any other type shows the general error and gives false.
    const isSaved = !answer.body?.type || answer.body.type === ManageNotificationResultType.SUCCESS;
    if (!isSaved) showErrorDialog();
    return isSaved;
  };

  return { storeManageNotification };
}
