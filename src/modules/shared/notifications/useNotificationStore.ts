import { create } from 'zustand';
import { onSessionEnd } from '@/services/session/sessionNumber';
import type { InboxNotification } from './InboxNotification';

type PendingTask = () => void;

interface NotificationState {
  notifications: readonly InboxNotification[];
  setNotifications: (notifications: readonly InboxNotification[]) => void;
  resetNotifications: () => void;
  /** Lets the log-in go on that waits for the client to answer the invitation to register. */
  notificationProcessPendingTask: PendingTask | undefined;
  setNotificationProcessPendingTask: (task: PendingTask | undefined) => void;
}

/** The client's one list of notifications; in memory only. */
export const useNotificationStore = create<NotificationState>()((set) => ({
  notifications: [],
  setNotifications: (notifications) => set({ notifications }),
  resetNotifications: () => set({ notifications: [] }),
  notificationProcessPendingTask: undefined,
  setNotificationProcessPendingTask: (task) => set({ notificationProcessPendingTask: task }),
}));

onSessionEnd(() => {
  const { resetNotifications, setNotificationProcessPendingTask } = useNotificationStore.getState();
  resetNotifications();
  setNotificationProcessPendingTask(undefined);
});
