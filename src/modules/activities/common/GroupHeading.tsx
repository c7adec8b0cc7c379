import { useDateFormat } from '../history/useDateFormat';
import styles from './GroupHeading.module.css';

/** Names the month or the day of the rows under it. */
export function GroupHeading({ title, template }: { title: string; template: 'MMMYYYY' | 'DDMMMYYYY' }) {
  const { formatDate } = useDateFormat();
  return title && <h3 className={styles.heading}>{formatDate(title, template)}</h3>;
}
