/*
 * Lays out the passcode page: header and back arrow above, the forgotten-passcode button below,
 * and the keypad form between them. The form instance and doLogin come from the page above and
 * pass through unchanged, so the typed digits end up in the form which that page owns.
 */
import { useTranslation } from 'react-i18next';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { Velmark } from '@/icons/Velmark';
import { BackButton } from '../parts/BackButton';
import type { LoginLayerProps } from '../parts/LoginLayerProps';
import { useLeaveLogin } from '../parts/useLeaveLogin';
import styles from './Passcode.module.css';
import { PasscodeHeader } from './PasscodeHeader';
import { PasscodeLoginForm } from './PasscodeLoginForm';

/** The log-in by six digits. */
export function Passcode({ loginForm, doLogin, doResetFields }: LoginLayerProps) {
  const { t } = useTranslation();
  // Resetting the fields is part of leaving, so digits written to the shared form do not outlive
  // the page.
  const leave = useLeaveLogin(doResetFields);
  const forgot = (
    <CurvedButton
      variant="lightSecondary"
      className={styles.forgotPin}
      leftIcon={<Velmark aria-hidden />}
      iconColor="#859CB2"
    >
      {t('pages.login.forgot-passcode')}
    </CurvedButton>
  );
  return (
    <FormLayout
      header={{ customContent: <PasscodeHeader />, leadingIcon: <BackButton />, leadingAction: leave }}
      footer={{ customContent: forgot }}
    >
      <PasscodeLoginForm formInstance={loginForm} doLogin={doLogin} />
    </FormLayout>
  );
}
