/*
 * Draws one titled card of label and value pairs. It leaves the choice of visible fields and their
 * wording to fillFields and only lays out the cells that come back. The cell marked isInitiatedBy
 * gets a label of its own, with a button that opens an explanation in a dialog.
 */
import { useState } from 'react';
import { Dialog } from '@/design-system/dialog/Dialog';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Question } from '@/icons/Question';
import { compactDialog } from '../../common/dialogPlacement';
import styles from './DetailCard.module.css';
import { type DetailCell, fillFields } from './fieldValues';
import type { DetailField, TransactionPayload } from './TransactionPayload';
import { useTransactionTexts } from './useTransactionTexts';

/**
 * The order of the fields is the order on the card. Their keys must differ within one card, as
 * they serve as React keys.
 */
interface DetailCardProps {
  title: string;
  fields: readonly DetailField[];
  payload: TransactionPayload;
}

/** Facts under their labels, two to a row. */
export function DetailCard({ title, fields, payload }: DetailCardProps) {
  // Defined inside the component because the explanation comes from the payload, not from the
  // cell. A cell marked isInitiatedBy ignores its own label and uses the translated one.
  const renderDetailField = ({ key, label, value, fullWidth, isInitiatedBy }: DetailCell) => (
    <div key={key} className={joinClasses(fullWidth && styles.full)}>
      <dt className={styles.field__label}>
        {isInitiatedBy ? <InitiatedByLabel explanation={payload.initiatedByDescription} /> : label}
      </dt>
      <dd className={styles.field__value}>{value}</dd>
    </div>
  );
  return (
    <section className={styles.card} aria-label={title}>
      <p className={styles.title}>{title}</p>
      <dl className={styles.grid}>{fillFields(fields, payload).map(renderDetailField)}</dl>
    </section>
  );
}

/**
 * An absent or empty explanation is replaced by the general tooltip text.
 */
function InitiatedByLabel({ explanation }: { explanation: string | undefined }) {
  const t = useTransactionTexts();
  const [isOpen, setOpen] = useState(false);
  // Shared by the OK button and the dialog's own way of closing.
  const close = () => setOpen(false);
  return (
    <>
      {t('initiatedBy')}
      <button
        type="button"
        className={styles.infoButton}
        aria-label={t('aboutInitiatedBy')}
        onClick={() => setOpen(true)}
      >
        <Question width={14} height={14} aria-hidden />
      </button>
      <Dialog
        {...compactDialog}
        isOpen={isOpen}
        isSmallIcon
        icon={<Question width={45} height={45} aria-hidden />}
        title={t('initiatedBy')}
        content={explanation || t('initiatedByToolTip')}
        actions={[{ label: t('ok'), type: 'overlayPrimary', onClick: close }]}
        enableKeyboardNavigation
        onClose={close}
      />
    </>
  );
}
