import { useTranslation } from 'react-i18next';
import { Form } from '@/design-system/schema-form/Form';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { CredentialField } from './CredentialField';
import { isChangeForced } from './isChangeForced';
import styles from './PasswordFormContent.module.css';
import { Tips } from './Tips';
import type { PasswordForm } from './useChangeUsernamePasswordForm';

export function PasswordFormContent({ form }: { form: PasswordForm }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.change-password.form' });
  const isForced = isChangeForced();
  return (
    <>
      {isForced && <h2 className={styles.heading}>{t('header-text')}</h2>}
      <Form form={form}>
        <CredentialField form={form} name="oldPass" label={t('form-label.oldPass')}>
          {isForced && <ForgotPassword label={t('form-label.forgot')} />}
        </CredentialField>
        <CredentialField
          form={form}
          name="newPass"
          label={t('form-label.newPass')}
          comparedField="confirmPass"
        />
        <CredentialField form={form} name="confirmPass" label={t('form-label.confirmPass')} />
      </Form>
      <Tips type="password" />
    </>
  );
}

function ForgotPassword({ label }: { label: string }) {
  const { getConfigByKey } = useConfig();
  const { open } = useCommonSsoWebViewSdk();
  const openReset = async () => {
    try {
      await open(getConfigByKey(ModuleName.LOGIN, 'ralForgotPasswordUrl') ?? '');
    } catch (error) {
      console.error('[SDK Error] CommonView SDK Error', describeFailure(error));
    }
  };
  return (
    <button type="button" className={styles.forgot} onClick={openReset}>
      {label}
    </button>
  );
}
