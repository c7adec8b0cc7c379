import { create } from 'zustand';
import type { LegacyNavigation } from '@/services/legacy/LegacyNavigation';

/** A page of the legacy online banking, or else a function of another system. */
export interface PaymentVirtualRoute {
  legacyFunction?: LegacyNavigation;
  targetSystem?: string;
  targetFunction?: string;
  targetWebview?: string;
  showCustomCloseBtn?: boolean;
}

interface PaymentVirtualRoutesState {
  virtualRoute: PaymentVirtualRoute | null;
  setVirtualRoute: (virtualRoute: PaymentVirtualRoute | null) => void;
}

/** The route that waits for `PaymentVirtualRoutesHandler`. */
export const usePaymentVirtualRoutesStore = create<PaymentVirtualRoutesState>()((set) => ({
  virtualRoute: null,
  setVirtualRoute: (virtualRoute) => set({ virtualRoute }),
}));
