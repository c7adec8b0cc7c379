import { FilterOptionList } from '@/modules/shared/filters/FilterOptionList';
import { FilterPill } from '@/modules/shared/filters/FilterPill';
import { ACTIVITIES_PREFIX_CLASS } from '../prefixClass';
import { DATE_KEY, type FilterChoice, type FilterConfigEntry, readValues } from '../stores/filterSelection';
import { DateRangeFilter } from './DateRangeFilter';
import { readDays } from './dateFilter';
import { FilterMultiSelect } from './FilterMultiSelect';
import { countChosen, toMultiSelectLabel } from './multiSelect';

interface ChooserProps {
  entry: FilterConfigEntry;
  selectedValue: FilterChoice | undefined;
  onOptionSelect: (choice: FilterChoice) => void;
}

interface FilterDropdownProps extends ChooserProps {
  /** Its drawer is open. */
  isActive: boolean;
  onDropdownClick: () => void;
  onDrawerClose: () => void;
}

/** One pill of a bar, with the chooser that its kind of filter needs. */
export function FilterDropdown({
  isActive,
  onDropdownClick,
  onDrawerClose,
  ...chooser
}: FilterDropdownProps) {
  const { entry, selectedValue } = chooser;
  return (
    <FilterPill
      text={selectedValue?.label ?? entry.placeholder ?? ''}
      name={`Filter by ${entry.title}`}
      title={entry.title}
      count={countChosen(readValues(selectedValue))}
      hasSelection={differsFromDefault(entry, selectedValue)}
      isActive={isActive}
      growsWithContent={entry.isMultiSelect}
      prefixClassName={ACTIVITIES_PREFIX_CLASS}
      onClick={onDropdownClick}
      onClose={onDrawerClose}
    >
      <Chooser {...chooser} />
    </FilterPill>
  );
}

function differsFromDefault(
  { key, options: [first], isMultiSelect }: FilterConfigEntry,
  choice: FilterChoice | undefined,
) {
  if (!choice) return false;
  if (isMultiSelect) return countChosen(readValues(choice)) > 0;
  return key === DATE_KEY ? choice.label !== first?.label : choice.value !== first?.value;
}

function Chooser({ entry, selectedValue, onOptionSelect }: ChooserProps) {
  const { key, title, options, isMultiSelect, scrollableList } = entry;
  if (key === DATE_KEY) {
    const { from, to } = readDays(selectedValue, !differsFromDefault(entry, selectedValue));
    return (
      <DateRangeFilter
        initialFromDate={from}
        initialToDate={to}
        onApply={(label, value) => onOptionSelect({ label, value })}
      />
    );
  }
  if (isMultiSelect) {
    return (
      <FilterMultiSelect
        title={title}
        options={options}
        selectedValues={readValues(selectedValue)}
        onApply={(value) => onOptionSelect({ label: toMultiSelectLabel(value, options, title), value })}
      />
    );
  }
  return (
    <FilterOptionList
      title={title}
      options={options}
      selectedValue={selectedValue}
      scrollable={scrollableList}
      onSelect={onOptionSelect}
    />
  );
}
