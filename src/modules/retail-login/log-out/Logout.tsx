import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate, useSearchParams } from 'react-router';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { Logout as LogoutIcon } from '@/icons/Logout';
import { Velmark } from '@/icons/Velmark';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useMultiFactorFormStore } from '@/modules/shared/multi-factor/useMultiFactorFormStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useNotification } from '../after-password/useNotification';
import type { SessionSummary } from '../api';
import { isAbandoned } from '../log-in/useLoginPost';
import { useLoginSettings } from '../useLoginSettings';
import styles from './Logout.module.css';
import { LogoutTime } from './LogoutTime';
import { useLogout } from './useLogout';

const { close: closePrompt } = useMultiFactorFormStore.getState();

/** Ends the session that the client asked to end, or tells him that it has ended. */
export function Logout() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  const { goto } = useRouterDirection(useNavigate());
  const isAskedFor = (useSearchParams()[0].get('type') ?? 'common') === 'common';
  const showsSummary = useLoginSettings().isOn('enableLogoutSummary') && isAskedFor;
  const { execute, endSession } = useLogout();
  const { hideAll } = useGenericDialog();
  const { startNotificationPolling } = useNotification();
  const [summary, setSummary] = useState<SessionSummary>({});
  const hasStarted = useRef(false);

  const start = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    if (isAskedFor) {
      execute({}).then(
        ({ data }) => setSummary(data ?? {}),
        (error) => isAbandoned(error) || console.error('Get logout error', describeFailure(error)),
      );
    } else {
      endSession();
      hideAll();
    }
    // The right code would still log the client in.
    closePrompt();
    void startNotificationPolling();
  });
  useEffect(() => start(), []);

  const logInAgain = () => {
    endSession();
    goto('/pre-login');
  };

  return (
    <PageLayout enableBottomSafeArea={false}>
      <main className={styles.logoutWrapper}>
        <div className={styles.content}>
          <LogoutIcon width={248} height={141} enableVwConversion={false} aria-hidden />
          <h1 className={styles.title}>{t('title')}</h1>
          {!showsSummary && (
            <p className={styles.subtitle}>{t(isAskedFor ? 'subtitle.common' : 'subtitle.sessionInvalid')}</p>
          )}
        </div>
        <BubbleCornerCard>
          <div className={styles.column}>
            {showsSummary && <LogoutTime timeSummary={summary} />}
            <div className={styles.footerContainer}>
              <CurvedButton
                className={styles.logoutButton}
                leftIcon={<Velmark aria-hidden />}
                onClick={logInAgain}
              >
                {t('login')}
              </CurvedButton>
            </div>
          </div>
        </BubbleCornerCard>
      </main>
    </PageLayout>
  );
}
