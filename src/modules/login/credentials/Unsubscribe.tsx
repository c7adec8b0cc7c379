/*
 * Shows how a request to unsubscribe is going, and offers no controls of its own. The work lies in
 * useUnsubscription, which runs as soon as the page is rendered and reports "loading", "success"
 * or "error". That state alone decides which picture and heading appear. The leading button and
 * the standard logo of the form layout are switched off in favour of a white brand logo.
 */
import { useTranslation } from 'react-i18next';
import { dotLoadingAnimation } from '@/assets/animations/dotLoading';
import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { UnsubscribeSuccessIcon } from '@/assets/login/UnsubscribeSuccessIcon';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import styles from './Unsubscribe.module.css';
import { useUnsubscription } from './useUnsubscription';

/** Where the link leads by which a client stops the e-mails with market insights. */
export function Unsubscribe() {
  const { t } = useTranslation();
  const state = useUnsubscription();

  // The element with role "status" stays mounted while its content changes, which lets screen
  // readers announce the outcome. The result pictures are hidden from them, so each outcome needs
  // its heading.
  return (
    <PageLayout variant="gradient">
      <FormLayout
        className={styles.form}
        header={{
          enableLeadingButton: false,
          showLogo: false,
          customContent: (
            <DxaBrandLogo
              className={styles.logo}
              color="white"
              role="img"
              aria-label="Kestrova Private Bank"
            />
          ),
        }}
      >
        <div className={styles.status} role="status">
          {state === 'loading' && (
            <AnimationPlayer className={styles.loading} animationData={dotLoadingAnimation} />
          )}
          {state === 'success' && (
            <>
              <UnsubscribeSuccessIcon aria-hidden />
              <h1 className={styles.title}>{t('pages.unsubscribe.successPopupMessage')}</h1>
            </>
          )}
          {state === 'error' && (
            <>
              <DxaErrorIllustration aria-hidden />
              <h1 className={styles.title}>{t('error.common.GENERAL_EXCEPTION_TITLE')}</h1>
            </>
          )}
        </div>
      </FormLayout>
    </PageLayout>
  );
}
