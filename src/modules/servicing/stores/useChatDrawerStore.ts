import { create } from 'zustand';

interface ChatDrawerState {
  shouldDrawerOpen: boolean;
  setShouldDrawerOpen: (shouldDrawerOpen: boolean) => void;
}

/** Whether the contact tab asks what the client wants to chat about. */
export const useChatDrawerStore = create<ChatDrawerState>()((set) => ({
  shouldDrawerOpen: false,
  setShouldDrawerOpen: (shouldDrawerOpen) => set({ shouldDrawerOpen }),
}));
