import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDoubleDownColored } from '@/icons/CaretDoubleDownColored';
import styles from './ScrollHint.module.css';

/** Shows that there is more below. */
export function ScrollHint({ show }: { show: boolean }) {
  return (
    <div className={joinClasses(styles.hint, show && styles.shown)} aria-hidden="true">
      <CaretDoubleDownColored />
    </div>
  );
}
