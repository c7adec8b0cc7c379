import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Check } from '@/icons/Check';
import { Plus } from '@/icons/Plus';
import type { ArticleFilterOption, Selection } from '../api';
import styles from './filters.module.css';
import { checkIfFilterSelected } from './selections';
import { useFilterShowMoreLess } from './useFilterShowMoreLess';

const COLLAPSED_ROWS = 3;

interface FilterItemProps<Group extends string> {
  title: string;
  category: Group;
  /** What the catalogue offers. */
  filterItems: Partial<Selection<Group>> | undefined;
  selectedFilters: Selection<Group>;
  onClick: (category: Group, option: ArticleFilterOption) => void;
  /** Of the area of chips. */
  className?: string;
}

/** One group of options in a filter drawer. */
export function FilterItem<Group extends string>({
  title,
  category,
  filterItems,
  selectedFilters,
  onClick,
  className,
}: FilterItemProps<Group>) {
  const { t } = useTranslation();
  const titleId = useId();
  const { containerRef, expanded, setExpanded, canCollapse, maxHeight } =
    useFilterShowMoreLess(COLLAPSED_ROWS);
  return (
    <section aria-labelledby={titleId}>
      <div className={styles.groupHeader}>
        <h2 id={titleId}>{title}</h2>
        {canCollapse && (
          <button
            type="button"
            className={styles.textButton}
            aria-expanded={expanded}
            onClick={() => setExpanded(!expanded)}
          >
            {t(expanded ? 'pages.filter.showLess' : 'pages.filter.showMore')}
          </button>
        )}
      </div>
      <div ref={containerRef} className={joinClasses(styles.options, className)} style={{ maxHeight }}>
        {filterItems?.[category]?.map((option) => {
          const isSelected = checkIfFilterSelected(selectedFilters[category], option);
          const Mark = isSelected ? Check : Plus;
          return (
            <button
              key={option.id}
              type="button"
              className={joinClasses(styles.chip, isSelected && styles.selected)}
              aria-pressed={isSelected}
              onClick={() => onClick(category, option)}
            >
              {option.name}
              <Mark width={16} height={16} enableVwConversion={false} aria-hidden />
            </button>
          );
        })}
      </div>
    </section>
  );
}
