/*
 * Draws the fields of the log-in form: the user name or, for a returning client, his masked id as
 * plain text, then a user code where the setting asks for one, the password and the remember-me
 * switch. Lengths and transforms come from the configuration of the current market. In a
 * development build a button in the user name field opens a drawer of test accounts, and `fillIn`
 * writes the chosen one into the surrounding form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { useFormContext } from '@/design-system/schema-form/FormContext';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { AutofillDrawer } from '../development/AutofillDrawer';
import { USERNAME_ATTRIBUTES } from '../form/inputConfigs';
import onDark from '../form/onDark.module.css';
import { useFormConfiguration } from '../form/useFormConfiguration';
import { isDevelopmentBuild, type TestAccount } from '../loginBuild';
import { useRememberedText } from '../remembered-user/useRememberedText';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useWelcomeMessage } from '../remembered-user/useWelcomeMessage';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';
import styles from './LoginFormContent.module.css';
import { RememberMe } from './RememberMe';

/** The fields that the market asks of this client. */
export function LoginFormContent() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const form = useFormContext();
  const { isOn } = useLoginSettings();
  const inputs = useFormConfiguration(useEnvContext().getMarket());
  const returningCustomer = useLoginStore((state) => state.returningCustomer);
  const [isPicking, setIsPicking] = useState(false);

  // The account's `pass` goes into the field named `password`. A returning client has no user name
  // field, so that key is left out and the form's own value stays; spreading `false` adds nothing.
  // An account without a code sets `userCode` to an empty string, which clears an earlier one.
  const fillIn = ({ username, pass, userCode = '' }: TestAccount) => {
    const values = { ...(!returningCustomer && { username }), password: pass, userCode };
    // Validation is asked for with each value, because the log-in button waits for the form to be
    // valid and nobody typed here.
    for (const [name, value] of Object.entries(values)) form.setValue(name, value, { shouldValidate: true });
  };

  // Shared by the fields and the remembered id, so that they stay alike when the welcome message
  // is off.
  const item = joinClasses(
    styles.itemContainer,
    !isOn('enableLoginWelcomeMessage') && styles.formItemSpecial,
  );
  // `as const` keeps `type` the literal 'CircleSolid' instead of a plain string when the object is
  // spread into the user code and password inputs.
  const secret = {
    type: 'CircleSolid',
    visibilityToggle: isOn('enableLoginPasswordVisibility'),
    visibilityToggleAriaLabel: { show: t('labels.show'), hide: t('labels.hide') },
  } as const;
  // Comes to `false` outside a development build, so the field gets no button. The explicit type
  // keeps a click from submitting an enclosing form.
  const autoFill = isDevelopmentBuild() && (
    <button type="button" className={styles.autoFillButton} onClick={() => setIsPicking(true)}>
      {t('login.auto-fill')}
    </button>
  );

  return (
    <div className={onDark.fields}>
      {returningCustomer ? (
        <RememberedUser className={item} />
      ) : (
        <FormItem name="username" label={t('login.username')} className={item}>
          <BasicInput
            {...USERNAME_ATTRIBUTES}
            maxLength={inputs.getUsernameInputConfig().max}
            transform={inputs.transformUsernameInput}
            suffix={autoFill}
          />
        </FormItem>
      )}
      {isOn('enableUserCode') && (
        <FormItem name="userCode" label={t('login.user-code')} className={item}>
          <PasswordInput
            {...secret}
            maxLength={inputs.getUserCodeInputConfig().max}
            transform={inputs.transformUserCodeInput}
          />
        </FormItem>
      )}
      <FormItem name="password" label={t('login.passcode')} className={item}>
        <PasswordInput
          {...secret}
          data-security-keyboard="true"
          maxLength={inputs.getPasswordInputConfig().max}
          transform={inputs.transformPasswordInput}
        />
      </FormItem>
      <RememberMe />
      <AutofillDrawer visible={isPicking} onSelect={fillIn} onClose={() => setIsPicking(false)} />
    </div>
  );
}

/**
 * Takes the place of the user name field with text that cannot be edited: the remembered id is
 * masked on its way to the screen, so 'lin12345' shows as 'li****45'.
 */
function RememberedUser({ className }: { className: string }) {
  const { t } = useTranslation();
  const { getMaskedUserId } = useWelcomeMessage();
  const userId = useRememberedText(useUserInfo().getUserId);
  return (
    <div className={className}>
      <p className={styles.caption}>{t('pages.login.username')}</p>
      <p className={styles.username}>{getMaskedUserId(userId)}</p>
    </div>
  );
}
