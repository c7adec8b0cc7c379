/*
 * Loads the instruments of the class chosen in the store and shows them as a skeleton, an error
 * with a retry, an empty message or rows. A pressed row hands its record and its button to
 * `select`, and the selection kept here feeds the column on a wide window or the sheet on a narrow
 * one. Closing only clears `isOpen`, so the sheet still has a record to draw on its way out.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { InvestmentRecord } from '../api';
import layout from '../common/detailLayout.module.css';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import { LongList } from '../common/LongList';
import { useProductDataStore } from '../model/useProductDataStore';
import { InstrumentColumn, InstrumentSheet } from './InstrumentPanels';
import styles from './InvestDetailPage.module.css';
import { InvestItem } from './InvestItem';
import { InvestItemSkeleton } from './InvestItemSkeleton';
import { useInstruments } from './useInstruments';
import { WealthCard } from './WealthCard';

/** Stays after the closing, for the sheet to slide out with. */
interface Selection {
  item: InvestmentRecord;
  /** By which the row is known, since a further answer brings new records. */
  place: number;
  /**
   * The pressed button, which gets the focus back when the column closes.
   */
  row: HTMLElement;
  isOpen: boolean;
}

/** The instruments of one investment class, and the full record of the one that the client pressed. */
export function InvestDetailPage() {
  const { t } = useTranslation();
  const classification = useProductDataStore((state) => state.selectProduct.productCategory ?? '');
  // The field helpers compare with names in capitals, while `useInstruments` gets the class as the
  // store has it.
  const category = classification.toUpperCase();
  const isWide = useIsDesktopWidth();
  const { status, instruments, retry } = useInstruments(classification);
  const [selection, setSelection] = useState<Selection>();
  // Kept between renders so that the memoised rows are not all redrawn when one is pressed. It has
  // to change with `instruments`, because `indexOf` finds a record by identity and would give -1
  // for one from another list.
  const select = useCallback(
    (item: InvestmentRecord, row: HTMLElement) =>
      setSelection({ item, place: instruments.indexOf(item), row, isOpen: true }),
    [instruments],
  );

  const record = selection && {
    item: selection.item,
    category,
    handleDrawerClose: () => {
      setSelection({ ...selection, isOpen: false });
      // The column leaves the page at once and would take the focus with it. `preventScroll` keeps
      // the list where it was.
      if (isWide) selection.row.focus({ preventScroll: true });
    },
  };
  // Also marks the pressed row: a row is highlighted only while the column stands beside it. Since
  // the selection does not depend on the width, an open record moves between column and sheet when
  // the window is resized.
  const hasColumn = isWide && selection?.isOpen === true;

  return (
    <div className={layout.layout}>
      <div className={layout.cardArea}>
        <WealthCard />
      </div>
      <div className={joinClasses(styles.detailContent, hasColumn && styles.withColumn)}>
        <section
          className={joinClasses(layout.scrollArea, styles.content)}
          aria-label={t('pages.investDetail.details')}
          aria-busy={status === 'loading'}
        >
          <div className={layout.list}>
            {status === 'loading' && <InvestItemSkeleton />}
            {status === 'failed' && <HoldingsErrorInfo errorSource="InvestDetailPage" onRetry={retry} />}
            {status === 'loaded' && instruments.length === 0 && (
              <EmptyView description={t('pages.investDetail.emptyMsg')} />
            )}
            <LongList rows={instruments} estimateHeight={() => 150}>
              {(item, place) => (
                <InvestItem
                  key={place}
                  item={item}
                  category={category}
                  isSelected={hasColumn && place === selection.place}
                  onItemClick={select}
                />
              )}
            </LongList>
          </div>
          <LandingClientFooter />
        </section>
        {record && hasColumn && <InstrumentColumn {...record} />}
      </div>
      {record && !isWide && <InstrumentSheet {...record} isOpen={selection.isOpen} />}
    </div>
  );
}
