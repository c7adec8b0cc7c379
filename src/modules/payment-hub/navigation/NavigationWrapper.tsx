/*
 * Draws the main cards and the row of quick actions from the two lists in the payment store. A tap
 * on either goes through `open`, which puts a sub-menu into the store, where `SubMenu` picks it
 * up, or follows the link. The height of the drawn cards is reported to the store as
 * `offsetHeight`, which `PaymentTab` uses for its lift.
 */
import { useEffect } from 'react';
import { NavigationActionCard } from '@/design-system/cards/NavigationActionCard';
import { SubNavigationActionCard } from '@/design-system/cards/SubNavigationActionCard';
import { useReportedHeight } from '@/design-system/responsive/useReportedHeight';
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { useReportLog } from '@/services/reporting/useReportLog';
import { DynamicIcon } from '../icons/DynamicIcon';
import type { PaymentNavigationItem } from '../records/actionRecords';
import type { RequestState } from '../stores/requestState';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { NavigationSkeleton } from './NavigationSkeleton';
import styles from './NavigationWrapper.module.css';

/**
 * Swaps the icon's name for an element and passes the other fields through untouched, because
 * `open` needs `subMenu` and `link` back from the tapped card. An item without an icon keeps its
 * empty value.
 */
const toCard = ({ title, icon, ...item }: PaymentNavigationItem) => ({
  ...item,
  title,
  icon: icon && <DynamicIcon name={icon} />,
});

/** The ways to send money. */
export function NavigationWrapper({ isLoading, isError, errorMsg }: RequestState) {
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const followLink = useFollowLink();
  const navigationList = usePaymentDataStore((state) => state.navigationList);
  const subNavigationList = usePaymentDataStore((state) => state.subNavigationList);
  // The tabs are lifted by this height.
  const measured = useReportedHeight(usePaymentDataStore((state) => state.setOffsetHeight));

  // Stands above the early returns, as hooks must, and logs from an effect so that redraws with
  // the same message do not log again.
  useEffect(() => {
    if (isError) reportLog('NavigationWrapper Component - ErrorInfo', { errorMsg }, LogLevel.ERROR);
  }, [isError, errorMsg, reportLog]);

  if (isLoading) return <NavigationSkeleton />;
  // The cards vanish on an error without a message of their own here; the log above is this
  // component's only trace of it.
  if (isError) return null;

  // A sub-menu goes before a link: an item that carries both opens the drawer and its link is not
  // followed.
  const open = ({ subMenu, link }: Pick<PaymentNavigationItem, 'subMenu' | 'link'>) =>
    subMenu ? usePaymentDataStore.getState().setActiveSubMenu(subMenu) : followLink(link);

  return (
    <div ref={measured} className={styles.navigationWrapper}>
      <NavigationActionCard
        className={styles.navigationCardContainer}
        variant="iconPrimary"
        actions={navigationList.map(toCard)}
        onItemClick={open}
      />
      <SubNavigationActionCard
        className={styles.quickActionContainer}
        actions={subNavigationList.map(toCard)}
        onItemClick={open}
        // The pull would cancel every move that is not upwards, and with it this row's scrolling.
        onTouchMoveCapture={(event) => event.stopPropagation()}
      />
    </div>
  );
}
