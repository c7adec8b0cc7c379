/*
 * Holds the notifications, their load status and one waiting task outside the components, so that
 * hooks share them. A load moves the status through 'loading' to 'loaded' or 'failed'. The end of
 * the session clears everything.
 */
import { create } from 'zustand';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';
import { onSessionEnd } from '@/services/session/sessionNumber';
import type { InboxNotification } from './InboxNotification';

type PendingTask = () => void;

interface NotificationState {
  notifications: readonly InboxNotification[];
  status: LoadStatus | undefined;
  setNotifications: (notifications: readonly InboxNotification[]) => void;
  resetNotifications: () => void;
  /** Lets the log-in go on that waits for the client to answer the invitation to register. */
  notificationProcessPendingTask: PendingTask | undefined;
  setNotificationProcessPendingTask: (task: PendingTask | undefined) => void;
}

export const notificationsRequest = createLatestRequest();

/** The client's one list of notifications; in memory only. */
export const useNotificationStore = create<NotificationState>()((set) => ({
  notifications: [],
  status: undefined,
  setNotifications: (notifications) => set({ notifications, status: 'loaded' }),
  // The request is reset too, since a load under way asks it whether its answer is still wanted.
  resetNotifications: () => {
    notificationsRequest.reset();
    set({ notifications: [], status: undefined });
  },
  notificationProcessPendingTask: undefined,
  setNotificationProcessPendingTask: (task) => set({ notificationProcessPendingTask: task }),
}));

// The waiting task is dropped, not run: running it would let the log-in go on after the session.
onSessionEnd(() => {
  const { resetNotifications, setNotificationProcessPendingTask } = useNotificationStore.getState();
  resetNotifications();
  setNotificationProcessPendingTask(undefined);
});
