import { type ComponentProps, useState } from 'react';
import { clearFilterSelection } from '../stores/filterSelectionMemory';
import { FilterBar } from './FilterBar';
import styles from './FilterHeader.module.css';

interface FilterHeaderProps extends Required<ComponentProps<typeof FilterBar>> {
  title: string;
  /** There is nothing to choose from. */
  isHidden?: boolean;
}

/** A tab's title above its filters, which begin with their defaults at every visit. */
export function FilterHeader({ title, isHidden = false, ...bar }: FilterHeaderProps) {
  // Not in an effect: the bar reads its memory when it is first drawn.
  useState(() => clearFilterSelection(bar.filterKey));
  if (isHidden) return null;
  return (
    <div className={styles.header}>
      <h2 className={styles.title}>{title}</h2>
      <FilterBar {...bar} />
    </div>
  );
}
