/*
 * Shows the inbox or the contact page below two tab headers. The address gives only the first tab;
 * after that the choice lives in local state, and a tap leaves the address alone unless a chat
 * action is in the query. When the notification hub is the data source, the inbox tab hands over
 * to that page and nothing is drawn here.
 */
import { useEffect, useState } from 'react';
import { useParams, useSearchParams } from 'react-router';
import { CommunicationHubTab, DeeplinkActions } from '@/modules/shared/communication/useHeaderActions';
import { isMember } from '@/services/environment/environment';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { CloseButton } from '../../notifications/CloseButton';
import { NotificationInboxRouter } from '../../notifications/inbox/NotificationInboxRouter';
import {
  NotificationDataSource,
  useNotificationDataSource,
} from '../../notifications/NotificationDataSource';
import { NotificationRoutes } from '../../notifications/NotificationRoutes';
import { useNotificationNavigation } from '../../notifications/useNotificationNavigation';
import { useRememberModuleRoot } from '../../notifications/useRememberModuleRoot';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { Contact } from '../contact/Contact';
import styles from './CommunicationHub.module.css';
import { ContactTabHeader, NotificationTabHeader } from './tabHeaders';

/**
 * Replacing the history entry keeps Back from returning to an address that would redirect once
 * more.
 */
const IN_PLACE = { replace: true, state: { transitionDirection: TransitionDirection.None } };

/** The inbox and the ways to reach the bank, as two tabs. */
export function CommunicationHub() {
  const [query] = useSearchParams();
  const { openPage } = useNotificationNavigation();
  const [tab, setTab] = useState(useParams().selectedTab ?? CommunicationHubTab.notification);
  const showsInbox = tab === CommunicationHubTab.notification;
  useRememberModuleRoot(query.get('from'));

  const isAtBell = useNotificationDataSource() === NotificationDataSource.NOTIFICATION_HUB && showsInbox;
  // Navigation has to wait for an effect, as rendering must stay free of side effects. Returning
  // null below keeps the inbox from mounting in the meantime.
  useEffect(() => {
    if (isAtBell) openPage(NotificationRoutes.HUB, undefined, IN_PLACE);
  }, [isAtBell, openPage]);

  // A known action in the query leads to a new address; with any other value, or none, a change of
  // state is enough.
  const chooseContact = () => {
    // The page opens anew without the query, whose chat the entries would start a second time.
    if (isMember(DeeplinkActions, query.get('action')))
      openPage(`/communication-hub/${CommunicationHubTab.contact}`, undefined, IN_PLACE);
    else setTab(CommunicationHubTab.contact);
  };

  const close = () => {
    // getState() reaches the action without subscribing the hub, so a change of topic does not
    // redraw it.
    useCommunicationHubStore.getState().setActiveTopic();
    openPage('/');
  };

  if (isAtBell) return null;
  return (
    <div className={styles.communicationHubContainer}>
      <header className={styles.header}>
        <div className={styles.tabs}>
          <NotificationTabHeader
            active={showsInbox}
            onClick={() => setTab(CommunicationHubTab.notification)}
          />
          <ContactTabHeader active={!showsInbox} onClick={chooseContact} />
        </div>
        <CloseButton className={styles.close} onClick={close} />
      </header>
      {showsInbox ? <NotificationInboxRouter /> : <Contact />}
    </div>
  );
}
