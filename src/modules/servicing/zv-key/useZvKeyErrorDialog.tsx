import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useMessageDialog } from '../common/useMessageDialog';

export function useZvKeyErrorDialog() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.zvKey.genericError' });
  const showMessage = useMessageDialog();
  return (onOk?: () => void): void =>
    showMessage({ icon: <CommonError />, title: t('title'), content: t('content'), button: t('ok'), onOk });
}
