import { create } from 'zustand';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';
import type { ServerNotification } from '../records/notificationRecords';

interface ServerNotificationState {
  notificationItems: readonly ServerNotification[];
  totalCount: number;
  unReadCount: number;
  status: LoadStatus | undefined;
}

/** The bell's list, as last heard of. It stays while it is loaded again. */
export const useServerNotificationStore = create<ServerNotificationState>()(() => ({
  notificationItems: [],
  totalCount: 0,
  unReadCount: 0,
  status: undefined,
}));

export const serverNotificationRequest = createLatestRequest();
