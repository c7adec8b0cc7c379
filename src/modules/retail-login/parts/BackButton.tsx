import { CaretLeft } from '@/icons/CaretLeft';
import styles from './BackButton.module.css';

/** The arrow alone; the button around it is the page's. */
export function BackButton() {
  return (
    <span className={styles.back}>
      <CaretLeft width={22} height={22} aria-hidden />
    </span>
  );
}
