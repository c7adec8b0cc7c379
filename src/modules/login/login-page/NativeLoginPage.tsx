import { lazy, Suspense, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { Question } from '@/icons/Question';
import { XSolid } from '@/icons/XSolid';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { DxaBiometricEntry } from '../biometrics/DxaBiometricEntry';
import { DxaLoginPageType, useDxaLoginStore } from '../stores/useDxaLoginStore';
import styles from './DxaLogin.module.css';
import type { LoginPageProps } from './LoginPageProps';
import { PageLayoutWithBg } from './PageLayoutWithBg';
import { useIsRemembered } from './useIsRemembered';

const UsefulLinkDrawer = lazy(async () => ({
  default: (await import('@/modules/shared/help/UsefulLinkDrawer')).UsefulLinkDrawer,
}));

interface NativeLoginPageProps extends LoginPageProps {
  onClose: () => void;
}

/** The log-in page of the phone app. */
export function NativeLoginPage({ header, form, footer, isLoading, onClose }: NativeLoginPageProps) {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { loginPageType, setLoginPageType } = useDxaLoginStore();
  const isRemembered = useIsRemembered();
  const [help, setHelp] = useState<'open' | 'closed'>();

  const close = () => {
    onClose();
    if (loginPageType === DxaLoginPageType.BIOMETRIC) setLoginPageType(DxaLoginPageType.NORMAL);
    else goto('/pre-login', { state: { transitionDirection: TransitionDirection.Pop } });
  };

  return (
    <div className="login-page" inert={isLoading}>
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
              onClick={() => setHelp('open')}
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
            {form}
            <div className={styles.bubbleCard__footer}>{footer}</div>
          </BubbleCornerCard>
        </div>
      </PageLayoutWithBg>
      <DxaBiometricEntry />
      {help && (
        <Suspense>
          <UsefulLinkDrawer visible={help === 'open'} onClose={() => setHelp('closed')} />
        </Suspense>
      )}
    </div>
  );
}
