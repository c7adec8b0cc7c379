import { useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useForm } from '@/design-system/schema-form/useForm';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaUserNameCheck } from '../log-in/useDxaUserNameCheck';
import { DxaOtpServiceId } from '../otp-calls/otpRecords';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { DXAFormLayout } from './DXAFormLayout';
import {
  type ForgotPasswordValues,
  forgotPasswordFormSchema,
  KNOWN_USERNAME_LENGTH,
} from './identitySchemas';
import { UserProfile } from './UserProfile';
import { useIdentityCheck } from './useIdentityCheck';
import { useOpenedJourney } from './useOpenedJourney';

const { FORGET_PASSKEY } = DxaJourneyType;

/** The first step of a client who has forgotten his password. */
export function ForgotPassword() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.forget-password' });
  const journey = useOpenedJourney([FORGET_PASSKEY], FORGET_PASSKEY);
  const form = useForm({ mode: 'onChange', schema: useForgotPasswordSchema() });
  const { isChecking, checkIdentity } = useIdentityCheck(DxaOtpServiceId.FORGOT_PASS);
  const { executeUserNameCheck } = useDxaUserNameCheck();
  const { handleMfaReLoginRedirect } = useDxaRedirect();

  const submit = ({ username, cif, investment }: ForgotPasswordValues) =>
    checkIdentity(async (tmxSessionId) => {
      await executeUserNameCheck({
        userId: username,
        userType: 'CUSTOMER',
        cifNumber: cif,
        invCntrNm: investment,
        tmxSessionId,
      });
      return true;
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what another page has prepared is sent once, at the opening
  useEffect(() => {
    const { getForgotPasswordContext, clearForgotPasswordContext } = useDxaLoginStore.getState();
    const context = getForgotPasswordContext();
    if (!context?.autoSubmit) return;
    clearForgotPasswordContext();
    const { autoSubmit: _, ...values } = context;
    form.reset(values);
    void form.trigger();
    void submit(values);
  }, []);

  return (
    <div className="forgot-password-page">
      <DXAFormLayout
        form={form}
        progressPercent={33}
        formTitle={t('title')}
        formSubtitle={t('subTitle1')}
        customFormItems={<UserProfile journey={journey} />}
        disableSubmitButton={!form.formState.isValid}
        isLoading={isChecking}
        onSubmit={submit}
        onCloseIconClick={handleMfaReLoginRedirect}
      />
    </div>
  );
}

function useForgotPasswordSchema() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  return useMemo(
    () =>
      forgotPasswordFormSchema({
        requiredField: t('validationMessage.requiredField'),
        cifNumberInvalid: t('validationMessage.cifNumberInvalid'),
        usernameLengthError: t('account-modification.usernameLengthValidation', KNOWN_USERNAME_LENGTH),
      }),
    [t],
  );
}
