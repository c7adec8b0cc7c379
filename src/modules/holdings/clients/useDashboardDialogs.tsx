/*
 * Builds the two dialogs that `useClientList` raises: one for an answer without clients, one for a
 * failed refresh. Both go through `show`, which adds the same single OK button.
 */
import { useTranslation } from 'react-i18next';
import { PopupError } from '@/icons/PopupError';
import { PopupGoodbye } from '@/icons/PopupGoodbye';
import type { GenericDialogOptions } from '@/modules/shared/dialogs/dialogQueue';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';

const CLIENT_DIALOG_OK_KEY = 'pages.common.generalExceptionOk';

export function useDashboardDialogs() {
  const { t } = useTranslation();
  const { showGenericDialog } = useGenericDialog();
  // Callers can't pass `actions`, so the button stays the same for both.
  const show = (dialog: Omit<GenericDialogOptions, 'actions'>) => {
    showGenericDialog({ ...dialog, actions: [{ label: t(CLIENT_DIALOG_OK_KEY), onClick: () => {} }] });
  };
  return {
    // `parseTextAsHTML` is set only here: this title may carry markup, the other dialog's texts
    // are taken as plain.
    showNoClients: () =>
      show({
        icon: <PopupGoodbye width={240} height={240} />,
        title: t('pages.clientManagement.emptyStateDialogMessage'),
        parseTextAsHTML: true,
      }),
    showRefreshFailed: () =>
      show({
        icon: <PopupError width={240} height={240} />,
        title: t('pages.common.generalExceptionTitle'),
        content: t('pages.common.generalExceptionContent'),
      }),
  };
}
