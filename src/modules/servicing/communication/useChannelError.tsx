import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { describeFailure } from '@/services/logging/describeFailure';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { asText, isFields } from '@/services/unknownValues';

/** The back end's own words for a refusal, where it sent some. */
function readErrorRecord(failure: unknown): { title: string; description: string } {
  const record = isFields(failure) && isFields(failure.data) ? failure.data.error : failure;
  const isOwn = !isFields(record) || record instanceof Error;
  return { title: isOwn ? '' : asText(record.title), description: isOwn ? '' : asText(record.description) };
}

/** The client called it off himself, or his session has ended. */
export const isCalledOff = (failure: unknown): boolean =>
  failure === undefined || failure instanceof StaleSessionError;

/** How a way to reach the bank tells that it is closed. `keyPrefix` names its texts: title, content, ok. */
export function useChannelError(keyPrefix: string) {
  const { t } = useTranslation(undefined, { keyPrefix });
  const { showGenericDialog } = useGenericDialog();
  const loading = useLoading();

  const showErrorDialog = (title?: string, content?: string, onOk: () => void = loading.hide): void => {
    showGenericDialog({
      icon: <CommonError />,
      title: title || t('title'),
      content: content || t('content'),
      actions: [{ label: t('ok'), onClick: onOk }],
    });
  };

  const reportFailure = (line: string, failure: unknown, onOk?: () => void): void => {
    if (isCalledOff(failure)) return;
    console.error(line, describeFailure(failure));
    const { title, description } = readErrorRecord(failure);
    showErrorDialog(title, description, onOk);
  };

  return { showErrorDialog, reportFailure };
}
