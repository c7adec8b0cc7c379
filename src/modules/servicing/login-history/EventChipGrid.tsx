/*
 * Draws filter options as toggle chips. The selection lives in the parent: a click only reports
 * the option's id through onToggle, and the chip changes once new selectedIds arrive.
 */
import { Check } from '@/icons/Check';
import { Plus } from '@/icons/Plus';
import styles from './EventFilterSheet.module.css';

interface FilterOption {
  id: string;
  label: string;
}

interface EventChipGridProps {
  /** The first one has a row of its own. */
  options: readonly FilterOption[];
  /**
   * Matched against option ids, so an id without an option shows nothing.
   */
  selectedIds: readonly string[];
  onToggle: (id: string) => void;
}

export function EventChipGrid({ options, selectedIds, onToggle }: EventChipGridProps) {
  return (
    <ul className={styles.chipGrid}>
      {options.map(({ id, label }) => (
        <li key={id}>
          <CheckButton isSelected={selectedIds.includes(id)} onClick={() => onToggle(id)}>
            {label}
          </CheckButton>
        </li>
      ))}
    </ul>
  );
}

function CheckButton({
  isSelected,
  onClick,
  children,
}: {
  isSelected: boolean;
  onClick: () => void;
  children: string;
}) {
  // The capital letter matters: JSX treats a lowercase tag as an HTML element, not as this
  // variable.
  const Icon = isSelected ? Check : Plus;
  return (
    <button type="button" className={styles.checkButton} aria-pressed={isSelected} onClick={onClick}>
      <span className={styles.chipLabel}>{children}</span>
      <Icon width={16} height={16} aria-hidden />
    </button>
  );
}
