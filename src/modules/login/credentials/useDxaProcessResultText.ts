/*
 * Turns the journey kept in the store, and the kind of biometrics for a registration, into the
 * title and subtitle of a result page. Both getters read the same chosen entry.
 */
import { useTranslation } from 'react-i18next';
import { BiometricType } from '@/services/bridge/records';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';

interface ResultTexts {
  title: string;
  subTitle?: string;
}

/**
 * The values are keys below pages.process-result, not texts to show.
 */
const RESULT_TEXTS: Partial<Record<DxaJourneyType, ResultTexts>> = {
  [DxaJourneyType.FORGET_PASSKEY]: {
    title: 'forgetPasswordSuccessMessage',
    subTitle: 'forgetPasswordSuccessSubMessage',
  },
  [DxaJourneyType.REGISTER]: { title: 'signupSuccessMessage' },
  [DxaJourneyType.FORGET_USERNAME]: { title: 'forgetUsernameSuccessMessage' },
  [DxaJourneyType.BIOMETRIC_REGISTER]: { title: 'biometric-register-title-fingerprint' },
};

/** Says what the client has achieved on his journey. */
export function useDxaProcessResultText(biometricType: BiometricType) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.process-result' });
  const journey = useCredentialModeStore(({ credentialMode }) => credentialMode);
  const isFace = journey === DxaJourneyType.BIOMETRIC_REGISTER && biometricType === BiometricType.FACE;
  // Face registration goes past the table, whose entry speaks of a fingerprint. With no journey,
  // or one without an entry, both getters give an empty string.
  const texts = isFace ? { title: 'biometric-register-title' } : journey && RESULT_TEXTS[journey];
  const read = (key: string | undefined) => (key ? t(key) : '');

  return { getTitle: () => read(texts?.title), getSubTitle: () => read(texts?.subTitle) };
}
