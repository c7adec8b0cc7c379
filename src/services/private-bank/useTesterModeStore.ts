import { create } from 'zustand';
import { isSessionOpen } from '@/services/session/useAuthStatusStore';

interface TesterModeState {
  /** While true, private-bank calls are answered from the modules' tester tables. */
  isTesterMode: boolean;
  /** Changes nothing while somebody is logged in: a tester's session is his to its end, and nobody else's becomes one. */
  setTesterMode: (isTesterMode: boolean) => void;
  resetTesterMode: () => void;
}

export const useTesterModeStore = create<TesterModeState>()((set) => {
  const setTesterMode = (isTesterMode: boolean) => {
    if (!isSessionOpen()) set({ isTesterMode });
  };
  return { isTesterMode: false, setTesterMode, resetTesterMode: () => setTesterMode(false) };
});
