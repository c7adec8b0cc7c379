import { create } from 'zustand';

interface ScreenshotControlState {
  /** Whether the client lets screenshots of the app be taken. */
  isEnabled: boolean;
  setIsEnable: (isEnabled: boolean) => void;
}

export const useScreenshotControlStore = create<ScreenshotControlState>()((set) => ({
  isEnabled: true,
  setIsEnable: (isEnabled) => set({ isEnabled }),
}));
