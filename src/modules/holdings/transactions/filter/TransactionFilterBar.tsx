import { useState } from 'react';
import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import styles from './FilterBar.module.css';
import { type FilterSelection, filterSelectionMemory } from './filterSelectionMemory';
import { TransactionFilterDropdown } from './TransactionFilterDropdown';

interface TransactionFilter {
  /** "date" makes a date filter also without the flag. */
  key: string;
  title: string;
  placeholder: string;
  /** The first one holds until the client chooses. */
  options: readonly FilterOption[];
  isDatePicker?: boolean;
}

interface TransactionFilterBarProps {
  filterConfig: readonly TransactionFilter[];
  /** Under which the choices are remembered. */
  filterKey: string;
  /** After each choice, with the options of all filters. */
  onFilterChange: (selection: FilterSelection) => void;
}

export function TransactionFilterBar({ filterConfig, filterKey, onFilterChange }: TransactionFilterBarProps) {
  const [choices, setChoices] = useState(() => filterSelectionMemory.get(filterKey));
  const [openKey, setOpenKey] = useState<string>();
  const defaults = Object.fromEntries(filterConfig.map(({ key, options }) => [key, options[0]]));
  const selection = { ...defaults, ...choices };

  const choose = (key: string, option: FilterOption) => {
    const chosen = { ...choices, [key]: option };
    filterSelectionMemory.set(filterKey, chosen);
    setChoices(chosen);
    setOpenKey(undefined);
    onFilterChange({ ...defaults, ...chosen });
  };

  return (
    <div className={styles.filterContainer}>
      {filterConfig.map(({ key, isDatePicker, ...filter }) => (
        <TransactionFilterDropdown
          key={key}
          {...filter}
          filterKey={key}
          selectedValue={selection[key]}
          isActive={key === openKey}
          isDatePicker={isDatePicker || key === 'date'}
          onDropdownClick={() => setOpenKey(key === openKey ? undefined : key)}
          onOptionSelect={choose}
          onDrawerClose={() => setOpenKey(undefined)}
        />
      ))}
    </div>
  );
}
