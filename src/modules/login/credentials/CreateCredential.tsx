import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { Navigate } from 'react-router';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { useForm } from '@/design-system/schema-form/useForm';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import styles from './CreateCredential.module.css';
import { buildCredentialSchema, type CredentialValues } from './credentialForm';
import { DXAFormLayout } from './DXAFormLayout';
import { FieldHelp } from './FieldHelp';
import { PasswordRuleField } from './PasswordRuleField';
import { ProcessResultDialog } from './ProcessResultDialog';
import { useCredentialSubmission } from './useCredentialSubmission';
import { USERNAME_MAX_LENGTH } from './userNameRules';

/** The stem of each journey's title and subtitle, below "pages.create-credential". */
const PAGE_TEXTS: Partial<Record<DxaJourneyType, string>> = {
  [DxaJourneyType.FORGET_PASSKEY]: 'reset-password',
  [DxaJourneyType.REGISTER]: 'register',
  [DxaJourneyType.FORGET_USERNAME]: 'forget-username',
  [DxaJourneyType.BIOMETRIC_REGISTER]: 'biometric-register',
};

/** So long does a passed code wait for the client's next change: he may have left the form to the next person. */
const CHOICE_MS = 5 * 60_000;

const getChoiceEnd = () => (useCredentialModeStore.getState().otpDetails.passedAt ?? Number.NaN) + CHOICE_MS;

/** Whoever has just passed the code of his journey. */
const mayChoose = (): boolean => Date.now() < getChoiceEnd();

/** Not after a code that has served: it is forgotten, and has no end. */
const isTooLate = (): boolean => Date.now() >= getChoiceEnd();

function lookEverySecond(look: () => void): () => void {
  const clock = setInterval(look, 1000);
  return () => clearInterval(clock);
}

/** The last form of a journey: the client chooses his user name, his password or both, once for each code. */
export function CreateCredential() {
  // Judged when the page opens: the code is forgotten as soon as it has served.
  const [isAllowed] = useState(mayChoose);
  return isAllowed ? <CredentialForm /> : <Navigate to="/login" replace />;
}

function CredentialForm() {
  const { t } = useTranslation();
  const journey = useCredentialModeStore(({ credentialMode }) => credentialMode);
  const isPasswordReset = journey === DxaJourneyType.FORGET_PASSKEY;
  const choosesUserName = journey === DxaJourneyType.REGISTER || journey === DxaJourneyType.FORGET_USERNAME;
  const isWide = useIsTablet();
  const [isResultOpen, setResultOpen] = useState(false);
  const { handleMfaReLoginRedirect, handleProcessResultRedirect } = useDxaRedirect();

  const form = useForm<CredentialValues>({
    schema: buildCredentialSchema(t, !isPasswordReset),
    mode: 'onChange',
  });
  const { isSubmitting, submitCredentials } = useCredentialSubmission({
    journey,
    loginForm: form,
    onSuccess: () => (isWide ? setResultOpen(true) : handleProcessResultRedirect()),
  });
  const isTimeOver = useSyncExternalStore(lookEverySecond, isTooLate);
  const prolong = () => {
    if (mayChoose()) useCredentialModeStore.getState().setOtpDetails({ passedAt: Date.now() });
  };
  const isPasswordAccepted = getPasswordRuleResults(form.watch('passkey')).every(
    ({ isSatisfied }) => isSatisfied,
  );
  const textStem = journey && PAGE_TEXTS[journey];

  if (isTimeOver && !isSubmitting) return <Navigate to="/login" replace />;
  return (
    <>
      <ProcessResultDialog isOpen={isResultOpen} />
      <div className="create-credential-page" onChange={prolong}>
        <DXAFormLayout
          form={form}
          progressPercent={100}
          formTitle={textStem && t(`pages.create-credential.${textStem}-title`)}
          formSubtitle={textStem && t(`pages.create-credential.${textStem}-subtitle`)}
          submitButtonLabel={t('components.dxa-form-layout.submit')}
          disableSubmitButton={!form.formState.isValid || !isPasswordAccepted}
          isLoading={isSubmitting}
          onSubmit={submitCredentials}
          onCloseIconClick={handleMfaReLoginRedirect}
          customFormItems={
            <>
              {choosesUserName && <UserNameField />}
              <FormItem
                name="passkey"
                label={t('pages.create-password.passcode')}
                labelClassName={styles.label}
                subLabel={t('pages.create-password.passwordGuidelines')}
                subLabelClassName={styles.guidelines}
                render={(props) => <PasswordRuleField {...props} />}
              />
            </>
          }
        />
      </div>
    </>
  );
}

function UserNameField() {
  const { t } = useTranslation();
  return (
    <FormItem
      name="username"
      className={styles.userName}
      label={t('pages.account-modification.username')}
      labelClassName={styles.label}
      subLabel={
        <FieldHelp
          title={t('pages.account-modification.usernameHelpTitle')}
          body={t('pages.account-modification.usernameHelpBody')}
          okLabel={t('components.dxa-form-layout.continue')}
        />
      }
      subLabelClassName={styles.helpPlace}
      data-testid="input-username"
    >
      <BasicInput
        placeholder={t('pages.account-modification.usernamePlaceholder')}
        maxLength={USERNAME_MAX_LENGTH}
        autoComplete="username"
        autoCapitalize="none"
        spellCheck={false}
      />
    </FormItem>
  );
}
