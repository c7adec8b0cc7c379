import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { FilterListThin } from '@/icons/FilterListThin';
import type { Selection } from '../api';
import { INVEST_PREFIX_CLASS } from '../prefixClass';
import styles from './filters.module.css';
import type { FilterGroup } from './selections';

const ICON = { width: 16, height: 16, strokeWidth: 1.5, enableVwConversion: false, 'aria-hidden': true };

interface FilterBarProps<Group extends string> {
  groups: readonly FilterGroup<NoInfer<Group>>[];
  applied: Selection<Group>;
  /** A row above the chips. */
  top?: ReactNode;
  /** The drawer's body. */
  children: ReactNode;
  onOpen: () => void;
  onReset: () => void;
  onApply: () => void;
  onDismiss?: () => void;
}

/** Stays above a list: tells what narrows it, and opens the drawer that changes that. */
export function FilterBar<Group extends string>({
  groups,
  applied,
  top,
  children,
  onOpen,
  onReset,
  onApply,
  onDismiss,
}: FilterBarProps<Group>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const counts = groups.reduce((sum, { category }) => sum + applied[category].length, 0);

  const open = () => {
    onOpen();
    setOpen(true);
  };
  const closeBy = (action: (() => void) | undefined) => () => {
    setOpen(false);
    action?.();
  };

  return (
    <div className={styles.bar}>
      {top}
      <div className={styles.row}>
        <TarselFilterCount counts={counts} action={open} />
        <span className={styles.divider} />
        {groups.map(({ category, titleKey }) => (
          <FilterOptionItem
            key={category}
            text={t(titleKey)}
            length={applied[category].length}
            action={open}
          />
        ))}
      </div>
      <Drawer
        show={isOpen}
        autoHeight
        appendToRoot
        prefixClassName={INVEST_PREFIX_CLASS}
        title={t('pages.common.filterBy')}
        customRightBtn={<FilterResetBtn onClick={onReset} />}
        customContent={children}
        confirmBtnLabel={t('pages.common.apply')}
        onConfirm={closeBy(onApply)}
        onClose={closeBy(onDismiss)}
      />
    </div>
  );
}

function TarselFilterCount({ counts, action }: { counts: number; action: () => void }) {
  const { t } = useTranslation();
  const name = t('pages.common.filterBy');
  return (
    <button
      type="button"
      className={joinClasses(styles.count, counts > 0 && styles.counting)}
      aria-label={counts > 0 ? `${name}: ${counts}` : name}
      aria-haspopup="dialog"
      onClick={action}
    >
      <FilterListThin {...ICON} />
      {counts > 0 && <span className={styles.number}>{counts}</span>}
    </button>
  );
}

function FilterOptionItem({
  text,
  length = 0,
  action,
}: {
  text: string;
  length?: number;
  action: () => void;
}) {
  return (
    <button
      type="button"
      className={joinClasses(styles.chip, length > 0 && styles.selected)}
      aria-haspopup="dialog"
      onClick={action}
    >
      {text}
      <CaretDown {...ICON} />
    </button>
  );
}

function FilterResetBtn({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <button type="button" className={styles.textButton} onClick={() => onClick()}>
      {t('pages.common.reset')}
    </button>
  );
}
