/*
 * Draws grey bars where the texts of a receipt will stand. The bars sit in the style classes of
 * the real amount and account panels, so a change to those stylesheets moves both and the content
 * should not jump when the detail arrives. The optional facts and the actions have no bars, since
 * their number depends on the payment.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { Loading } from '../common/Loading';
import amountPanelStyles from './AmountPanel.module.css';
import fromToPanelStyles from './FromToPanel.module.css';
import { SvgFold } from './SvgFold';
import styles from './TransactionDetail.module.css';

/**
 * One entry for each end of the payment. The label width doubles as the React key below, so the
 * two must differ.
 */
const ACCOUNT_WIDTHS = [
  { label: 65, number: 95 },
  { label: 50, number: 90 },
];

/** The outline of a receipt, in the frame of the real one. */
export function TransactionDetailSkeleton() {
  // Loading wraps the whole outline, so that it is announced as one status and not bar by bar. The
  // fold is the real one, as it depends on no data.
  return (
    <Loading>
      <div className={amountPanelStyles.amountPanel}>
        <div className={amountPanelStyles.transactionDetailStatus}>
          <Skeleton width={180} />
          <Skeleton width={60} height={24} />
        </div>
        <div className={amountPanelStyles.transactionDetailBalance}>
          <Skeleton width={160} height={30} />
        </div>
        <div className={amountPanelStyles.transactionDetailDate}>
          <Skeleton width={130} />
        </div>
      </div>
      <div className={amountPanelStyles.divider} />
      <Skeleton containerClassName={styles.transactionDetailIcon} height="95%" borderRadius="20%" />
      <div className={fromToPanelStyles.fromToPanel}>
        {ACCOUNT_WIDTHS.map(({ label, number }) => (
          <div key={label}>
            <div className={fromToPanelStyles.side}>
              <Skeleton width={label} />
            </div>
            <div className={fromToPanelStyles.accountNumber}>
              <Skeleton width={number} />
            </div>
          </div>
        ))}
      </div>
      <SvgFold className={styles.fold} aria-hidden />
      <div className={styles.transactionDetailRefNumber}>
        <Skeleton width="100%" />
      </div>
    </Loading>
  );
}
