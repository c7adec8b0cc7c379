import { create } from 'zustand';

/** The private-bank back end's answer to the log-in. */
export interface LegacyContext {
  typeOfChangePWD?: string;
  segmentCode?: string;
  userType?: string;
  identityHash?: string;
  [field: string]: unknown;
}

interface LegacyContextState {
  context: LegacyContext;
  getLegacyContext: () => LegacyContext;
  resetLegacyContext: () => void;
  setLegacyContext: (context: LegacyContext) => void;
  updateLegacyContext: (context: LegacyContext) => void;
}

export const useLegacyContextStore = create<LegacyContextState>()((set, get) => ({
  context: {},
  getLegacyContext: () => get().context,
  resetLegacyContext: () => set({ context: {} }),
  setLegacyContext: (context) => set({ context }),
  updateLegacyContext: (fields) => set(({ context }) => ({ context: { ...context, ...fields } })),
}));

const { getLegacyContext, resetLegacyContext, setLegacyContext, updateLegacyContext } =
  useLegacyContextStore.getState();
const operations = { getLegacyContext, resetLegacyContext, setLegacyContext, updateLegacyContext };

export function useLegacyContext() {
  return operations;
}
