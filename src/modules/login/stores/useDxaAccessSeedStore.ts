import { create } from 'zustand';

interface DxaAccessSeedState {
  /** What the phone gives after a biometric prompt; the stored log-in token is encrypted under it. */
  accessSeed?: string;
  setAccessSeed: (accessSeed: string) => void;
  getAccessSeed: () => string | undefined;
  clearAccessSeed: () => void;
}

export const useDxaAccessSeedStore = create<DxaAccessSeedState>()((set, get) => ({
  accessSeed: undefined,
  setAccessSeed: (accessSeed) => set({ accessSeed }),
  getAccessSeed: () => get().accessSeed,
  clearAccessSeed: () => set({ accessSeed: undefined }),
}));
