import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { type FilterOption, FilterOptionList } from '@/modules/shared/filters/FilterOptionList';
import { FilterPill } from '@/modules/shared/filters/FilterPill';
import { readRangeText } from '@/modules/shared/filters/rangeText';
import { HOLDINGS_PREFIX_CLASS } from '../../prefixClass';
import { DateRangeFilterDrawer } from './DateRangeFilterDrawer';
import { presetFromLabel } from './datePresets';

interface TransactionFilterDropdownProps {
  filterKey: string;
  title: string;
  placeholder: string;
  options: readonly FilterOption[];
  selectedValue: FilterOption | undefined;
  isActive: boolean;
  isDatePicker?: boolean;
  onDropdownClick: (key: string) => void;
  onOptionSelect: (key: string, option: FilterOption) => void;
  onDrawerClose: () => void;
}

export const TransactionFilterDropdown = memo(function TransactionFilterDropdown({
  filterKey,
  title,
  placeholder,
  options,
  selectedValue,
  isActive,
  isDatePicker = false,
  onDropdownClick,
  onOptionSelect,
  onDrawerClose,
}: TransactionFilterDropdownProps) {
  const { t } = useTranslation();
  const neutralValue = isDatePicker ? '' : options[0]?.value;
  const { from, to } = readRangeText(isDatePicker ? selectedValue?.value : undefined);

  return (
    <FilterPill
      growsWithContent
      text={selectedValue?.label ?? placeholder}
      name={t('pages.filter.filterBy', { title })}
      title={title}
      closeName={t('pages.common.close')}
      hasSelection={selectedValue !== undefined && selectedValue.value !== neutralValue}
      isActive={isActive}
      prefixClassName={HOLDINGS_PREFIX_CLASS}
      onClick={() => onDropdownClick(filterKey)}
      onClose={onDrawerClose}
    >
      {isDatePicker ? (
        <DateRangeFilterDrawer
          initialFromDate={from}
          initialToDate={to}
          selectedPreset={presetFromLabel(selectedValue?.label, t)}
          onApply={(label, value) => onOptionSelect(filterKey, { label, value })}
        />
      ) : (
        <FilterOptionList
          title={title}
          options={options}
          selectedValue={selectedValue}
          onSelect={(option) => onOptionSelect(filterKey, option)}
        />
      )}
    </FilterPill>
  );
});
