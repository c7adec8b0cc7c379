import { useTranslation } from 'react-i18next';
import type { BiometricPromptTexts } from '@/services/bridge/records';

/** What the phone's own prompt says when it asks for the face or the finger. */
export function usePromptTexts(): BiometricPromptTexts {
  const { t } = useTranslation(undefined, { keyPrefix: 'biometric' });
  return { reasonText: t('localized-reason'), cancelText: t('localized-cancel') };
}
