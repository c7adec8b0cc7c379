import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import type { CredentialFormProps, CredentialValues } from './credentialForm';
import { useCreateCredentialParams } from './useCreateCredentialParams';
import { useDxaCreateCredential } from './useDxaCreateCredential';
import { useDxaUpdatePassword } from './useDxaUpdatePassword';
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

  /** Takes the values that were checked: the client can still type while he waits for the key. */
  const send = async (values: CredentialValues): Promise<void> => {
    const { responseBody: key } = (await executeInitLogin()).data.data;
    const securityNonce = key?.securityNonce ?? '';
    if (journey === DxaJourneyType.FORGET_PASSKEY) {
      await executeCreatePassKey(await getPassKeyParams(values, securityNonce));
    } else {
      await executeCreateCredential(await getCreateCredentialParams(values, securityNonce));
    }
    if (isOpen()) onSuccess();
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
    }
  };

  return { isSubmitting, submitCredentials };
}
