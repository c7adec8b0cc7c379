/*
 * Puts the whole receipt together. useReceiptSheet says whether the sheet is open and closes it,
 * and useShownTransaction gives the payment to draw and whether its detail is still loading. Both
 * feed useShowAnimation, whose delayed flag reveals the moving background and starts the icon.
 * While the detail loads, a skeleton stands in for the panels, which otherwise share the one
 * transaction object.
 */
import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { X } from '@/icons/X';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { TransactionBg } from '../animations/TransactionBg';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { ActionPanel } from './ActionPanel';
import { AmountPanel } from './AmountPanel';
import { FromToPanel } from './FromToPanel';
import { OptionalPanel } from './OptionalPanel';
import { SvgFold } from './SvgFold';
import styles from './TransactionDetail.module.css';
import { TransactionDetailIcon } from './TransactionDetailIcon';
import { TransactionDetailSkeleton } from './TransactionDetailSkeleton';
import { useReceiptSheet } from './useReceiptSheet';
import { useShownTransaction } from './useShownTransaction';

/**
 * In milliseconds, as setTimeout takes it.
 */
const ANIMATION_DELAY = 115;

/** The blur makes each picture costly, and the colours change slowly. */
const BACKGROUND_FRAME_RATE = 12;

/** Follows the sheet a moment later, so that the icon begins to draw as the sheet arrives. */
function useShowAnimation(isOpen: boolean, transaction: PaymentHistoryItem): boolean {
  const [showAnimation, setShowAnimation] = useState(false);
  useEffect(() => {
    // An empty object means that no payment has been chosen yet, so an open sheet alone does not
    // start the animation.
    const isShown = isOpen && Object.keys(transaction).length > 0;
    // Closing is delayed just like opening: the flag falls 115 ms after the sheet is told to
    // close, so the picture does not vanish at once.
    const timer = setTimeout(() => setShowAnimation(isShown), ANIMATION_DELAY);
    // Dropping the pending timer lets the latest state win. A sheet opened and closed again within
    // 115 ms does not start the animation at all.
    return () => clearTimeout(timer);
  }, [isOpen, transaction]);
  return showAnimation;
}

/** The receipt of the selected payment. It stays mounted, and waits below the screen while it is closed. */
export const TransactionDetail = memo(function TransactionDetail() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.transactionDetail' });
  // A configuration switch, since not every market shows an order number.
  const showsOrderNo = useConfig().isConfigEnabled(ModuleName.PAYMENT, 'enableShowOrderNo');
  // The hook reaches the sheet and its scrolling content through these refs, so both have to stay
  // attached to their elements below.
  const { isOpen, close, sheetRef, contentRef } = useReceiptSheet();
  const { transaction, isLoading } = useShownTransaction();
  const showAnimation = useShowAnimation(isOpen, transaction);

  // Because the sheet remains in the page, inert and aria-hidden have to keep focus and screen
  // readers out while it is closed. The tabIndex of -1 lets code focus the dialog without making
  // it a tab stop. With order numbers switched off, their paragraph remains but is empty; with
  // them on, a missing reference number leaves just the label and not the word "undefined".
  return (
    <>
      {isOpen && <div className={styles.transactionDetailBlur} />}
      <div
        ref={sheetRef}
        className={joinClasses(styles.transactionDetailWrapper, isOpen && styles.transactionDetailShow)}
        role="dialog"
        aria-modal={isOpen}
        aria-label={t('title')}
        aria-hidden={!isOpen}
        inert={!isOpen}
        tabIndex={-1}
      >
        <AnimationPlayer
          className={joinClasses(styles.animationBg, showAnimation && styles.visibleAnimationBg)}
          animationData={TransactionBg}
          fit="cover"
          frameRate={BACKGROUND_FRAME_RATE}
          aria-hidden
        />
        <div className={styles.transactionDetailHeader}>
          <button type="button" className={styles.closeButton} aria-label={t('close')} onClick={close}>
            <X width={24} height={24} strokeWidth={2} aria-hidden />
          </button>
        </div>
        <div className={styles.transactionDetailContentWrapper}>
          {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls what has the focus */}
          <div ref={contentRef} className={styles.transactionDetailContent} tabIndex={0}>
            {isLoading ? (
              <TransactionDetailSkeleton />
            ) : (
              <>
                <AmountPanel transaction={transaction} />
                <div className={styles.transactionDetailIcon}>
                  <TransactionDetailIcon
                    type={transaction.transactionTypeCode}
                    showAnimation={showAnimation}
                  />
                </div>
                <FromToPanel transaction={transaction} />
                <OptionalPanel transaction={transaction} />
                <SvgFold className={styles.fold} aria-hidden />
                <p className={styles.transactionDetailRefNumber}>
                  {showsOrderNo && t('orderNo') + (transaction.referenceNumber ?? '')}
                </p>
                <ActionPanel actions={transaction.actions} />
              </>
            )}
          </div>
        </div>
      </div>
    </>
  );
});
