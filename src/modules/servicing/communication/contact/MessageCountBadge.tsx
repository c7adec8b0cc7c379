/*
 * Shows nothing for zero, the count up to 99, then 99+.
 */
import styles from './Contact.module.css';

export function MessageCountBadge({ msgCount = 0 }: { msgCount?: number }) {
  return msgCount > 0 ? <span className={styles.msgCount}>{msgCount > 99 ? '99+' : msgCount}</span> : null;
}
