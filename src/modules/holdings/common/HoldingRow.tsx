import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import type { Amount } from '../api';
import { getAmountSizeClass } from '../model/formatAmount';
import styles from './HoldingRow.module.css';
import { type RowProduct, toRowName } from './useReturnToRow';

interface HoldingRowProps {
  /** What it opens; the focus comes back to the row when that page closes. */
  product: RowProduct;
  /** Of a bar at the row's start. */
  color?: string;
  name: ReactNode;
  /** Two `HoldingFigure`s: below the name on phones, beside it on wider screens. */
  children: ReactNode;
  onClick: () => void;
}

/** One line of a holding group: an account or an investment class. Opens its page. */
export function HoldingRow({ product, color, name, children, onClick }: HoldingRowProps) {
  return (
    <button type="button" className={styles.row} data-product={toRowName(product)} onClick={onClick}>
      {color && <span className={styles.bar} style={{ background: color }} />}
      <span className={styles.content}>
        <span className={styles.name}>{name}</span> {children}
      </span>
      <CaretRight className={styles.arrow} width={16} height={16} color="var(--zv-blue-dark0)" aria-hidden />
    </button>
  );
}

interface HoldingFigureProps {
  label: string;
  /** Large ones are written smaller. */
  amount: Amount | undefined;
  children: ReactNode;
}

export function HoldingFigure({ label, amount, children }: HoldingFigureProps) {
  return (
    <span className={styles.line}>
      <span className={styles.label}>{label}</span>{' '}
      <span className={joinClasses(styles.amount, styles[getAmountSizeClass(amount)])}>{children}</span>
    </span>
  );
}
