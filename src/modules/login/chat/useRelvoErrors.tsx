import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';

/** The chat's dialogs. Their texts are the shell's, which draws the chat. */
export function useRelvoErrors() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.relvo' });
  const { showGenericDialog } = useGenericDialog();

  const show = (key: 'generic-error' | 'otp.common-error') => (): void => {
    showGenericDialog({
      icon: <CommonError width={240} height={240} />,
      title: t(`${key}.title`),
      content: t(`${key}.content`),
      actions: [{ label: t(`${key}.label`), onClick: () => {} }],
    });
  };

  return { showChatError: show('generic-error'), showTransactionError: show('otp.common-error') };
}
