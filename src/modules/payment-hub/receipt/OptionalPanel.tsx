/*
 * Lists the further facts of a payment as titles with contents. Which facts there are, and in what
 * order, is settled by getOptionalItems; this code supplies the translations and draws the result.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeHtml } from '@/design-system/text/SafeHtml';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { getOptionalItems, type OptionalFact } from './getOptionalItems';
import styles from './OptionalPanel.module.css';

export const OptionalPanel = memo(function OptionalPanel({
  transaction,
}: {
  transaction: PaymentHistoryItem;
}) {
  const { t } = useTranslation();
  const facts = getOptionalItems(transaction, (key) =>
    t(`pages.landing.tab.transactionDetail.optionalPanel.${key}`),
  );
  // Without facts the divider goes too, so no line is left hanging under the accounts.
  if (facts.length === 0) return null;
  return (
    <div className={styles.optionalPanel}>
      <div className={styles.divider} />
      <dl className={styles.optionalDetails}>
        {facts.map((fact, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the back end's titles may repeat
          <OptionalItem key={index} {...fact} />
        ))}
      </dl>
    </div>
  );
});

/**
 * The title is drawn as plain text, but the content as HTML through SafeHtml. It has to be a dd,
 * so that it pairs with the dt before it.
 */
function OptionalItem({ title, content }: OptionalFact) {
  return (
    <div className={styles.optionalItem}>
      <dt className={styles.optionalTitle}>{title}</dt>
      <SafeHtml tag="dd" className={styles.optionalContent} html={content} />
    </div>
  );
}
