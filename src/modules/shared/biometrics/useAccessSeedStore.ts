import { create } from 'zustand';
import { onSessionEnd } from '@/services/session/sessionNumber';

interface AccessSeedState {
  accessSeed: string | undefined;
  setAccessSeed: (accessSeed: string | undefined) => void;
  getAccessSeed: () => string | undefined;
  clearAccessSeed: () => void;
}

/** The seed that the phone released last, for the log-in token that is stored next; in memory only. */
export const useAccessSeedStore = create<AccessSeedState>()((set, get) => ({
  accessSeed: undefined,
  setAccessSeed: (accessSeed) => set({ accessSeed }),
  getAccessSeed: () => get().accessSeed,
  clearAccessSeed: () => set({ accessSeed: undefined }),
}));

onSessionEnd(() => useAccessSeedStore.getState().clearAccessSeed());
