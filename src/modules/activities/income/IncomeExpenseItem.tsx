/*
 * Renders one payment as an article whose wording and layout follow from its category.
 * findCategory supplies the title key and the name of the subtitle field, and getMainAmount the
 * headline figure with its direction. The compact form leaves out IncomeExpenseDetailRows and puts
 * the reference, if there is one, under the amount instead.
 */
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { PaymentRecord } from '../api';
import { AccountLine } from '../common/AccountLine';
import { CifIcon } from '../common/icons';
import { getMainAmount } from './describePayment';
import { IncomeExpenseDetailRows } from './IncomeExpenseDetailRows';
import styles from './income.module.css';
import { findCategory, IncomeCategory } from './incomeCategories';

/** One payment: a card, or for interest on a demand account a compact entry. */
export function IncomeExpenseItem({ transaction }: { transaction: PaymentRecord }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.transactionDetail' });
  const { categoryId, category, reference } = transaction;
  const { titleKey, subtitle: subtitleField } = findCategory(categoryId);
  // The category record holds a field's name, not its text: for ISDD it is 'secName', so the
  // payment's secName is shown. Without a field name, or with an empty field, there is no
  // subtitle.
  const subtitle = subtitleField && transaction[subtitleField];
  // The text has lost its sign, so the hidden word for screen readers and the colour class both
  // depend on isOutflow.
  const { text, isOutflow } = getMainAmount(transaction);
  const isCompact = categoryId === IncomeCategory.DEMAND_ACCOUNT_INTEREST;

  return (
    <article className={isCompact ? styles.entry : joinClasses(styles.card, styles.payment)}>
      <div className={styles.summary}>
        <h4 className={styles.title}>{titleKey ? t(titleKey) : category}</h4>
        {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
        <AccountLine icon={CifIcon}>
          <span className="sr-only">{t(isOutflow ? 'outflow' : 'inflow')} </span>
          <span className={joinClasses(styles.amount, isOutflow ? styles.outflow : styles.inflow)}>
            {text}
          </span>
        </AccountLine>
        {isCompact && reference && <p className={styles.note}>{t('referenceNumber') + reference}</p>}
      </div>
      {!isCompact && <IncomeExpenseDetailRows transaction={transaction} />}
    </article>
  );
}
