/*
 * Draws the glyph that stands for one hidden character of a PIN, either a styled dot or the
 * Velmark icon, and keeps it from screen readers.
 */
import { Velmark } from '@/icons/Velmark';
import { joinClasses } from '../styles/joinClasses';
import styles from './PinInput.module.css';

/** What stands for a hidden character. */
export type MaskGlyph = 'Velmark' | 'CircleSolid';

export function MaskIcon({ type, disabled }: { type: MaskGlyph; disabled: boolean }) {
  return (
    <span className={joinClasses(styles.pinMask, disabled && styles.disabled)} aria-hidden="true">
      {type === 'CircleSolid' ? <span className={styles.circleSolid} /> : <Velmark width={16} height={22} />}
    </span>
  );
}
