import { memo } from 'react';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { ChangeCredential } from '@/modules/shared/change-credential/ChangeCredential';
import { retailLoginSettings } from '@/services/settings';
import ownBackground from '../artwork/desktop-background.svg';
import { useHandleOnlineBankingLogin } from '../attempt/useHandleOnlineBankingLogin';
import { useDesktopFormInstance } from '../form/useFormInstance';
import { useLoginAttempt } from '../log-in/useLoginAttempt';
import { PageLoading } from '../parts/PageLoading';
import { AppSocialBar } from './AppSocialBar';
import { DesktopFooter, DesktopHeader } from './DesktopBars';
import { DesktopCarousel } from './DesktopCarousel';
import styles from './DesktopLogin.module.css';
import { LoginBox } from './LoginBox';

/** The log-in of a wide browser window. */
export const DesktopLogin = memo(function DesktopLogin() {
  const { form: loginForm } = useDesktopFormInstance();
  const { handleOnlineBankingLogin } = useHandleOnlineBankingLogin({ loginForm });
  const { loading, attempt } = useLoginAttempt({ onEnd: loginForm.resetForm });

  return (
    <PageLayout enableBottomSafeArea={false}>
      <PageLoading loading={loading} />
      <div className={styles.pageWrapper}>
        <DesktopHeader />
        <main className={styles.contentWrapper}>
          <img
            className={styles.backgroundWrapper}
            src={retailLoginSettings.desktopPictures.background || ownBackground}
            alt=""
          />
          <div className={styles.mainContent}>
            <div className={styles.carouselSection}>
              <DesktopCarousel />
            </div>
            <LoginBox loginForm={loginForm} doLogin={() => attempt(handleOnlineBankingLogin)} />
          </div>
          <AppSocialBar />
        </main>
        <DesktopFooter />
      </div>
      <ChangeCredential />
    </PageLayout>
  );
});
