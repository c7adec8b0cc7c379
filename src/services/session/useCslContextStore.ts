import { create } from 'zustand';

type CslContext = Readonly<Record<string, unknown>>;

interface CslContextState {
  context: CslContext;
  setCslContext: (context: CslContext) => void;
  updateCslContext: (context: CslContext) => void;
}

export const useCslContextStore = create<CslContextState>()((set) => ({
  context: {},
  setCslContext: (context) => set({ context }),
  updateCslContext: (fields) => set(({ context }) => ({ context: { ...context, ...fields } })),
}));
