import { create } from 'zustand';

interface CryptoState {
  piFlag: boolean;
  setPiFlag: (piFlag: boolean) => void;
}

export const useCryptoStore = create<CryptoState>()((set) => ({
  piFlag: false,
  setPiFlag: (piFlag) => set({ piFlag }),
}));

const resetPiFlag = (): void => useCryptoStore.getState().setPiFlag(false);

/** The session's PI flag; log-out takes it back. */
export function useCrypto() {
  const { piFlag, setPiFlag } = useCryptoStore();
  return { piFlag, setPiFlag, resetPiFlag };
}
