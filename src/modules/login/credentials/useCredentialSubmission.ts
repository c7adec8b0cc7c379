import { useTranslation } from 'react-i18next';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { useAcceptanceReport } from '@/modules/shared/dialogs/useAcceptanceReport';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { BiometricType } from '@/services/bridge/records';
import { RsaNotFetchedError } from '@/services/crypto/RsaEncryptUtils';
import { reportPoorInternet } from '@/services/http/reportPoorInternet';
import { describeFailure } from '@/services/logging/describeFailure';
import { readErrorCode } from '@/services/private-bank/envelope';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import type { CredentialFormProps, CredentialValues } from './credentialForm';
import { useCreateCredentialParams } from './useCreateCredentialParams';
import { REFUSED_CREDENTIALS, useDxaCreateCredential } from './useDxaCreateCredential';
import { useDxaProcessResultText } from './useDxaProcessResultText';
import { REFUSED_PASSWORDS, useDxaUpdatePassword } from './useDxaUpdatePassword';
import { usePassKeyParams } from './usePassKeyParams';

interface CredentialSubmissionOptions extends CredentialFormProps {
  journey: DxaJourneyType | undefined;
  onSuccess: () => void;
}

/** Has what the client chose stored. Each step shows its own failure; the entered values stay. */
export function useCredentialSubmission({ journey, loginForm, onSuccess }: CredentialSubmissionOptions) {
  const { executeInitLogin, executeCreateCredential } = useDxaCreateCredential({ loginForm });
  const { executeCreatePassKey } = useDxaUpdatePassword({ loginForm });
  const { getCreateCredentialParams } = useCreateCredentialParams();
  const { getPassKeyParams } = usePassKeyParams();
  const { isRunning: isSubmitting, run } = useOneAtATime();
  const isOpen = useIsOpen();
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.process-result' });
  const { getTitle, getSubTitle } = useDxaProcessResultText(BiometricType.UNSUPPORTED);
  const { reportAcceptance, mayStillBeTold } = useAcceptanceReport();
  const { showPoorInternetError } = usePoorInternetError();
  const { showRefusal } = useDxaCredentialErrorDialog();

  /** Takes the values that were checked: the client can still type while he waits for the key. */
  const send = async (values: CredentialValues) => {
    const { responseBody: key } = (await executeInitLogin()).data.data;
    const securityNonce = key?.securityNonce ?? '';
    const { getOtpDetails, resetOtpDetails } = useCredentialModeStore.getState();
    const { otpId } = getOtpDetails();
    if (journey === DxaJourneyType.FORGET_PASSKEY) {
      await executeCreatePassKey(await getPassKeyParams(values, securityNonce));
    } else {
      await executeCreateCredential(await getCreateCredentialParams(values, securityNonce));
    }
    // It has served. Whoever has left may have another one by now.
    if (getOtpDetails().otpId === otpId) resetOtpDetails();
    // Whoever has left may be on another journey, or logged in: he reads it, and stays where he is.
    return () =>
      reportAcceptance(isOpen, onSuccess, {
        title: getTitle(),
        content: getSubTitle(),
        button: t('doneButton'),
      });
  };

  /** What the steps would have shown, had the client not left. He must not take the new password for stored. */
  const tellLateRefusal = (error: unknown): void => {
    if (isOpen() || !mayStillBeTold()) return;
    const knownCodes = journey === DxaJourneyType.FORGET_PASSKEY ? REFUSED_PASSWORDS : REFUSED_CREDENTIALS;
    if (error instanceof RsaNotFetchedError) showPoorInternetError();
    else if (!reportPoorInternet(error, showPoorInternetError)) showRefusal(readErrorCode(error), knownCodes);
  };

  const submitCredentials = async (values: CredentialValues): Promise<void> => {
    const failedRules = getPasswordRuleResults(values.passkey).filter(({ isSatisfied }) => !isSatisfied);
    if (failedRules.length > 0) {
      console.warn('Cannot submit: Not all password validation rules are satisfied');
      console.warn('Failed rules:', failedRules.map(({ rule }) => rule).join(', '));
      return;
    }
    try {
      await run(() => send(values));
    } catch (error) {
      console.error('New credentials not stored:', describeFailure(error).message);
      tellLateRefusal(error);
    }
  };

  return { isSubmitting, submitCredentials };
}
