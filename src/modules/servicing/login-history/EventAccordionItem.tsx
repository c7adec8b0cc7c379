/*
 * Shows one login session as a collapsible list item, with its start time and details in the
 * heading and a list of labelled values inside.
 */
import { useTranslation } from 'react-i18next';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import panel from '../common/roundCaret.module.css';
import styles from './EventAccordionItem.module.css';
import type { LoginHistoryEvent } from './historyFilters';

/**
 * Each pair is a translation key and the event field shown beside it; they differ for location,
 * which appears under ipAddress. The const assertion keeps the literal types that the lookup
 * event[field] needs. An empty or missing value shows as a dash.
 */
const ROWS = [
  ['device', 'device'],
  ['ipAddress', 'location'],
  ['events', 'eventDetails'],
  ['sessionDuration', 'sessionDuration'],
] as const;

/** One session of the history. */
export function EventAccordionItem({ event }: { event: LoginHistoryEvent }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.loginSecurityReview.event' });
  return (
    <li className={`${styles.container} ${panel.roundCaret}`}>
      <CollapsiblePanel
        title={event.startTime}
        data-analytics-disabled="true"
        titleClassName={styles.dateTime}
        subTitle={event.eventDetails}
        expandElement={
          <dl className={styles.body}>
            {ROWS.map(([label, field]) => (
              <div key={label} className={styles.row}>
                <dt className={styles.label}>{t(label)}</dt>
                <dd className={styles.value}>{event[field] || '-'}</dd>
              </div>
            ))}
          </dl>
        }
      />
    </li>
  );
}
