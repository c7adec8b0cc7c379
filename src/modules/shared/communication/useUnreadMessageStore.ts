import { create } from 'zustand';

export interface UnreadMessages {
  /** From the client's relationship manager. */
  relvo: number;
  /** From the bank's agents. */
  c2Chat: number;
}

interface UnreadMessageState {
  unreadMessages: UnreadMessages;
  getUnreadMessages: () => UnreadMessages;
  /** A count that is missing is 0. */
  setUnreadMessages: (counts: Partial<UnreadMessages>) => void;
  getHasUnreadMessages: () => boolean;
  resetUnreadMessageStore: () => void;
}

const NONE: UnreadMessages = { relvo: 0, c2Chat: 0 };

/** How many chat messages the client has not read, as of the last count; in memory only. */
export const useUnreadMessageStore = create<UnreadMessageState>()((set, get) => ({
  unreadMessages: NONE,
  getUnreadMessages: () => get().unreadMessages,
  setUnreadMessages: ({ relvo = 0, c2Chat = 0 }) => set({ unreadMessages: { relvo, c2Chat } }),
  getHasUnreadMessages: () => {
    const { relvo, c2Chat } = get().unreadMessages;
    return relvo > 0 || c2Chat > 0;
  },
  resetUnreadMessageStore: () => set({ unreadMessages: NONE }),
}));
