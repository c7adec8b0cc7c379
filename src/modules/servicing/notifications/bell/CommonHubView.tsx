/*
 * Renders the notification list with its tabs, unread filter, edit mode and footer, and the states
 * for loading, failure and emptiness. The list belongs to the caller and passes through two
 * filters, first the active topic from the shared store, then the unread choice; the result feeds
 * both the editing hook and the list on screen. Changing the tab or the view stops editing,
 * because the set of visible notices changes with it.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { useLocation } from 'react-router';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { LoadingOverlay } from '../../common/LoadingOverlay';
import { RmErrorDialog } from '../../common/RmErrorDialog';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { EmptyInboxIllustration } from '../artwork/inboxIllustrations';
import { DeleteDialog } from '../list/DeleteDialog';
import { DeleteToast } from '../list/DeleteToast';
import { InfoCard } from '../list/InfoCard';
import { ListFailure } from '../list/ListFailure';
import { NotificationActionBar } from '../list/NotificationActionBar';
import { NotificationFooter } from '../list/NotificationFooter';
import { NotificationList } from '../list/NotificationList';
import { useListTexts } from '../list/useListTexts';
import { type NotificationChanges, useNotificationEditing } from '../list/useNotificationEditing';
import { filterByTopic, HubTopic, hubFilterTabs, isUnread } from '../topics';
import styles from './CommonHubView.module.css';
import { HubFilterTabs } from './HubFilterTabs';
import { ViewDropdown } from './ViewDropdown';

/**
 * The members inherited from NotificationChanges are not read here; they are collected as
 * `changes` and handed whole to the editing hook.
 */
export interface CommonHubViewProps extends NotificationChanges {
  notificationList: readonly InboxNotification[];
  isRegistered: boolean;
  /** There is no list to show yet. */
  isLoading?: boolean;
  hasFailed?: boolean;
  /** Without it the list begins with its first five notices. */
  defaultExpanded?: boolean;
  /**
   * Disables the transactions tab and greys the manage button; a click on either opens the RM
   * error dialog instead.
   */
  isRMUser?: boolean;
  activeNotificationId?: string;
  onItemClick: (item: InboxNotification) => void;
  onRetry?: () => void;
  onManageNotifications: () => void;
  onTurnOn?: () => void;
  /** For a caller who loads each tab by itself: the view waits until `isLoading` has ended. */
  onTabChange?: (key: string) => void;
}

/**
 * Has no effect once the list is expanded or being edited: of 12 notices, 5 show at first and all
 * 12 in edit mode, so every notice of the view can be reached there.
 */
const FOLDED_LENGTH = 5;

/** The bell's list with its tabs, its edit mode and its footer. */
export function CommonHubView({
  notificationList,
  isRegistered,
  isLoading = false,
  hasFailed = false,
  defaultExpanded = false,
  isRMUser = false,
  activeNotificationId,
  onItemClick,
  onRetry,
  onManageNotifications,
  onTurnOn,
  onTabChange,
  ...changes
}: CommonHubViewProps) {
  const t = useListTexts();
  const { activeTopic, setActiveTopic } = useCommunicationHubStore();
  const [isExpanded, setExpanded] = useState(defaultExpanded);
  const [isUnreadOnly, setUnreadOnly] = useState(false);
  const [isRmRefused, setRmRefused] = useState(false);
  const [isSwitching, setSwitching] = useState(false);
  // Read from the router state of the navigation that led here; only an exact true keeps the tab.
  const preservesTab = useLocation().state?.preserveTab === true;

  // The store can still hold the tab of an earlier visit. A layout effect resets it before the
  // browser paints, so the old tab does not flash up.
  useLayoutEffect(() => {
    if (!preservesTab) setActiveTopic();
  }, [preservesTab, setActiveTopic]);
  // Removes the overlay that chooseTab puts up. It runs only when isLoading changes, so a caller
  // with onTabChange must raise isLoading and lower it again for each tab.
  useLayoutEffect(() => {
    if (!isLoading) setSwitching(false);
  }, [isLoading]);

  const ofTab = useMemo(() => filterByTopic(notificationList, activeTopic), [notificationList, activeTopic]);
  // Kept apart from ofTab because the action bar depends on the unfiltered tab. With three read
  // notices and the unread view, ofTab has 3 and `visible` 0: the empty card shows, yet the
  // dropdown stays so that the user can go back.
  const visible = useMemo(() => (isUnreadOnly ? ofTab.filter(isUnread) : ofTab), [ofTab, isUnreadOnly]);
  const editing = useNotificationEditing(visible, changes);
  const hasList = isRegistered && !isLoading && visible.length > 0;
  const refuseManager = () => setRmRefused(true);

  // Raises the overlay at once, but only where the caller loads each tab itself; otherwise no
  // loading would follow to remove it. The unread filter is cleared, while the expanded state
  // carries over to the new tab.
  const chooseTab = ({ key }: { key: string }) => {
    setSwitching(Boolean(onTabChange));
    setActiveTopic(key);
    onTabChange?.(key);
    setUnreadOnly(false);
    editing.stop();
  };
  const chooseView = (unreadOnly: boolean) => {
    setUnreadOnly(unreadOnly);
    // The unread view always shows its whole list, and going back to all notices leaves it
    // expanded.
    setExpanded(isExpanded || unreadOnly);
    editing.stop();
  };

  const tabs = hubFilterTabs.map(({ key, labelKey }) => ({
    key,
    label: t(labelKey),
    disabled: isRMUser && key === HubTopic.TRANSACTIONS,
  }));
  const manage = {
    label: t('manageNotificationsButton'),
    onClick: isRMUser ? refuseManager : onManageNotifications,
    isGreyed: isRMUser,
  };

  // The key of the list joins tab and view, so a change of either mounts a new list without the
  // old one's inner state. A failure does not hide notices that are already there, but it does
  // suppress the empty card, which would wrongly suggest that there are none.
  return (
    <div className={styles.hub__container} aria-busy={isLoading}>
      <HubFilterTabs
        items={tabs}
        activeKey={activeTopic}
        onChange={chooseTab}
        onDisabledClick={refuseManager}
      />
      {isRegistered && ofTab.length > 0 && (
        <NotificationActionBar editing={editing}>
          <ViewDropdown isUnreadOnly={isUnreadOnly} onChange={chooseView} />
        </NotificationActionBar>
      )}
      {hasFailed && <ListFailure onRetry={onRetry} />}
      {hasList && (
        <NotificationList
          key={`${activeTopic} ${isUnreadOnly}`}
          notificationList={isExpanded || editing.isEditing ? visible : visible.slice(0, FOLDED_LENGTH)}
          editing={editing}
          activeNotificationId={activeNotificationId}
          onItemClick={onItemClick}
        />
      )}
      {!hasList && !isLoading && !hasFailed && (
        <InfoCard
          icon={<EmptyInboxIllustration aria-hidden />}
          title={t(isRegistered ? 'emptyException' : 'notEnableExceptionTitle')}
        />
      )}
      <NotificationFooter
        editing={editing}
        canMarkAsRead={editing.hasUnreadSelected}
        hasBorder={notificationList.length > 0}
        action={isRegistered ? manage : { label: t('turnOnButton'), onClick: () => onTurnOn?.() }}
      />
      <DeleteToast count={editing.deletedCount} />
      <DeleteDialog
        editing={editing}
        word={(key) => ({
          title: t('deleteDialog.title', { key }),
          cancel: t('deleteDialog.cancel'),
          confirm: t('deleteDialog.confirm'),
        })}
      />
      <RmErrorDialog showDialogError={isRmRefused} onClose={() => setRmRefused(false)} />
      {(isLoading || isSwitching || editing.isBusy) && <LoadingOverlay />}
    </div>
  );
}
