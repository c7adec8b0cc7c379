/*
 * Shows the outcome of a journey as a whole page, with the success tick above a drawer that fills
 * the lower half. Title and subtitle come from one hook, which is given the biometric type. The
 * page holds no state and takes no props, so it can be opened as a plain route.
 */
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/design-system/button/PillButton';
import { Drawer } from '@/design-system/drawer/Drawer';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { useDxaRedirect } from '../common/useDxaRedirect';
import styles from './ProcessResultPage.module.css';
import { SuccessTick } from './SuccessTick';
import { useDxaProcessResultText } from './useDxaProcessResultText';

/** The end of a journey: what the client has achieved, and the way back to the log-in. */
export function ProcessResultPage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.process-result' });
  const { biometricType } = useDxaBiometricType();
  const { getTitle, getSubTitle } = useDxaProcessResultText(biometricType);
  const { handleMfaReLoginRedirect } = useDxaRedirect();

  // The drawer is open for as long as the page is mounted. Closing it must therefore lead
  // somewhere, and onClose runs the same redirect as the button; otherwise the client could be
  // left with a page that offers nothing.
  return (
    <PageLayout variant="gradient">
      <div className={styles.success}>
        <SuccessTick />
      </div>
      <Drawer
        show
        onClose={handleMfaReLoginRedirect}
        height="50%"
        overlayClassName={styles.overlay}
        drawerClassName={styles.drawer}
        title={getTitle()}
        customHeader={<h1 className={styles.title}>{getTitle()}</h1>}
        customContent={<p className={styles.subTitle}>{getSubTitle()}</p>}
        customFooter={
          <div className={styles.footer}>
            <PillButton variant="lightPrimary" type="button" isFullWidth onClick={handleMfaReLoginRedirect}>
              {t('loginButton')}
            </PillButton>
          </div>
        }
      />
    </PageLayout>
  );
}
