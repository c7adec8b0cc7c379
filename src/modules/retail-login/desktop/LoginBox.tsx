import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { FormItem } from '@/design-system/schema-form/FormItem';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { CredentialsForm, useIsValid } from '../form/CredentialsForm';
import { USERNAME_ATTRIBUTES } from '../form/inputConfigs';
import onDark from '../form/onDark.module.css';
import type { LoginFormInstance } from '../form/useFormInstance';
import { useOptionalAction } from '../register-reset/useOptionalAction';
import styles from './LoginBox.module.css';

interface LoginBoxProps {
  loginForm: LoginFormInstance;
  doLogin: () => void;
}

export const LoginBox = memo(function LoginBox({ loginForm, doLogin }: LoginBoxProps) {
  const { t } = useTranslation();
  return (
    <div className={styles.loginBox}>
      <h1 className={styles.title}>{t('pages.login.desktop.title')}</h1>
      <DesktopLoginForm loginForm={loginForm} doLogin={doLogin} />
    </div>
  );
});

function DesktopLoginForm({ loginForm, doLogin }: LoginBoxProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login' });
  const { handleRegister, handleForgotPass } = useOptionalAction();
  const isValid = useIsValid(loginForm);
  return (
    <>
      <CredentialsForm form={loginForm} className={onDark.fields} onEnter={doLogin}>
        <FormItem name="username" label={t('username')} className={styles.formItem}>
          <BasicInput {...USERNAME_ATTRIBUTES} />
        </FormItem>
        <FormItem name="password" label={t('passcode')} className={styles.formItem}>
          <PasswordInput type="CircleSolid" visibilityToggle={false} />
        </FormItem>
        <button type="button" className={styles.forgotLink} onClick={handleForgotPass}>
          {t('forgot')}
        </button>
        <button type="button" className={styles.loginButton} disabled={!isValid} onClick={doLogin}>
          {t('login')}
        </button>
      </CredentialsForm>
      <button type="button" className={styles.registerLink} onClick={handleRegister}>
        {t('desktop.registerLink')}
      </button>
    </>
  );
}
