import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { safeLocalStorage } from '@/services/browserStorage';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { PageLayoutWithBg } from '../common/PageLayoutWithBg';
import { SplashScreenLoader } from '../common/SplashScreenLoader';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useFormByAddress, useOpenedLoginPage } from '../log-in/useOpenedLoginPage';
import { DxaLanguageSelect } from './DxaLanguageSelect';
import styles from './DxaPreLogin.module.css';
import { HelpAndAbout } from './HelpAndAbout';
import { ImportantNotice } from './ImportantNotice';
import { News } from './News';
import { PreLoginChecks } from './PreLoginChecks';
import { PreLoginFooterAction } from './PreLoginFooterAction';
import { PreLoginFrame } from './PreLoginFrame';
import { PrivacyNoticeDialog } from './PrivacyNoticeDialog';
import { useLoginButton } from './useLoginButton';
import { WealthInsights } from './WealthInsights';

/** The first page: what the bank has to say, and the ways in. */
export function DxaPreLogin() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const isDesktop = useIsDesktop();
  const { goto } = useRouterDirection(useNavigate());
  const { isConfigEnabled } = useConfig();
  const { handleRegisterRedirect } = useDxaRedirect();
  const [isPrivacyNoticeOpen, setPrivacyNoticeOpen] = useState(false);
  useOpenedLoginPage();
  useFormByAddress();

  const { logIn, isLoading } = useLoginButton(() => {
    const isNoticeDue =
      isConfigEnabled(ModuleName.LOGIN, 'enablePrivacyNotice') &&
      safeLocalStorage.getItem(LOGIN_STORAGE_KEY.PRIVACY_NOTICE) !== 'Y';
    if (isNoticeDue) setPrivacyNoticeOpen(true);
    else goto('/login');
  });

  const closePrivacyNotice = () => {
    safeLocalStorage.setItem(LOGIN_STORAGE_KEY.PRIVACY_NOTICE, 'Y');
    setPrivacyNoticeOpen(false);
  };

  const welcome = (
    <>
      <h1 className={styles.footer__welcome}>{t('welcome')}</h1>
      <PreLoginFooterAction onLoginNavigation={logIn} onRegisterNavigation={handleRegisterRedirect} />
    </>
  );

  return (
    <>
      {isLoading && <SplashScreenLoader />}
      <div className="pre-login-page" inert={isLoading}>
        {isDesktop ? (
          <PreLoginFrame>
            <div className={styles.webCard}>{welcome}</div>
          </PreLoginFrame>
        ) : (
          <PageLayoutWithBg isWebLayout={false}>
            <div className={styles.preLoginWrapper}>
              <header className={styles['pre-login-header']}>
                <HelpAndAbout />
                <DxaLanguageSelect />
              </header>
              <DxaBrandLogo
                className={styles['pre-login-logo']}
                color="white"
                role="img"
                aria-label="Kestrova Private Bank"
              />
              <div className={styles.news}>
                <News>
                  <ImportantNotice />
                </News>
                <News>
                  <WealthInsights />
                </News>
              </div>
              <BubbleCornerCard variant="dark" className={styles.footer__container}>
                {welcome}
              </BubbleCornerCard>
            </div>
            <PreLoginChecks />
          </PageLayoutWithBg>
        )}
      </div>
      <PrivacyNoticeDialog isOpen={isPrivacyNoticeOpen} onAnswer={closePrivacyNotice} />
    </>
  );
}
