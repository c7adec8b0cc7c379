import { useTranslation } from 'react-i18next';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { useCaughtBack } from '@/services/navigation/useCaughtBack';
import { ChangeUsernamePasswordSuccess, finishChange } from './ChangeUsernamePasswordSuccess';
import { createHeader, leaveChange } from './createHeader';
import { PasswordFormContent } from './PasswordFormContent';
import type { CredentialType } from './records';
import { UsernameFormContent } from './UsernameFormContent';
import { useChangeUsernamePasswordForm } from './useChangeUsernamePasswordForm';
import { useCredentialChange } from './useCredentialChange';

/** The page on which the client changes a password or user name, until the change has succeeded. */
export function ChangeUsernamePassword({ type }: { type: CredentialType }) {
  const { t } = useTranslation(undefined, { keyPrefix: `shared-modules.change-${type}` });
  const { passwordForm, usernameForm } = useChangeUsernamePasswordForm();
  const { submit, isSubmitting, isChanged } = useCredentialChange(type, { passwordForm, usernameForm });
  const { isValid } = (type === 'password' ? passwordForm : usernameForm).formState;

  useCaughtBack(true, () => {
    if (!isSubmitting) (isChanged ? finishChange : leaveChange)();
  });

  if (isChanged) return <ChangeUsernamePasswordSuccess type={type} />;
  return (
    <FormLayout
      header={createHeader(t('form.title'), isSubmitting)}
      content={{ hideCornerBubble: true, contentGap: 32 }}
      footer={{
        variant: 'clean',
        enableBottomSafeArea: true,
        ctas: [{ label: t('action.Continue'), isDisabled: !isValid, onClick: submit }],
      }}
    >
      {type === 'password' ? (
        <PasswordFormContent form={passwordForm} />
      ) : (
        <UsernameFormContent form={usernameForm} />
      )}
    </FormLayout>
  );
}
