import { useTranslation } from 'react-i18next';
import { CredentialsForm } from '../form/CredentialsForm';
import { LoginType } from '../log-in/records';
import type { LoginFormProps } from '../parts/LoginLayerProps';
import { useOptionalAction } from '../register-reset/useOptionalAction';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';
import { IPv6Insurance } from './IPv6Insurance';
import styles from './LoginForm.module.css';
import { LoginFormContent } from './LoginFormContent';

export function LoginForm({ formInstance, doLogin }: LoginFormProps) {
  const { t } = useTranslation();
  const { handleForgotPass } = useOptionalAction();
  const isOrdinary = useLoginStore((state) => state.loginPageType === LoginPageType.NORMAL);
  return (
    <div className={styles.container}>
      <CredentialsForm
        form={formInstance}
        className={styles.formContainer}
        onEnter={() => doLogin(LoginType.USERNAME)}
      >
        <LoginFormContent />
      </CredentialsForm>
      {isOrdinary && (
        <button type="button" className={styles.optionalAction} onClick={handleForgotPass}>
          {t('pages.login.forgot')}
        </button>
      )}
      <IPv6Insurance />
    </div>
  );
}
