import { type ComponentProps, type TouchEvent, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import styles from './InvestDetailPage.module.css';
import { InvestItemDrawer } from './InvestItemDrawer';

type RecordProps = ComponentProps<typeof InvestItemDrawer>;

/** The record beside the list. It takes the focus, since the rows after its own may be hundreds. */
export function InstrumentColumn(record: RecordProps) {
  const { t } = useTranslation();
  const column = useRef<HTMLElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each record is read from its top
  useEffect(() => {
    if (!column.current) return;
    column.current.scrollTop = 0;
    column.current.focus({ preventScroll: true });
  }, [record.item]);

  return (
    <aside
      ref={column}
      className={styles.L3Column}
      aria-label={t('pages.investDetail.details')}
      tabIndex={-1}
      onKeyDown={({ key }) => key === 'Escape' && record.handleDrawerClose()}
    >
      <InvestItemDrawer {...record} />
    </aside>
  );
}

const SWIPE_TO_CLOSE = 60;

/** The record in a bottom sheet, which a swipe down closes. */
export function InstrumentSheet({ isOpen, ...record }: RecordProps & { isOpen: boolean }) {
  const { t } = useTranslation();
  const startY = useRef<number>(undefined);

  const noteStart = ({ touches, currentTarget }: TouchEvent) => {
    // In a sheet that was scrolled, the same movement scrolls back.
    const isScrolled = Boolean(currentTarget.closest('[role="dialog"]')?.scrollTop);
    startY.current = isScrolled ? undefined : touches[0]?.clientY;
  };
  const closeAfterSwipe = ({ changedTouches }: TouchEvent) => {
    const [start, end] = [startY.current, changedTouches[0]?.clientY];
    startY.current = undefined;
    if (start !== undefined && end !== undefined && end - start > SWIPE_TO_CLOSE) record.handleDrawerClose();
  };

  return (
    <Drawer
      appendToRoot
      autoHeight
      closeOnOverlayClick
      show={isOpen}
      prefixClassName={HOLDINGS_PREFIX_CLASS}
      title={t('pages.investDetail.details')}
      customHeader={false}
      customContent={
        <div onTouchStart={noteStart} onTouchEnd={closeAfterSwipe}>
          <InvestItemDrawer {...record} />
        </div>
      }
      onClose={record.handleDrawerClose}
    />
  );
}
