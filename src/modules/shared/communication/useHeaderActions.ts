import { useNavigate } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useGetUnreadMessageCount } from './useGetUnreadMessageCount';
import { type UnreadMessages, useUnreadMessageStore } from './useUnreadMessageStore';

/** The tabs of the communication hub, as its path names them. */
export const CommunicationHubTab = { notification: '1', contact: '2' } as const;
export type CommunicationHubTab = (typeof CommunicationHubTab)[keyof typeof CommunicationHubTab];

/** The chat that the hub opens at once. */
export const DeeplinkActions = { RELVO: 'relvo', CLICK2CHAT: 'click2chat' } as const;
export type DeeplinkActions = (typeof DeeplinkActions)[keyof typeof DeeplinkActions];

/** The chat with unread messages, when it is only one. */
function chooseChat({ relvo, c2Chat }: UnreadMessages): DeeplinkActions | '' {
  if (relvo > 0 && c2Chat === 0) return DeeplinkActions.RELVO;
  if (c2Chat > 0 && relvo === 0) return DeeplinkActions.CLICK2CHAT;
  return '';
}

/** Where the bell and chat buttons of a page lead. While the page is there, the phone app may ask for a new count. */
export function useHeaderActions() {
  const { goto } = useRouterDirection(useNavigate());
  const { getUnreadMessageInfo } = useGetUnreadMessageCount();
  useSubscribeEvent({ eventType: AppEvent.TriggerUnreadMessage, listener: getUnreadMessageInfo });

  const openHub = (tab: CommunicationHubTab, search?: Record<string, string>): void =>
    goto(
      { pathname: `/communication-hub/${tab}`, module: ModuleName.SERVICING, search },
      { state: { transitionDirection: TransitionDirection.SlideDown } },
    );

  return {
    onBell: () => openHub(CommunicationHubTab.notification),
    onChat: () => {
      const { getUnreadMessages } = useUnreadMessageStore.getState();
      openHub(CommunicationHubTab.contact, { action: chooseChat(getUnreadMessages()) });
    },
  };
}
