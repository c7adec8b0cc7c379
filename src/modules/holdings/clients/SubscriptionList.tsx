import { useTranslation } from 'react-i18next';
import styles from './ClientRow.module.css';
import { Marked } from './cellLines';
import type { ClientSubscriptions } from './subscriptions';

export function SubscriptionList({ subscriptions }: { subscriptions: ClientSubscriptions }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.subscriptions' });
  const flags = Object.entries(subscriptions).flatMap(([flag, isOn]) => (isOn ? [flag] : []));
  if (flags.length === 0) return <p className={styles.detailLabel}>{t('noSubscriptions')}</p>;
  return (
    <ul>
      {flags.map((flag) => (
        <li key={flag}>
          <Marked mark="good">{t(flag)}</Marked>
        </li>
      ))}
    </ul>
  );
}
