import { useTranslation } from 'react-i18next';
import styles from './ClientRow.module.css';
import { Marked, PartyLine } from './cellLines';
import type { UnregisteredClient } from './clientRecords';

const ADVICE = {
  cifInactive: 'checkCifStatus',
  invalidContactFormat: 'checkContactFormat',
  unregistered: 'requestClientRegister',
} as const;

interface UnregisteredClientRowProps {
  client: UnregisteredClient;
  onSendRegistration: (client: UnregisteredClient) => void;
}

export function UnregisteredClientRow({ client, onSendRegistration }: UnregisteredClientRowProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement' });
  const { partyName, email, phone, accountStatus } = client;
  const canRegister = accountStatus === 'unregistered';
  const send = t('unregisteredActions.sendRegistration');
  return (
    <tr className={styles.unregisteredRow}>
      <td>
        <PartyLine name="partyName" value={partyName} />
        <PartyLine name="partyId" value={client.partyId} />
        <PartyLine name="email" value={email} isFaulty={!email || client.emailValidity === false} />
        <PartyLine name="phone" value={phone} isFaulty={!phone || client.mobileValidity === false} />
      </td>
      <td>
        {client.cifs.map(({ cifNumber, cifEligibility }) => (
          <p key={cifNumber}>
            <Marked
              mark={cifEligibility === false ? 'fault' : undefined}
              meaning={t('unregisteredStatus.cifInactive')}
            >
              {cifNumber}
            </Marked>
          </p>
        ))}
      </td>
      <td className={styles.status}>
        <Marked mark={canRegister ? 'warning' : 'fault'}>{t(`unregisteredStatus.${accountStatus}`)}</Marked>
      </td>
      <td>
        <p className={styles.detailLabel}>{t(`unregisteredActions.${ADVICE[accountStatus]}`)}</p>
        {canRegister && (
          <button
            type="button"
            className={styles.sendRegistrationBtn}
            aria-label={`${send}: ${partyName}`}
            onClick={() => onSendRegistration(client)}
          >
            {send}
          </button>
        )}
      </td>
    </tr>
  );
}
