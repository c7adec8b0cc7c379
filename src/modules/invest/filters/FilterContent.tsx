import { useTranslation } from 'react-i18next';
import type { Selection } from '../api';
import { FilterItem } from './FilterItem';
import styles from './filters.module.css';
import { type FilterGroup, toggleFilter } from './selections';

interface FilterContentProps<Group extends string> {
  groups: readonly FilterGroup<NoInfer<Group>>[];
  options: Partial<Selection<NoInfer<Group>>> | undefined;
  selection: Selection<Group>;
  onChange: (selection: Selection<NoInfer<Group>>) => void;
}

/** The body of a filter drawer. */
export function FilterContent<Group extends string>({
  groups,
  options,
  selection,
  onChange,
}: FilterContentProps<Group>) {
  const { t } = useTranslation();
  return (
    <div className={styles.groups}>
      {groups.map(({ category, titleKey }) => (
        <FilterItem
          key={category}
          title={t(titleKey)}
          category={category}
          filterItems={options}
          selectedFilters={selection}
          onClick={(group, option) => onChange(toggleFilter(selection, option, group))}
        />
      ))}
    </div>
  );
}
