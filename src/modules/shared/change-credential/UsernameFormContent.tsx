import { useTranslation } from 'react-i18next';
import { Form } from '@/design-system/schema-form/Form';
import { CredentialField } from './CredentialField';
import { Tips } from './Tips';
import type { UsernameForm } from './useChangeUsernamePasswordForm';

export function UsernameFormContent({ form }: { form: UsernameForm }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.change-username.form.form-label' });
  return (
    <>
      <Form form={form}>
        <CredentialField form={form} name="oldUsrName" label={t('oldUsrName')} comparedField="newUsrName" />
        <CredentialField
          form={form}
          name="newUsrName"
          label={t('newUsrName')}
          comparedField="confirmUsrName"
        />
        <CredentialField form={form} name="confirmUsrName" label={t('confirmUsrName')} />
        <CredentialField form={form} name="password" label={t('pass')} />
      </Form>
      <Tips type="username" />
    </>
  );
}
