/*
 * Draws the inbox from a list and callbacks that the caller supplies, and stores no notices
 * itself. The topic in the communication hub store filters the list, and the filtered part goes to
 * useNotificationEditing. The editing object it returns is the state shared by the action bar, the
 * list, the footer, the toast and the delete dialog. During the first load the body and the footer
 * are left out, and an overlay is shown.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { CaretLeft } from '@/icons/CaretLeft';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { LoadingOverlay } from '../../common/LoadingOverlay';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { EmptyInboxIllustration, NotificationsOffIllustration } from '../artwork/inboxIllustrations';
import { DeleteDialog } from '../list/DeleteDialog';
import { DeleteToast } from '../list/DeleteToast';
import { InfoCard } from '../list/InfoCard';
import { ListFailure } from '../list/ListFailure';
import { NotificationActionBar } from '../list/NotificationActionBar';
import { NotificationFooter } from '../list/NotificationFooter';
import { NotificationList } from '../list/NotificationList';
import { useListTexts } from '../list/useListTexts';
import { type NotificationChanges, useNotificationEditing } from '../list/useNotificationEditing';
import { filterByTopic } from '../topics';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { alertIcon } from './alertIcon';
import styles from './CommonNotificationView.module.css';
import { FilterBar } from './FilterBar';

interface CommonNotificationViewProps extends NotificationChanges {
  isRegistered: boolean;
  /** There is nothing to show yet. */
  isLoading: boolean;
  hasFailed: boolean;
  notificationList: readonly InboxNotification[];
  onRetry: () => void;
  onTurnOn?: () => void;
  onManageAlert: () => void;
}

/** The inbox, wherever its notices are kept. */
export function CommonNotificationView({
  isRegistered,
  isLoading,
  hasFailed,
  notificationList,
  onRetry,
  onTurnOn,
  onManageAlert,
  ...changes
}: CommonNotificationViewProps) {
  const t = useListTexts();
  const backLabel = useTranslation().t('pages.common.back');
  const { openPage, navigateToDetail } = useNotificationNavigation();
  const { activeTopic, setActiveTopic, moduleRootFrom } = useCommunicationHubStore();
  const shown = useMemo(() => filterByTopic(notificationList, activeTopic), [notificationList, activeTopic]);
  // It gets the filtered notices and not the whole list, together with the callbacks left over
  // from the props.
  const editing = useNotificationEditing(shown, changes);

  const chooseFilter = (key: string) => {
    setActiveTopic(key);
    // A selection made under the former filter could hold notices that are no longer shown, so the
    // editing ends with the change.
    editing.stop();
  };

  // The order of the checks matters: a missing registration goes before a failure, and a failure
  // before emptiness, so a failed load is not told as an empty inbox.
  const drawBody = () => {
    if (!isRegistered) {
      const icon = <NotificationsOffIllustration aria-hidden />;
      return (
        <InfoCard
          icon={icon}
          title={t('notEnableExceptionTitle')}
          description={t('notEnableExceptionText')}
        />
      );
    }
    if (hasFailed) return <ListFailure onRetry={onRetry} />;
    // Judged after the filter, so a topic without notices shows this even when others have some.
    // The filter bar looks at the whole list and stays, which leaves a way back.
    if (shown.length === 0)
      return <InfoCard icon={<EmptyInboxIllustration aria-hidden />} title={t('emptyException')} />;
    // The key makes React build the list anew for each topic, so no state inside it outlives a
    // change of filter. With 2 of 7 notices shown, the text gets 2 as its key and 7 as its sum.
    return (
      <>
        <NotificationActionBar editing={editing}>
          <p>{t('counts', { key: shown.length, sum: notificationList.length })}</p>
        </NotificationActionBar>
        <NotificationList
          key={activeTopic}
          notificationList={shown}
          editing={editing}
          onItemClick={navigateToDetail}
        />
      </>
    );
  };

  const manage = { label: t('manageAlertButton'), onClick: onManageAlert };
  // A caller whose inbox is always registered need not pass onTurnOn, since this action is then
  // not shown.
  const turnOn = { label: t('turnOnButton'), onClick: () => onTurnOn?.() };
  // The overlay also covers a change under way, with the list still drawn. The toast gets 1 for
  // any positive number of deleted notices and 0 for none.
  return (
    <div className={styles.notification__container} aria-busy={isLoading}>
      <div className={styles.header}>
        <button
          type="button"
          className={styles.backButton}
          aria-label={backLabel}
          onClick={() => openPage(moduleRootFrom)}
        >
          <CaretLeft width={24} height={24} aria-hidden />
        </button>
        {isRegistered && notificationList.length > 0 && (
          <FilterBar activeKey={activeTopic} notificationList={notificationList} onChange={chooseFilter} />
        )}
      </div>
      {!isLoading && drawBody()}
      {!isLoading && (
        <NotificationFooter
          editing={editing}
          canMarkAsRead={editing.selectedIds.size > 0}
          action={isRegistered ? manage : turnOn}
        />
      )}
      <DeleteToast count={Math.min(editing.deletedCount, 1)} />
      <DeleteDialog
        editing={editing}
        word={(key) => ({
          ...alertIcon,
          title: t('confirm-dialog.title'),
          content: t('confirm-dialog.content', { key }),
          cancel: t('confirm-dialog.action.cancel'),
          confirm: t('confirm-dialog.action.delete'),
        })}
      />
      {(isLoading || editing.isBusy) && <LoadingOverlay />}
    </div>
  );
}
