import { create } from 'zustand';

export interface AppContext {
  /** Seconds by which the server's clock is ahead of the device's. */
  unixTimeOffset?: number;
}

interface AppContextState {
  context: AppContext;
  getAppContext: () => AppContext;
  resetAppContext: () => void;
  setAppContext: (context: AppContext) => void;
  updateAppContext: (context: AppContext) => void;
}

export const useAppContextStore = create<AppContextState>()((set, get) => ({
  context: {},
  getAppContext: () => get().context,
  resetAppContext: () => set({ context: {} }),
  setAppContext: (context) => set({ context }),
  updateAppContext: (fields) => set(({ context }) => ({ context: { ...context, ...fields } })),
}));

const { getAppContext, resetAppContext, setAppContext, updateAppContext } = useAppContextStore.getState();
const operations = { getAppContext, resetAppContext, setAppContext, updateAppContext };

export function useAppContext() {
  return operations;
}
