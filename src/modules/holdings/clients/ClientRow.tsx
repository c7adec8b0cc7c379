import { useTranslation } from 'react-i18next';
import styles from './ClientRow.module.css';
import { Marked, PartyLine } from './cellLines';
import type { RegisteredClient } from './clientRecords';
import { SubscriptionList } from './SubscriptionList';

const STATUS_MARKS = { Registered: 'good', Locked: 'fault', Unregistered: undefined } as const;

export function ClientRow({ client }: { client: RegisteredClient }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement' });
  const { registrationStatus } = client;
  return (
    <tr className={styles.registeredRow}>
      <td>
        {(['partyName', 'partyId', 'username', 'email', 'phone'] as const).map((name) => (
          <PartyLine key={name} name={name} value={client[name]} />
        ))}
      </td>
      <td>
        {client.cifs.map(({ cifNumber, registered }) => (
          <p key={cifNumber}>
            <Marked
              mark={registered ? 'good' : 'warning'}
              meaning={t(`registrationStatus.${registered ? 'registered' : 'unregistered'}`)}
            >
              {cifNumber}
            </Marked>
          </p>
        ))}
      </td>
      <td>
        {(['lastLogin', 'lastFailedLogin'] as const).map((name) => (
          <p key={name} className={styles.timeRow}>
            <span className={styles.detailLabel}>{t(`timeStamp.${name}`)} </span>
            {client[name]}
          </p>
        ))}
      </td>
      <td>
        <SubscriptionList subscriptions={client.subscriptions} />
      </td>
      <td className={styles.status}>
        <Marked mark={STATUS_MARKS[registrationStatus]}>
          {t(`registrationStatus.${registrationStatus.toLowerCase()}`)}
        </Marked>
      </td>
    </tr>
  );
}
