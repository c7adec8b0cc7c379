import { useTranslation } from 'react-i18next';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { SvgDepositInsurance } from '../artwork/SvgDepositInsurance';
import { useLoginSettings } from '../useLoginSettings';
import styles from './IPv6Insurance.module.css';

/** The two marks that a bank's log-in page must show in mainland China. */
export function IPv6Insurance() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  if (!useLoginSettings().isOn('enableIPV6AndInsurance')) return null;
  return (
    <div className={styles.webIcon}>
      <p>{t('login.ipv6-and-insurance.title')}</p>
      <OutsideLink address={t('login.ipv6-and-insurance.url')} aria-label={t('labels.deposit-insurance')}>
        <SvgDepositInsurance />
      </OutsideLink>
    </div>
  );
}
