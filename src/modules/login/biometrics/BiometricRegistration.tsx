import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { useForm } from '@/design-system/schema-form/useForm';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import { IllustrationFace } from '@/icons/IllustrationFace';
import { IllustrationTouch } from '@/icons/IllustrationTouch';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { BiometricType } from '@/services/bridge/records';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { DXAFormLayout } from '../credentials/DXAFormLayout';
import { TermsField } from '../credentials/TermsField';
import { useOpenedLoginPage } from '../log-in/useOpenedLoginPage';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import styles from './BiometricRegistration.module.css';
import {
  BIO_REG_BANK_ID_MAX_LENGTH,
  BIO_REG_USERNAME_MAX_LENGTH,
  createBiometricRegistrationSchema,
} from './biometricRegistrationSchema';
import { useRegistrationJourney } from './useRegistrationJourney';

/** The client logs in once with his password, so that this phone may log him in by his face or finger. */
export function BiometricRegistration() {
  const { t } = useTranslation();
  const { back } = useRouterDirection(useNavigate());
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const areTermsAccepted = useCredentialModeStore((state) => state.tncAccepted);
  const form = useForm({
    mode: 'onChange',
    schema: createBiometricRegistrationSchema(
      t('pages.validationMessage.requiredField'),
      t('pages.validationMessage.numericOnly'),
      isRMUser,
    ),
  });
  // Read at each drawing: the form judges itself only while somebody reads this.
  const { isValid } = form.formState;
  const password = useWatch({ control: form.control, name: 'password' });
  useOpenedLoginPage();
  const { isBusy, logIn, isConfirming, cancel, confirm } = useRegistrationJourney(form);

  const isFace = useDxaBiometricType().biometricType === BiometricType.FACE;
  const kind = isFace ? 'face' : 'touch';
  const Illustration = isFace ? IllustrationFace : IllustrationTouch;
  const text = (key: string) => t(`pages.biometric-registration.${key}`);
  const eye = { width: 24, height: 24, color: password ? '#212121' : '#B2B2B2', 'aria-hidden': true };

  const close = () => {
    form.reset();
    back();
  };

  return (
    <div className={`${DXA_LOGIN_PREFIX_CLASS} biometric-registration-page`}>
      <DXAFormLayout
        form={form}
        progressPercent={20}
        formTitle={text(`title.${kind}`)}
        formSubtitle={text(`subtitle.${kind}`)}
        onSubmit={logIn}
        onCloseIconClick={close}
        isLoading={isBusy}
        disableSubmitButton={!areTermsAccepted || !isValid}
        customFormItems={
          <>
            <FormItem
              name="username"
              label={text(isRMUser ? 'bankid' : 'username')}
              className={styles['form-item']}
            >
              <BasicInput
                placeholder={text(isRMUser ? 'bankidPlaceholder' : 'usernamePlaceholder')}
                maxLength={isRMUser ? BIO_REG_BANK_ID_MAX_LENGTH : BIO_REG_USERNAME_MAX_LENGTH}
                inputMode={isRMUser ? 'numeric' : 'text'}
                autoComplete="off"
                autoCorrect="off"
                autoCapitalize="off"
                spellCheck={false}
              />
            </FormItem>
            <FormItem name="password" label={text('pass') + text('word')} className={styles['form-item']}>
              <PasswordInput
                type="CircleSolid"
                placeholder={text('passwordPlaceholder')}
                maxLength={PASSWORD_LIMITS.max}
                allowPaste
                isToggleDisabled={!password}
                visibleIcon={<Eye {...eye} />}
                invisibleIcon={<EyeSlash {...eye} />}
                visibilityToggleAriaLabel={{
                  show: t('pages.login.show-password'),
                  hide: t('pages.login.hide-password'),
                }}
              />
            </FormItem>
            <TermsField />
          </>
        }
      />
      <Dialog
        isOpen={isConfirming}
        enableKeyboardNavigation
        onClose={cancel}
        appendToRoot
        prefixClassName={DXA_LOGIN_PREFIX_CLASS}
        icon={<Illustration width={202} height={202} />}
        title={text(`dialogTitle.${kind}`)}
        content={text(`dialogContent.${isRMUser ? 'RM.' : ''}${kind}`)}
        actions={[
          { label: text('dialogCancel'), type: 'overlaySecondary', onClick: cancel },
          { label: text('dialogContinue'), type: 'overlayPrimary', onClick: confirm },
        ]}
      />
    </div>
  );
}
