import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MultipleDirectSelection } from '@/design-system/legacy-form/MultipleDirectSelection';
import { FilterForm } from '@/modules/shared/filters/FilterForm';
import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import { ALL } from '../stores/filterSelection';
import styles from './FilterMultiSelect.module.css';
import { toChips, toggleChips } from './multiSelect';

interface FilterMultiSelectProps {
  title: string;
  options: readonly FilterOption[];
  selectedValues: readonly string[];
  /** Everything is handed over as the values of all options. */
  onApply: (values: readonly string[]) => void;
}

export function FilterMultiSelect({ title, options, selectedValues, onApply }: FilterMultiSelectProps) {
  const { t } = useTranslation();
  const [chips, setChips] = useState(() => toChips(selectedValues, options));
  return (
    <FilterForm
      applyText={t('pages.landing.tab.filterDate.apply')}
      isApplyDisabled={chips.length === 0}
      onApply={() => onApply(chips.includes(ALL) ? options.map(({ value }) => value) : chips)}
    >
      <MultipleDirectSelection
        className={styles.chips}
        aria-label={title}
        options={options}
        value={chips}
        onChange={({ target }) => setChips(toggleChips(chips, target.value.map(String), options))}
      />
    </FilterForm>
  );
}
