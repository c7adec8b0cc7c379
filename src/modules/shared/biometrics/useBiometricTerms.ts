import { useTranslation } from 'react-i18next';
import { BiometricType, TncAction, TncDocumentType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useTncSdk } from '@/services/bridge/useTncSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { BiometricError } from './records';

/** Has the client accept the terms of biometric log-in, where the market has them. */
export function useBiometricTerms() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric' });
  const { getType } = useBiometricSdk();
  const { open } = useTncSdk();
  const { isConfigEnabled } = useConfig();

  const showTerms = async (): Promise<TncAction> => {
    const type = await getType();
    const url = t(type === BiometricType.FACE ? 'face-tnc' : 'touch-tnc');
    const urlType = t('tnc-type') === TncDocumentType.URL ? TncDocumentType.URL : TncDocumentType.PDF;
    return open({
      configs: [{ url, urlType }],
      title: t('pdf-tnc-title'),
      agreeText: t('pdf-tnc-agree'),
      rejectText: t('pdf-tnc-reject'),
    });
  };

  const acceptTerms = async (): Promise<void> => {
    if (!isConfigEnabled(ModuleName.SERVICING, 'enableBioTnc')) return;
    try {
      if ((await showTerms()) === TncAction.AGREE) return;
    } catch (failure) {
      if (failure === BiometricError.TNC_TIMEOUT) throw failure;
    }
    throw BiometricError.TNC_DISAGREE;
  };

  return { acceptTerms };
}
