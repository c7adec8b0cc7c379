import { create } from 'zustand';

interface RelvoRetryState {
  retryCount: number;
  setRetryCount: (retryCount: number) => void;
  resetRetryCount: () => void;
}

/** How often the token of the relationship manager's chat could not be had since the log-in. */
export const useRelvoRetryStore = create<RelvoRetryState>()((set) => ({
  retryCount: 0,
  setRetryCount: (retryCount) => set({ retryCount }),
  resetRetryCount: () => set({ retryCount: 0 }),
}));
