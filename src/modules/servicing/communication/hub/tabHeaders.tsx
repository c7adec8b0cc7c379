/*
 * Draws the hub's two tab buttons. Each wrapper decides whether its tab is offered and whether
 * something is unread, and hands TabHeader a dot colour or false. The colour doubles as the name
 * of the CSS class.
 */
import { useEffect, useEffectEvent } from 'react';
import { useParams } from 'react-router';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CommunicationHubTab } from '@/modules/shared/communication/useHeaderActions';
import { useUnreadMessageStore } from '@/modules/shared/communication/useUnreadMessageStore';
import { useNotificationData } from '@/modules/shared/notifications/useNotificationData';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useListTexts } from '../../notifications/list/useListTexts';
import { useContactTexts } from '../useContactTexts';
import styles from './CommunicationHub.module.css';

interface TabHeaderProps {
  active: boolean;
  onClick: () => void;
}

function TabHeader({
  tab,
  dot,
  active,
  onClick,
}: TabHeaderProps & { tab: string; dot: 'green' | 'red' | false }) {
  // Read even when no dot is due, because hooks must not be called conditionally.
  const unread = useListTexts()('unreadOption');
  return (
    <button
      type="button"
      className={joinClasses(styles.tab, active && styles.active)}
      aria-current={active}
      onClick={onClick}
    >
      {useContactTexts('tab')(tab)}
      {dot && <span className={joinClasses(styles.dot, styles[dot])} role="img" aria-label={unread} />}
    </button>
  );
}

export function NotificationTabHeader(props: TabHeaderProps) {
  const { showNotification, hasUnreadNotification, fetchNotifications } = useNotificationData();
  // This is the tab in the address, not the one now shown: a tap that only changes the hub's state
  // does not fetch.
  const opensOnContact = useParams().selectedTab === CommunicationHubTab.contact;

  // The inbox, which would load the notices, is not open.
  const updateDot = useEffectEvent(() => void fetchNotifications());
  // The effect event keeps fetchNotifications out of the dependencies, so a new function identity
  // does not cause another fetch.
  useEffect(() => {
    if (opensOnContact) updateDot();
  }, [opensOnContact]);

  return (
    showNotification && <TabHeader {...props} tab="notification" dot={hasUnreadNotification && 'green'} />
  );
}

export function ContactTabHeader(props: TabHeaderProps) {
  // The selector yields a boolean, so the header redraws when that flips and not with each new
  // message.
  const hasUnread = useUnreadMessageStore((store) => store.getHasUnreadMessages());
  const isOffered = useConfig().isConfigEnabled(ModuleName.SERVICING, 'enableContactSupport');
  return isOffered && <TabHeader {...props} tab="contact" dot={hasUnread && 'red'} />;
}
