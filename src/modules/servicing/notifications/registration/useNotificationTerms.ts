import { useTranslation } from 'react-i18next';
import { TncAction, TncDocumentType } from '@/services/bridge/records';
import { useTncSdk } from '@/services/bridge/useTncSdk';
import { describeFailure } from '@/services/logging/describeFailure';

/** The terms of the notices, in the phone app's viewer. */
export function useNotificationTerms() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.notification.document.termsAndConditions' });
  const tnc = useTncSdk();

  const open = async (agreeText: string): Promise<boolean> => {
    try {
      const configs = [{ url: t('link'), urlType: TncDocumentType.PDF }];
      return (await tnc.open({ configs, title: t('title'), agreeText })) === TncAction.AGREE;
    } catch (error) {
      console.error('[SDK Error] Tnc SDK Error', describeFailure(error));
      return false;
    }
  };

  return {
    askToAgree: (): Promise<boolean> => open(t('agree')),
    showTerms: (): void => void open(t('close')),
  };
}
