/*
 * Offers a question-mark button that opens a dialog with a numbered list of texts. The numbers are
 * part of the translated items and are split off here, so that number and text can be laid out
 * separately.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { Question } from '@/icons/Question';
import { centredDialog } from '../common/dialogPlacement';
import styles from './ManageAlerts.module.css';

/** Says which transactions are told of on which channel. */
export function TransactionsInfo() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.manageAlerts.types.transactions.infoDrawer' });
  const [isOpen, setOpen] = useState(false);
  // `returnObjects` makes the translation yield the list itself; the cast is not checked at run
  // time.
  const items = t('items', { returnObjects: true }) as string[];
  const close = () => setOpen(false);

  const list = (
    <ul className={styles.dialogList}>
      {items.map((item) => {
        // Splits at the first full stop that a space follows: "1. Transfers. Payments" gives "1."
        // and "Transfers. Payments". An item without such a place matches nothing, so the number
        // stays empty and the whole item becomes the text.
        const [, number, text = item] = /^(.*?\.) (.*)$/s.exec(item) ?? [];
        return (
          <li key={item}>
            <span>{number}</span>
            <span>{text}</span>
          </li>
        );
      })}
    </ul>
  );

  return (
    <>
      <button type="button" className={styles.infoLink} aria-label={t('open')} onClick={() => setOpen(true)}>
        <Question width={24} height={24} aria-hidden />
      </button>
      <Dialog
        {...centredDialog}
        overlayClassName={styles.transactionDialog}
        isOpen={isOpen}
        isSmallIcon
        icon={<Question width={50} height={50} strokeWidth={0.6} color="#0C3A66" aria-hidden />}
        title={t('title')}
        content={list}
        closeOnClickOverlay
        onClose={close}
        actions={[{ label: t('ok'), type: 'overlayPrimary', onClick: close }]}
      />
    </>
  );
}
