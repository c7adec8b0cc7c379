import { Bell as BellIcon } from '@/icons/Bell';
import styles from './Bell.module.css';
import { DotColor } from './DotColor';
import topBarStyles from './TopBar.module.css';

export interface BellProps {
  ariaLabelForBell?: string;
  topBarTheme?: 'black' | 'white';
  showBell?: boolean;
  showBellDot?: boolean;
  onBell?: () => void;
}

/** The button that opens the notifications. */
export function Bell({
  ariaLabelForBell = 'Bell button',
  topBarTheme = 'black',
  showBell = true,
  showBellDot = false,
  onBell,
}: BellProps) {
  if (!showBell) return null;
  return (
    <button
      type="button"
      className={styles.bellIcon}
      aria-label={ariaLabelForBell}
      data-analytics-id="notificationIcon"
      onClick={() => onBell?.()}
    >
      <BellIcon className={topBarStyles[`icon_${topBarTheme}`]} width={24} height={24} aria-hidden />
      {showBellDot && <span className={styles.buttonDot} style={{ backgroundColor: DotColor.red }} />}
    </button>
  );
}
