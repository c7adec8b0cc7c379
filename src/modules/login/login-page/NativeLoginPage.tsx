/*
 * Arranges the phone's log-in page around the header, fields and actions it is given. It adds what
 * only the app has: the close button, the biometric button, the offer of biometrics, and the help
 * for a remembered client. The form and the attempt belong to the caller; this page resets the one
 * on closing and becomes inert while the other is loading. Its own state concerns nothing but the
 * help drawer.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { Question } from '@/icons/Question';
import { XSolid } from '@/icons/XSolid';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { DxaLoginPageType, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { DxaBiometricEntry } from '../biometrics/DxaBiometricEntry';
import { PageLayoutWithBg } from '../common/PageLayoutWithBg';
import { BiometricLoginButton } from './BiometricLoginButton';
import styles from './DxaLogin.module.css';
import { LoginActions } from './LoginActions';
import type { LoginPageProps } from './LoginPageProps';
import { useBiometricButton } from './useBiometricButton';
import { useIsRemembered } from './useIsRemembered';

/**
 * Fetched when help is first asked for. openHelp waits for the code before it sets the state, so
 * the drawer is never drawn without it; a failed fetch shows the error for poor internet and
 * leaves the page as it was.
 */
const UsefulLinkDrawer = lazyPage(
  async () => (await import('@/modules/shared/help/UsefulLinkDrawer')).UsefulLinkDrawer,
);

/** The log-in page of the phone app. */
export function NativeLoginPage({ header, fields, actions, form, attempt, biometricType }: LoginPageProps) {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { loginPageType, setLoginPageType } = useDxaLoginStore();
  const isRemembered = useIsRemembered();
  const { handleBiometricLogin } = useBiometricButton(form, attempt, biometricType);
  const { showPoorInternetError } = usePoorInternetError();
  // Undefined until the help has been opened once, and so long no drawer is mounted. Afterwards
  // "closed" keeps it mounted and only makes it invisible.
  const [help, setHelp] = useState<'open' | 'closed'>();

  /** What the client has typed stays when the help cannot be fetched. */
  const openHelp = () =>
    UsefulLinkDrawer.fetch().then(
      () => setHelp('open'),
      () => showPoorInternetError(),
    );

  // Closing goes back one step. From the biometric kind of page that is the normal one, at the
  // same address; from there it is /pre-login, with the transition of a step back. What was typed
  // is dropped in both cases.
  const close = () => {
    form.resetFields();
    if (loginPageType === DxaLoginPageType.BIOMETRIC) setLoginPageType(DxaLoginPageType.NORMAL);
    else goto('/pre-login', { state: { transitionDirection: TransitionDirection.Pop } });
  };

  // Inert covers the biometric offer and the drawer too, as they lie inside this element. The
  // loader is drawn by the caller outside it.
  return (
    <div className="login-page" inert={attempt.isLoading}>
      <PageLayoutWithBg isWebLayout={false}>
        <div className={styles.loginWrapper}>
          <button
            type="button"
            id="fixedCloseIcon"
            className={styles.fixedCloseIcon}
            aria-label={t('pages.login.back')}
            onClick={close}
          >
            <XSolid width={32} height={32} aria-hidden />
          </button>
          {isRemembered && (
            <button
              type="button"
              className={styles['help-button']}
              aria-label={t('pages.pre-login.help-and-about.title')}
              onClick={openHelp}
            >
              <Question width={24} height={24} aria-hidden />
            </button>
          )}
          <div className={styles.header__container}>
            <DxaBrandLogo
              className={styles.header__logo}
              color="white"
              role="img"
              aria-label="Kestrova Private Bank"
            />
            {header}
          </div>
          <BubbleCornerCard variant="dark" className={styles.bubbleCard}>
            {fields}
            <div className={styles.bubbleCard__footer}>
              <LoginActions
                {...actions}
                biometricButton={<BiometricLoginButton type={biometricType} onClick={handleBiometricLogin} />}
              />
            </div>
          </BubbleCornerCard>
        </div>
      </PageLayoutWithBg>
      <DxaBiometricEntry />
      {help && <UsefulLinkDrawer visible={help === 'open'} onClose={() => setHelp('closed')} />}
    </div>
  );
}
