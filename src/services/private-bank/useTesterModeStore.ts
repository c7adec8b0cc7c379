import { create } from 'zustand';

interface TesterModeState {
  /** While true, private-bank calls are answered from the modules' tester tables. */
  isTesterMode: boolean;
  setTesterMode: (isTesterMode: boolean) => void;
  resetTesterMode: () => void;
}

export const useTesterModeStore = create<TesterModeState>()((set) => ({
  isTesterMode: false,
  setTesterMode: (isTesterMode) => set({ isTesterMode }),
  resetTesterMode: () => set({ isTesterMode: false }),
}));
