import { create } from 'zustand';
import type { GenericDialogOptions } from './dialogQueue';

interface GlobalComponentsState {
  isLoading: boolean;
  /** Shown under the loading animation. */
  message: string | undefined;
  /** The queue in display order; the first entry is on screen. */
  pendingActionDialogs: readonly GenericDialogOptions[];
  setLoading: (isLoading: boolean) => void;
  setMessage: (message: string | undefined) => void;
  resetMessage: () => void;
  setPendingActionDialogs: (dialogs: readonly GenericDialogOptions[]) => void;
  getPendingActionDialogs: () => readonly GenericDialogOptions[];
  /** Before all others, whatever their priority. */
  pushDialog: (dialog: GenericDialogOptions) => void;
  popDialog: () => void;
  clearDialogs: () => void;
}

/** The one queue of dialogs and the one loading overlay of the application; held in memory only. */
export const useGlobalComponentsStore = create<GlobalComponentsState>()((set, get) => ({
  isLoading: false,
  message: undefined,
  pendingActionDialogs: [],
  setLoading: (isLoading) => set({ isLoading }),
  setMessage: (message) => set({ message }),
  resetMessage: () => set({ message: undefined }),
  setPendingActionDialogs: (dialogs) => set({ pendingActionDialogs: [...dialogs] }),
  getPendingActionDialogs: () => get().pendingActionDialogs,
  pushDialog: (dialog) => set({ pendingActionDialogs: [dialog, ...get().pendingActionDialogs] }),
  popDialog: () => set({ pendingActionDialogs: get().pendingActionDialogs.slice(1) }),
  clearDialogs: () => set({ pendingActionDialogs: [] }),
}));
