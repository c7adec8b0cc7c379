/*
 * Draws the credentials and decides when their errors may be seen. The form holds values, rules
 * and errors, while useFieldErrors remembers which fields have been left and joins the two into
 * props for LoginField. Whether a manager or a client logs in changes the first field and the
 * links below; a client whom the device knows gets the password alone. A submit passes through the
 * form to onFinish, and the log-in itself happens with the caller.
 */
import { type FocusEvent, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FormLegacy } from '@/design-system/legacy-form/FormLegacy';
import type { FormLegacyInstance, FormLegacyValues } from '@/design-system/legacy-form/FormLegacyStore';
import type { FormLegacyRule } from '@/design-system/legacy-form/formLegacyRules';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDxaFormConfiguration } from '../credentials/useDxaFormConfiguration';
import { BANK_ID_LENGTH, digitsOnly } from './bankId';
import { LoginField } from './LoginField';
import styles from './LoginForm.module.css';
import { scrollFieldIntoView } from './scrollFieldIntoView';
import { useIsRemembered } from './useIsRemembered';

interface DxaLoginFormProps {
  formInstance: FormLegacyInstance;
  /**
   * Called by the form with its values; a remembered client hasn't been asked for a userId.
   */
  onFinish: (values: FormLegacyValues) => void;
  onForgotPass: () => void;
  /**
   * Offered only to a client who has to type his name, so neither to managers nor to a remembered
   * client.
   */
  onForgotUsername: () => void;
  isWebLayout: boolean;
}

/** User name, or bank id, and password. What is wrong with a field shows once the client has left it. */
export function DxaLoginForm({
  formInstance: form,
  onFinish,
  onForgotPass,
  onForgotUsername,
  isWebLayout,
}: DxaLoginFormProps) {
  const { t } = useTranslation();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const isRemembered = useIsRemembered();
  const user = useUserField(isRMUser);
  const { getPasswordInputConfig, getPasswordInputRules, transformPasswordInput } = useDxaFormConfiguration();
  const getFieldProps = useFieldErrors(form);
  // Needed only to lock the visibility toggle while there is nothing to show.
  const password = form.getFieldValue('password');

  // The form's own announcements are off; each LoginField has a live line that reads out its
  // error.
  return (
    <FormLegacy form={form} onFinish={onFinish} enableAnnouncements={false}>
      <div className={joinClasses(styles.login__wrapper, isWebLayout && styles.login__wrapper__web)}>
        {!isRemembered && (
          <FormLegacy.Item name="userId" label={user.label} rules={user.rules}>
            <LoginField
              input={BasicInput}
              {...getFieldProps('userId')}
              maxLength={user.maxLength}
              transform={user.transform}
              inputMode={isRMUser ? 'numeric' : 'text'}
              enterKeyHint="next"
              autoComplete="off"
              autoCorrect="off"
              autoCapitalize="off"
              spellCheck={false}
            />
          </FormLegacy.Item>
        )}
        <FormLegacy.Item name="password" label={t('pages.login.passcode')} rules={getPasswordInputRules}>
          <LoginField
            input={PasswordInput}
            {...getFieldProps('password')}
            maxLength={getPasswordInputConfig().max}
            transform={transformPasswordInput}
            enterKeyHint="done"
            allowPaste
            isToggleDisabled={!password}
            visibleIcon={<EyeSlash className={styles.password__Icon} width={20} height={20} aria-hidden />}
            invisibleIcon={<Eye className={styles.password__Icon} width={20} height={20} aria-hidden />}
            visibilityToggleAriaLabel={{
              show: t('pages.login.show-password'),
              hide: t('pages.login.hide-password'),
            }}
          />
        </FormLegacy.Item>
        {!isRMUser && (
          <div className={styles.forgot__label}>
            {!isRemembered && (
              <>
                <button type="button" onClick={onForgotUsername}>
                  {t('pages.login.forgotUsername')}
                </button>
                <span className={styles.forgot__split} aria-hidden="true">
                  |
                </span>
              </>
            )}
            <button type="button" className={styles.forgot__password} onClick={onForgotPass}>
              {t('pages.login.forgotPasscode')}
            </button>
          </div>
        )}
        {/* Enter logs in; the button that everybody sees stands outside the form. */}
        <input type="submit" hidden />
      </div>
    </FormLegacy>
  );
}

function useUserField(isRMUser: boolean) {
  const { t } = useTranslation();
  const { getUsernameInputConfig, getUsernameInputRules, transformUsernameInput } = useDxaFormConfiguration();
  // Kept between renders, so that the rules and the transform remain the same objects until the
  // kind of user, the language or the configuration changes.
  return useMemo(() => {
    if (!isRMUser) {
      return {
        label: t('pages.login.username'),
        rules: getUsernameInputRules,
        maxLength: getUsernameInputConfig().max,
        transform: transformUsernameInput,
      };
    }
    // The pattern also matches an empty value, so an empty field breaks only the first rule and
    // gets "required", not a complaint about digits.
    const rules: FormLegacyRule[] = [
      { required: true, message: t('pages.login.requiredField') },
      { pattern: /^\d*$/, message: t('pages.validationMessage.numericOnly') },
    ];
    return { label: t('pages.login.bankId'), rules, maxLength: BANK_ID_LENGTH, transform: digitsOnly };
  }, [isRMUser, t, getUsernameInputConfig, getUsernameInputRules, transformUsernameInput]);
}

/** Gives each field its error while the client is elsewhere. */
function useFieldErrors(form: FormLegacyInstance) {
  const { errors } = FormLegacy.useFormStatus(form);
  // A field not visited yet is missing here and counts as not left, so a fresh page shows no
  // errors.
  const [leftFields, setLeftFields] = useState<Readonly<Record<string, boolean>>>({});
  // Builds on the latest state because moving from one field to the next marks two at once: blur
  // sets userId to true, focus sets password to false, and neither may overwrite the other.
  const mark = (name: string, isLeft: boolean) => setLeftFields((fields) => ({ ...fields, [name]: isLeft }));

  // Of several errors only the first is shown. The error stays in the form while the field has the
  // focus, and is merely held back here.
  return (name: string) => ({
    error: leftFields[name] ? errors[name]?.[0] : undefined,
    onFocus: (event: FocusEvent<HTMLInputElement>) => {
      // Coming back to a wrong field hides its message until it is left again.
      mark(name, false);
      scrollFieldIntoView(event.currentTarget);
    },
    onBlur: () => {
      mark(name, true);
      // No field is named, so errors may arise for fields the client hasn't reached. Leaving the
      // user name, for example, can find the password missing, but that stays hidden until the
      // password has been left too.
      void form.validateFields();
    },
  });
}
