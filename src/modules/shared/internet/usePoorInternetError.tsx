import { useTranslation } from 'react-i18next';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { SvgInternetError } from './SvgInternetError';

/** Tells the client that the connection is lost or poor; every call queues a dialog of its own. */
export function usePoorInternetError() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.system-info.internet-error-modal' });
  const { showGenericDialog } = useGenericDialog();
  return {
    showPoorInternetError: (code?: string | number): void => {
      showGenericDialog({
        icon: <SvgInternetError />,
        title: t('title'),
        content: t('content') + (code ? `(${code})` : ''),
        actions: [{ label: t('action.ok'), type: 'lightPrimary', onClick: () => {} }],
      });
    },
  };
}
