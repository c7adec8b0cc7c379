import { useTranslation } from 'react-i18next';
import { DatePattern, DateUtils } from '@/services/formatting/DateUtils';
import type { SessionSummary } from '../api';
import { formatDuration } from './formatDuration';
import styles from './LogoutTime.module.css';

/** When the session began and ended. */
export function LogoutTime({ timeSummary = {} }: { timeSummary?: SessionSummary }) {
  const { t, i18n } = useTranslation(undefined, { keyPrefix: 'pages.logout' });
  const dates = DateUtils.getInstance();
  dates.setLocale(i18n.language);

  const rows = {
    'login-time': dates.formatDate(timeSummary.loginDate, DatePattern.dddDMMMYYYYhmma),
    'logout-time': dates.formatDate(timeSummary.logoutDate, DatePattern.dddDMMMYYYYhmma),
    duration: formatDuration(Number(timeSummary.duration), (unit) => t(`time-info.${unit}`)),
  };
  return (
    <div className={styles.timeContent}>
      <p className={styles.subtitle}>{t('subtitle.common')}</p>
      <dl>
        {Object.entries(rows).map(([name, value]) => (
          <div key={name} className={styles.timeInfo}>
            <dt className={styles.timeInfoLabel}>{t(`time-info.${name}`)}</dt>
            <dd>{value || '-'}</dd>
          </div>
        ))}
      </dl>
    </div>
  );
}
