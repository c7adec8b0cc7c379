import { useChatDrawerStore } from './useChatDrawerStore';
import { useCommunicationHubStore } from './useCommunicationHubStore';
import { useNotificationDetailStore } from './useNotificationDetailStore';
import { useRelvoRetryStore } from './useRelvoRetryStore';
import { serverNotificationRequest, useServerNotificationStore } from './useServerNotificationStore';

/** Forgets the client's notices and what he did with the chats. */
export function clearCommunicationStores(): void {
  serverNotificationRequest.reset();
  useServerNotificationStore.setState(useServerNotificationStore.getInitialState());
  useCommunicationHubStore.setState(useCommunicationHubStore.getInitialState());
  useNotificationDetailStore.getState().clearDocument();
  useChatDrawerStore.getState().setShouldDrawerOpen(false);
  useRelvoRetryStore.getState().resetRetryCount();
}
