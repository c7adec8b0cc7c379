/*
 * Renders the page that a client sees once his session has ended. `isCommon` chooses the content:
 * an ordinary log-out gets the rating form and its send button, any other end a subtitle with the
 * reason. These pieces are built first and then placed by screen width, in a card or as a head
 * above a panel. The rating is held here, above both layouts, so a choice or comment already made
 * survives a change of width.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { Logout } from '@/icons/Logout';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { getLoginPath } from '../platform/useIsRmLoginPath';
import styles from './DxaLogout.module.css';
import { LogoutActions } from './LogoutActions';
import { LogoutCard } from './LogoutCard';
import { RatingForm } from './RatingForm';
import { useRating } from './useRating';
import type { EndedSession } from './useSessionEnd';

interface DxaLogoutProps {
  /** Why the session has ended. */
  type: string;
  /** The client himself wanted to leave. */
  isCommon: boolean;
  /**
   * Passed on to the rating, which awaits it because its request carries the ids of the ended
   * session.
   */
  untilEnded: () => Promise<EndedSession>;
}

/** Thanks the client whose session has ended, and leads on. */
export const DxaLogout = memo(function DxaLogout({ type, isCommon, untilEnded }: DxaLogoutProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  const { goto } = useRouterDirection(useNavigate());
  const isWide = useIsDesktopWidth();
  // Called even when no form is shown, since hooks must run alike on each render; without
  // `isCommon` nothing on the page submits it.
  const rating = useRating({ untilEnded, onSent: () => goto('/') });

  const title = t(isCommon ? 'title' : 'sessionTitle');
  // i18next takes the first key that has a text, so a type without a subtitle of its own gets that
  // of `sessionInvalid`.
  const subtitle = !isCommon && (
    <p className={styles.subtitle}>{t([`subtitle.${type}`, 'subtitle.sessionInvalid'])}</p>
  );
  const form = isCommon && <RatingForm {...rating} />;
  const actions = (
    <LogoutActions
      rating={isCommon ? rating : undefined}
      loginLabel={t(isCommon ? 'login' : 'sessionLogin')}
      onLogin={() => goto(getLoginPath())}
    />
  );

  return (
    <div className="logout-page">
      <PageLayout variant="gradient" enableBottomSafeArea>
        {isWide ? (
          <div className={styles.wide}>
            <LogoutCard title={title}>
              {form}
              {subtitle}
              {actions}
            </LogoutCard>
          </div>
        ) : (
          <div className={styles.narrow}>
            <div className={styles.head}>
              <Logout width={165} height={94} enableVwConversion={false} aria-hidden />
              <h1 className={styles.title}>{title}</h1>
              {subtitle}
            </div>
            <BubbleCornerCard className={styles.panel}>
              {form}
              {actions}
            </BubbleCornerCard>
          </div>
        )}
      </PageLayout>
    </div>
  );
});
