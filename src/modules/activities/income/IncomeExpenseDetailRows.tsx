/*
 * Lists the details that getDetails picks for a payment, with translated labels and dates in the
 * wording of the language. The sign of the main amount colours one line only, the interest amount.
 */
import { useTranslation } from 'react-i18next';
import type { PaymentRecord } from '../api';
import { useDateFormat } from '../history/useDateFormat';
import { getDetails, getMainAmount } from './describePayment';
import { ExpandableText } from './ExpandableText';
import styles from './income.module.css';

/** The lines that a payment's category shows of it. */
export function IncomeExpenseDetailRows({ transaction }: { transaction: PaymentRecord }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.transactionDetail' });
  const { formatDate } = useDateFormat();
  const { isOutflow } = getMainAmount(transaction);
  // Keying ExpandableText by its text mounts it anew when the text changes, so it starts closed
  // and is measured again.
  return (
    <dl className={styles.details}>
      {getDetails(transaction, (date) => formatDate(date, 'DDMMMYYYY')).map(({ key, value }) => (
        <div key={key}>
          <dt>{t(key)}</dt>
          <dd className={key === 'interestAmount' && isOutflow ? styles.outflow : undefined}>
            {key === 'paymentDetails' ? <ExpandableText key={value} text={value} /> : value}
          </dd>
        </div>
      ))}
    </dl>
  );
}
