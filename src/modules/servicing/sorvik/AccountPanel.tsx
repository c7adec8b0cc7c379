import { useTranslation } from 'react-i18next';
import { CollapsiblePanel } from '@/design-system/collapsible/CollapsiblePanel';
import { HeroCurrentAccount } from '@/icons/HeroCurrentAccount';
import { HeroDeposit } from '@/icons/HeroDeposit';
import panel from '../common/roundCaret.module.css';
import styles from './AccountPanel.module.css';
import type { LinkedAccount } from './sorvikRecords';

/** Some currencies have three decimals. */
const BALANCE = new Intl.NumberFormat('en', { minimumFractionDigits: 2, maximumFractionDigits: 3 });

/** The accounts of one market, with their balances. */
export function AccountPanel({ accounts = [] }: { accounts?: readonly LinkedAccount[] }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.sorvik' });
  const cards = accounts.map(
    ({ accountDescription, accountNumber, currencyCode, availableBalance }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: masked numbers may be alike, and the list never changes
      <li key={place} className={styles.accountCard}>
        <HeroCurrentAccount className={styles.accountCardIcon} width={24} height={24} aria-hidden />
        <div>
          <p className={styles.accountCardTitle}>
            {accountDescription} <span className={styles.accountNumber}>{accountNumber}</span>
          </p>
          <p className={styles.accountCardLabel}>{t('currentBalance')}</p>
          <p className={styles.accountCardBalance}>
            <span className={styles.currencyCode}>{currencyCode}</span>{' '}
            {typeof availableBalance === 'number' ? BALANCE.format(availableBalance) : '-'}
          </p>
        </div>
      </li>
    ),
  );
  return (
    <div className={`${styles.container} ${panel.roundCaret}`}>
      <CollapsiblePanel
        defaultInExpand
        title={t('accounts')}
        leftIcon={<HeroDeposit width={23} height={23} aria-hidden />}
        className={styles.body}
        expandElement={<ul className={styles.accountsList}>{cards}</ul>}
      />
    </div>
  );
}
