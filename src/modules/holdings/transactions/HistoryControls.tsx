/*
 * Shows the date filter and the download buttons above the transactions, and turns what the client
 * picks into the one filter text that onFilterChange expects. The filter bar reports a label and a
 * value; handleChange decides which of them counts. Downloads go straight to
 * useTransactionDownload and do not pass through the parent.
 */
import { useTranslation } from 'react-i18next';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { presetFromLabel } from './filter/datePresets';
import type { FilterSelection } from './filter/filterSelectionMemory';
import { TransactionFilterBar } from './filter/TransactionFilterBar';
import { DEFAULT_FILTER, toPeriodFilter } from './historyRequest';
import styles from './TransactionHistory.module.css';
import { useTransactionDownload } from './useTransactionDownload';

interface HistoryControlsProps {
  filterKey: string;
  canDownload: boolean;
  /** With a period or a range text. */
  onFilterChange: (filter: string) => void;
}

/** The date filter and, in a desktop browser, the downloads. */
export function HistoryControls({ filterKey, canDownload, onFilterChange }: HistoryControlsProps) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const { download } = useTransactionDownload();
  const all = t('pages.filter.all');
  const dateFilter = {
    key: 'date',
    title: t('pages.detail.dateRange'),
    placeholder: all,
    options: [{ label: all, value: '' }],
    isDatePicker: true,
  };

  // A preset is recognised by its translated label, so the label and this t must belong to the
  // same language. "Last 7 days" becomes a period filter; "All" and a typed range match no such
  // preset and hand on their value, or DEFAULT_FILTER where that is empty.
  const handleChange = ({ date }: FilterSelection) => {
    // A selection without a date leaves the current filter alone.
    if (!date) return;
    const preset = presetFromLabel(date.label, t);
    onFilterChange(preset && preset !== 'ALL' ? toPeriodFilter(preset) : date.value || DEFAULT_FILTER);
  };

  return (
    <div className={styles.topControls}>
      <TransactionFilterBar filterKey={filterKey} filterConfig={[dateFilter]} onFilterChange={handleChange} />
      {isDesktop && canDownload && (
        <div className={styles.controlsRight}>
          <button type="button" className="downloadPdf" onClick={() => download('pdf')}>
            {t('pages.detail.downloadPdf')}
          </button>
          <button type="button" className="downloadCsv" onClick={() => download('csv')}>
            {t('pages.detail.downloadCsv')}
          </button>
        </div>
      )}
    </div>
  );
}
