import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import {
  applyChoice,
  applyDefaults,
  describeOptions,
  type FilterChoice,
  type FilterConfigEntry,
  type FilterSelection,
} from '../stores/filterSelection';
import { filterSelectionMemory } from '../stores/filterSelectionMemory';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import styles from './FilterBar.module.css';
import { FilterDropdown } from './FilterDropdown';

interface FilterBarProps {
  filterConfig?: readonly FilterConfigEntry[];
  /** What the client's choices are remembered by. */
  filterKey?: string;
  /** Gets the whole selection at every change, first with the defaults. */
  onFilterChange: (selection: FilterSelection) => void;
}

/** A row of filter pills, of which one at a time has its drawer open. */
export function FilterBar({ filterConfig = [], filterKey = 'default', onFilterChange }: FilterBarProps) {
  const [state, setState] = useState(() =>
    applyDefaults({ selection: filterSelectionMemory.get(filterKey) ?? {}, touched: [] }, filterConfig),
  );
  const optionsText = describeOptions(filterConfig);
  const [knownOptionsText, setKnownOptionsText] = useState(optionsText);
  if (optionsText !== knownOptionsText) {
    setKnownOptionsText(optionsText);
    setState(applyDefaults(state, filterConfig));
  }

  const { selection } = state;
  const report = useEffectEvent(onFilterChange);
  // Before the page is painted: the last selection's rows never stand under these pills.
  useLayoutEffect(() => {
    if (Object.keys(selection).length > 0) report(selection);
  }, [selection]);

  const [openKey, setOpenKey] = useState<string>();
  useEffect(() => {
    const { setIsDrawerOpen } = useActivitiesDataStore.getState();
    setIsDrawerOpen(openKey !== undefined);
    return () => setIsDrawerOpen(false);
  }, [openKey]);

  const choose = (key: string, choice: FilterChoice) => {
    // A second press reaches the drawer while it slides away.
    if (key !== openKey) return;
    const chosen = applyChoice(state, filterConfig, key, choice);
    filterSelectionMemory.set(filterKey, chosen.selection);
    setState(chosen);
    setOpenKey(undefined);
  };

  return (
    <div className={styles.filterBar}>
      {filterConfig.map((entry) => (
        <FilterDropdown
          key={entry.key}
          entry={entry}
          selectedValue={selection[entry.key]}
          isActive={entry.key === openKey}
          onDropdownClick={() => setOpenKey(entry.key === openKey ? undefined : entry.key)}
          onOptionSelect={(choice) => choose(entry.key, choice)}
          onDrawerClose={() => setOpenKey(undefined)}
        />
      ))}
    </div>
  );
}
