import { clickWithKey } from '@/design-system/keyboard/clickWithKey';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Check } from '@/icons/Check';
import styles from './FilterOptionList.module.css';

export interface FilterOption<Value = string> {
  label: string;
  value: Value;
}

interface FilterOptionListProps<Value> {
  /** The accessible name: the filter's title. */
  title: string;
  options: readonly FilterOption<Value>[];
  selectedValue: { value: unknown } | undefined;
  /** A long list scrolls within a height of its own. */
  scrollable?: boolean;
  onSelect: (option: FilterOption<Value>) => void;
}

export function FilterOptionList<Value>({
  title,
  options,
  selectedValue,
  scrollable = false,
  onSelect,
}: FilterOptionListProps<Value>) {
  return (
    <div
      role="listbox"
      aria-label={title}
      className={joinClasses(styles.optionList, scrollable && styles.scrollable)}
    >
      {options.map((option) => {
        const isSelected = option.value === selectedValue?.value;
        return (
          <div
            key={`${option.label} ${option.value}`}
            role="option"
            tabIndex={0}
            aria-selected={isSelected}
            className={joinClasses(styles.option, isSelected && styles.optionSelected)}
            onClick={() => onSelect(option)}
            onKeyDown={clickWithKey}
          >
            {option.label}
            {isSelected && <Check width={18} height={18} color="currentColor" aria-hidden />}
          </div>
        );
      })}
    </div>
  );
}
