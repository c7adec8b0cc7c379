import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate, useSearchParams } from 'react-router';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { Logout } from '@/icons/Logout';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import styles from './DxaLogout.module.css';
import { LogoutActions } from './LogoutActions';
import { LogoutCard } from './LogoutCard';
import { RatingForm } from './RatingForm';
import { useRating } from './useRating';
import { useSessionEnd } from './useSessionEnd';

/** An ordinary log-out. The query names every other reason, such as "sessionInvalid". */
const COMMON = 'common';

/** Where every session ends: it tells the back end, thanks the client and leads on. */
export const DxaLogout = memo(function DxaLogout() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  const [query] = useSearchParams();
  const type = query.get('type') || COMMON;
  const isCommon = type === COMMON;
  const { goto } = useRouterDirection(useNavigate());
  const isWide = useIsDesktopWidth();
  const untilEnded = useSessionEnd(isCommon);
  const rating = useRating({ untilEnded, onSent: () => goto('/') });

  const title = t(isCommon ? 'title' : 'sessionTitle');
  const subtitle = !isCommon && (
    <p className={styles.subtitle}>{t([`subtitle.${type}`, 'subtitle.sessionInvalid'])}</p>
  );
  const form = isCommon && <RatingForm {...rating} />;
  const actions = (
    <LogoutActions
      rating={isCommon ? rating : undefined}
      loginLabel={t(isCommon ? 'login' : 'sessionLogin')}
      onLogin={() => goto('/login')}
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
