/*
 * Lays out an icon, a label and a switch in a row, with an optional description below. The row
 * keeps no state: the switch shows isOn, and a press only tells the caller, who must pass the new
 * value back for the switch to move.
 */
import type { ReactNode } from 'react';
import { Switch } from '@/design-system/choice/Switch';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './SwitchRow.module.css';

interface SwitchRowProps {
  icon: ReactNode;
  /**
   * Also names the switch for screen readers, without the extra beside it.
   */
  label: string;
  /** Stands right after the label. */
  extra?: ReactNode;
  description?: string;
  /** Draws a card around the row. */
  isCard?: boolean;
  isOn: boolean;
  isDisabled?: boolean;
  /**
   * Gets no argument, so the caller works out the new value from the isOn it passed.
   */
  onPress: () => void;
}

/** One setting that is on or off. */
export function SwitchRow({
  icon,
  label,
  extra,
  description,
  isCard,
  isOn,
  isDisabled,
  onPress,
}: SwitchRowProps) {
  return (
    <div>
      <div className={joinClasses(styles.row, isCard && styles.card)}>
        <span className={styles.row__icon}>{icon}</span>
        <span className={styles.label}>
          {label}
          {extra}
        </span>
        <Switch aria-label={label} isChecked={isOn} isDisabled={isDisabled} onClick={() => onPress()} />
      </div>
      {description && <p className={isCard ? styles.cardDescription : styles.description}>{description}</p>}
    </div>
  );
}
