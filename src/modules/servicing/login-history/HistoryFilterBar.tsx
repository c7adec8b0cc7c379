/*
 * Draws the filter row above the login history: two chips for the lists, one for the dates, and a
 * sheet for each. The filters in force belong to the parent; the state kept here is which sheet is
 * open, so two cannot be open at once. A chip press opens its sheet, the sheet starts from the
 * value in `filters`, and applying hands the parent a full new set of filters before the sheet
 * closes. Closing without applying does not call `onChange`.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CaretDown } from '@/icons/CaretDown';
import { ChipButton } from './ChipButton';
import { EventChipGrid } from './EventChipGrid';
import { EventDateRangeContent } from './EventDateRangeContent';
import { EventFilterSheet } from './EventFilterSheet';
import {
  ALL,
  describeRange,
  type LoginHistoryDateRange,
  type LoginHistoryFilters,
  meansAll,
  toggleOption,
  toPresetRange,
} from './historyFilters';
import styles from './LoginSecurityReview.module.css';
import { useLoginHistoryFilterData } from './useLoginHistoryFilterData';

type LoginHistoryFilterKey = keyof LoginHistoryFilters;

/** The filters that are lists, with the keys of their texts. */
const LIST_FILTERS = [
  { key: 'event', all: 'allEvents', several: 'events' },
  { key: 'device', all: 'allDevices', several: 'devices' },
] as const;

interface HistoryFilterBarProps {
  filters: LoginHistoryFilters;
  onChange: (filters: LoginHistoryFilters) => void;
  onChipPress: () => void;
}

/** A chip for each filter, and the sheets that they open. */
export function HistoryFilterBar({ filters, onChange, onChipPress }: HistoryFilterBarProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.loginSecurityReview.filters' });
  const known = useLoginHistoryFilterData();
  const [openFilter, setOpenFilter] = useState<LoginHistoryFilterKey>();
  const close = () => setOpenFilter(undefined);

  // `Key` ties the sheet's value to the filter it edits, so the type checker refuses a date range
  // for `device`.
  const bindSheet = <Key extends LoginHistoryFilterKey>(key: Key) => ({
    show: openFilter === key,
    onClose: close,
    onApply: (value: LoginHistoryFilters[Key]) => {
      // A new object even when the value is unchanged: `useGetLoginHistory` has `filters` as an
      // effect dependency, so applying the same choice again still loads the list from page 0.
      onChange({ ...filters, [key]: value });
      close();
    },
  });

  const renderChip = (key: LoginHistoryFilterKey, isSet: boolean, label: ReactNode) => (
    <ChipButton
      key={key}
      active={isSet}
      aria-haspopup="dialog"
      aria-expanded={openFilter === key}
      onClick={() => {
        // Runs on the closing press as well as on the opening one; in `LoginSecurityReview` it
        // empties the search field.
        onChipPress();
        setOpenFilter(openFilter === key ? undefined : key);
      }}
    >
      {label}
      <CaretDown width={16} height={16} aria-hidden />
    </ChipButton>
  );

  // No ids, or `all`, give the text for all; one id is shown as it is; two give the plural text
  // and a badge, as in "Devices 2". `meansAll` has to be asked first, or `['all']` would appear as
  // a bare id.
  const describeList = ({ key, all, several }: (typeof LIST_FILTERS)[number]): ReactNode => {
    const ids = filters[key];
    if (meansAll(ids)) return t(all);
    if (ids.length === 1) return ids[0];
    return (
      <>
        {t(several)} <span className={styles.filterBadge}>{ids.length}</span>
      </>
    );
  };

  const { from, to } = filters.datePeriod;
  const range = describeRange(filters.datePeriod);
  return (
    <div className={styles.filterRow}>
      {LIST_FILTERS.map((filter) =>
        renderChip(filter.key, filters[filter.key].length > 0, describeList(filter)),
      )}
      {renderChip('datePeriod', Boolean(from || to), 'key' in range ? t(range.key) : range.text)}

      {LIST_FILTERS.map(({ key, all }) => (
        <EventFilterSheet<readonly string[]>
          key={`${key}-sheet`}
          {...bindSheet(key)}
          title={t(key)}
          defaultValue={filters[key].length > 0 ? filters[key] : [ALL]}
          canApply={(ids) => ids.length > 0}
        >
          {(ids, setIds) => (
            <EventChipGrid
              options={[{ id: ALL, label: t(all) }, ...known[key].map((id) => ({ id, label: id }))]}
              selectedIds={ids}
              onToggle={(id) => setIds(toggleOption(ids, id))}
            />
          )}
        </EventFilterSheet>
      ))}
      <EventFilterSheet<LoginHistoryDateRange>
        {...bindSheet('datePeriod')}
        title={t('dateSelection')}
        defaultValue={from && to ? filters.datePeriod : toPresetRange()}
      >
        {(dateRange, setDateRange) => <EventDateRangeContent dateRange={dateRange} onChange={setDateRange} />}
      </EventFilterSheet>
    </div>
  );
}
