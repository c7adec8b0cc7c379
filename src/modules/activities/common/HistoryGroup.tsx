import type { ReactNode } from 'react';
import styles from './HistoryGroup.module.css';

/** The rows of one month or day under their heading. */
export function HistoryGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <div className={styles.group}>
      {title && <h3 className={styles.title}>{title}</h3>}
      {children}
    </div>
  );
}
