import { create } from 'zustand';

interface RelvoOtpDialogState {
  isOpen: boolean;
  showOtpDialog: () => void;
  hideOtpDialog: () => void;
}

/** Whether the chat's code page lies over the application; only in a browser, where it is no route. */
export const useRelvoOtpDialogStore = create<RelvoOtpDialogState>()((set) => ({
  isOpen: false,
  showOtpDialog: () => set({ isOpen: true }),
  hideOtpDialog: () => set({ isOpen: false }),
}));
