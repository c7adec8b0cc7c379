import { create } from 'zustand';

interface PendingRouteState {
  /** The refused route, with its query, that is resumed after the log-in. */
  pendingAuthenticatedRoutePath: string | null;
  setPendingAuthenticatedRoutePath: (path: string) => void;
  resetPendingAuthenticatedRoutePath: () => void;
  /** Where the navigation hook was last asked to go, before any guard had its say. */
  currentRoutingPath: string;
  setCurrentRoutingPath: (path: string) => void;
  resetCurrentRoutingPath: () => void;
}

export const usePendingRouteStore = create<PendingRouteState>()((set) => ({
  pendingAuthenticatedRoutePath: null,
  setPendingAuthenticatedRoutePath: (path) => set({ pendingAuthenticatedRoutePath: path }),
  resetPendingAuthenticatedRoutePath: () => set({ pendingAuthenticatedRoutePath: null }),
  currentRoutingPath: '',
  setCurrentRoutingPath: (path) => set({ currentRoutingPath: path }),
  resetCurrentRoutingPath: () => set({ currentRoutingPath: '' }),
}));
