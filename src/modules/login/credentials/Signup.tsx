/*
 * Collects a client's identity data and has them checked before the journey goes on. The path
 * settles the journey, which in turn selects the texts, the fields and the service id of the
 * check. Field values live in the form, while the acceptance of the terms lives in the credential
 * store, so both are consulted before anything is sent.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { useForm } from '@/design-system/schema-form/useForm';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { OTP_JOURNEYS } from '../otp-calls/otpJourneys';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { DXAFormLayout } from './DXAFormLayout';
import { type SignupValues, signupFormSchema } from './identitySchemas';
import { UserProfile } from './UserProfile';
import { useDxaRegisterCheck } from './useDxaRegisterCheck';
import { useHighRiskDialog } from './useHighRiskDialog';
import { useIdentityCheck } from './useIdentityCheck';
import { useOpenedJourney } from './useOpenedJourney';

const { REGISTER, FORGET_USERNAME } = DxaJourneyType;

/** The first step of a client who signs up, and of one who has forgotten his user name. */
export function Signup() {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  // The path "/forget-username" asks for FORGET_USERNAME, and every other path for REGISTER.
  const journey = useOpenedJourney(
    [REGISTER, FORGET_USERNAME],
    pathname === '/forget-username' ? FORGET_USERNAME : REGISTER,
  );
  const areTermsAccepted = useCredentialModeStore(({ tncAccepted }) => tncAccepted === true);
  const form = useForm({ mode: 'onChange', schema: useSignupSchema() });
  const { isChecking, checkIdentity } = useIdentityCheck(OTP_JOURNEYS[journey].request.serviceId);
  const { executeRegisterCheck } = useDxaRegisterCheck();
  const { showHighRisk } = useHighRiskDialog();
  const close = useStepBack();

  // The terms are not among the form's values, so a valid form says nothing about them. They are
  // tested here as well as on the button, so that no other way of submitting gets past them.
  const submit = async (values: SignupValues): Promise<void> => {
    if (!areTermsAccepted) return;
    // The callback needs the session id that checkIdentity hands it, so the register check can not
    // be sent earlier. Its boolean tells checkIdentity how the check ended; a high risk also opens
    // the dialog.
    await checkIdentity(async (tmxSessionId) => {
      const { data } = await executeRegisterCheck({ ...values, tmxSessionId, registerType: 'RNC' });
      // Upper-casing makes the comparison ignore case: "high" and "HIGH" both give false.
      const isSafe = data.data.responseBody?.tmxStatus?.toUpperCase() !== 'HIGH';
      if (!isSafe) showHighRisk();
      return isSafe;
    });
  };

  const text = (key: string) => t(`pages.signup.${key}`);
  return (
    <div className="register-page">
      <DXAFormLayout
        form={form}
        progressPercent={33}
        formTitle={text(journey === REGISTER ? 'title' : 'forgotUsernameTitle')}
        formSubtitle={
          journey === REGISTER ? (
            <>
              {text('subTitle1')}
              <br />
              {text('subTitle2')}
            </>
          ) : (
            text('forgotUsernameSubtitle')
          )
        }
        customFormItems={<UserProfile journey={journey} />}
        disableSubmitButton={!form.formState.isValid || !areTermsAccepted}
        isLoading={isChecking}
        onSubmit={submit}
        onCloseIconClick={close}
      />
    </div>
  );
}

/**
 * The messages are built into the schema, so it is made anew when the translator changes and
 * otherwise kept between renders.
 */
function useSignupSchema() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.validationMessage' });
  return useMemo(
    () =>
      signupFormSchema({
        requiredField: t('requiredField'),
        cifNumberInvalid: t('cifNumberInvalid'),
        documentIdMinLength: t('documentIdMinLength'),
        dateFormat: t('dateFormat'),
        dateOfBirthFuture: t('dateOfBirthFuture'),
        dateOfBirthOutOfRange: t('dateOfBirthOutOfRange'),
      }),
    [t],
  );
}

/** Back to where the client came from; who came by a link from outside finds the log-in. */
function useStepBack() {
  const { back } = useRouterDirection(useNavigate());
  const { handleUnauthenticatedRedirect } = useDxaRedirect();
  // React Router gives the key "default" to the location the app was opened on. There is no
  // earlier page of the app to return to then, so the redirect is used instead of back().
  const isFirstPage = useLocation().key === 'default';
  return isFirstPage ? handleUnauthenticatedRedirect : () => back();
}
