import { useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { Field } from '../common/Field';
import { SecretInput } from '../common/SecretInput';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SuccessResultType } from '../common/SuccessResultType';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import { SERVICING_HOME } from '../paths';
import styles from './ChangePasswordPage.module.css';
import { PasswordRuleList } from './PasswordRuleList';
import { useChangePasswordSubmit } from './useChangePasswordSubmit';
import { usePasswordDialogs } from './usePasswordDialogs';

export function ChangePasswordPage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.changePassword' });
  const { goto } = useRouterDirection(useNavigate());
  const { changePassword } = useChangePasswordSubmit();
  const { showDialog, showFailure } = usePasswordDialogs();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.CHANGE_CREDENTIAL);
  // Each is undefined until the client has touched its field.
  const [oldPassword, setOldPassword] = useState<string>();
  const [newPassword, setNewPassword] = useState<string>();
  const [isTypingNew, setTypingNew] = useState(false);
  const rulesId = useId();
  const meetsRules = getPasswordRuleResults(newPassword ?? '').every(({ isSatisfied }) => isSatisfied);

  const send = () =>
    submit(async (isWanted) => {
      if (!oldPassword || !newPassword) return;
      if (oldPassword === newPassword) return showDialog('samePasswordError');
      try {
        await changePassword(oldPassword, newPassword);
        reportSuccess(isWanted, () => goto('/change-password/success'));
      } catch (error) {
        showFailure(error);
      }
    });

  const secret = {
    className: styles.input,
    maxLength: PASSWORD_LIMITS.max,
    showLabel: t('showPassword'),
    hideLabel: t('hidePassword'),
  };
  return (
    <ServicingFormPage
      title={t('title')}
      onBack={() => goto(SERVICING_HOME)}
      isBusy={isBusy}
      action={{ label: t('submit'), isDisabled: !oldPassword || !meetsRules, onPress: send }}
    >
      <Field label={t('oldPasswordLabel')}>
        {(id) => (
          <SecretInput
            {...secret}
            id={id}
            autoComplete="current-password"
            value={oldPassword ?? ''}
            status={oldPassword === '' ? 'error' : 'none'}
            errMessage={oldPassword === '' ? t('requiredField') : undefined}
            onChange={({ target }) => setOldPassword(target.value)}
            onBlur={({ target }) => setOldPassword(target.value)}
          />
        )}
      </Field>
      <Field label={t('newPasswordLabel')} hint={t('newPasswordHint')}>
        {(id) => (
          <>
            <SecretInput
              {...secret}
              id={id}
              autoComplete="new-password"
              aria-describedby={rulesId}
              value={newPassword ?? ''}
              status={newPassword === '' ? 'error' : 'none'}
              onChange={({ target }) => setNewPassword(target.value)}
              onFocus={() => setTypingNew(true)}
              onBlur={({ target }) => {
                setNewPassword(target.value);
                setTypingNew(false);
              }}
            />
            <PasswordRuleList id={rulesId} password={newPassword ?? ''} isTyping={isTypingNew} />
          </>
        )}
      </Field>
    </ServicingFormPage>
  );
}
