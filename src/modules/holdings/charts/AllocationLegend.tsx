/*
 * Lists the entries of the allocation chart with colour, label and share, shortened to a limit
 * until the client expands it. The open state is local to the component and starts closed. In
 * privacy mode a mask replaces the percentages, while labels, colours and order stay visible.
 */
import { useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import type { AllocationEntry } from './allocationSeries';
import { PRIVACY_MASK_TEXT } from './chartLook';

interface AllocationLegendProps {
  /**
   * The label arrives already translated, in place of the entry's labelKey. Categories must be
   * unique, as they are the React keys.
   */
  entries: readonly (Omit<AllocationEntry, 'labelKey'> & { label: string })[];
  /** How many are listed until the client asks for all. */
  limit: number;
  isPrivacyMode: boolean;
}

export function AllocationLegend({ entries, limit, isPrivacyMode }: AllocationLegendProps) {
  const { t } = useTranslation();
  // Ties the button to its own list through aria-controls, even with several legends on a page.
  const listId = useId();
  const [isExpanded, setExpanded] = useState(false);
  const Caret = isExpanded ? CaretUp : CaretDown;

  // An undefined end makes slice return the whole list. With a limit of 4, six entries show four
  // rows and the button; four entries show all of them and no button, as the comparison is strict.
  return (
    <div className="pie-chart-legend-wrap">
      <ul id={listId} className="pie-chart-legend" aria-label="allocation legend">
        {entries.slice(0, isExpanded ? undefined : limit).map(({ category, label, percentage, color }) => (
          <li key={category} className="pie-chart-legend__item">
            <span className="pie-chart-legend__swatch" style={{ background: color }} aria-hidden />
            <span className="pie-chart-legend__label">{label}</span>
            <span className="pie-chart-legend__value">
              {isPrivacyMode ? PRIVACY_MASK_TEXT : `${percentage}%`}
            </span>
          </li>
        ))}
      </ul>
      {entries.length > limit && (
        <div className="pie-chart-legend__toggle-wrap">
          <button
            type="button"
            className="pie-chart-legend__toggle"
            aria-label={t(isExpanded ? 'pages.common.less' : 'pages.common.more')}
            aria-expanded={isExpanded}
            aria-controls={listId}
            onClick={() => setExpanded(!isExpanded)}
          >
            <Caret width={16} height={16} aria-hidden />
          </button>
        </div>
      )}
    </div>
  );
}
