/*
 * Holds two lists of payments, the made and the scheduled, each with its own loaded flag, request
 * state and request tracker, so that one can load or fail without touching the other. The selected
 * payment, the open flag and the detail requirement are shared by both and together drive the
 * receipt. The reset covers the trackers and the data in one go.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { PaymentHistoryGroup, PaymentHistoryItem } from '../records/historyRecords';
import { NOT_ASKED, type RequestState } from './requestState';

export const ScheduledHistoryType = { ALL: 'ALL', ONE_OFF: 'ONE_OFF', RECURRING: 'RECURRING' } as const;

interface PaymentHistoryData {
  paymentHistory: PaymentHistoryGroup[];
  historyLoaded: boolean;
  historyRequest: RequestState;
  scheduledHistory: PaymentHistoryGroup[];
  scheduledTabs: string[];
  scheduledActiveTab: string;
  scheduledHistoryLoaded: boolean;
  scheduledRequest: RequestState;
  selectedPaymentHistory: PaymentHistoryItem;
  isTransactionDetailOpen: boolean;
  /** Whether a receipt needs more than its row holds; the last answer for either list decides. */
  isRequireDetailCall: boolean;
}

interface PaymentHistoryState extends PaymentHistoryData {
  setPaymentHistory: (groups: PaymentHistoryGroup[]) => void;
  setHistoryLoaded: (isLoaded: boolean) => void;
  setHistoryRequest: (request: RequestState) => void;
  setScheduledHistory: (groups: PaymentHistoryGroup[], tabs?: string[]) => void;
  setScheduledActiveTab: (key: string) => void;
  setScheduledHistoryLoaded: (isLoaded: boolean) => void;
  setScheduledRequest: (request: RequestState) => void;
  setSelectedPaymentHistory: (item: PaymentHistoryItem) => void;
  setIsTransactionDetailOpen: (isOpen: boolean) => void;
  setIsRequireDetailCall: (isRequired: boolean) => void;
  resetPaymentHistoryStore: () => void;
}

const INITIAL: PaymentHistoryData = {
  paymentHistory: [],
  historyLoaded: false,
  historyRequest: NOT_ASKED,
  scheduledHistory: [],
  scheduledTabs: [],
  scheduledActiveTab: ScheduledHistoryType.ALL,
  scheduledHistoryLoaded: false,
  scheduledRequest: NOT_ASKED,
  selectedPaymentHistory: {},
  isTransactionDetailOpen: false,
  isRequireDetailCall: false,
};

/**
 * Two trackers, because with a single one a request for the scheduled list would outdate one for
 * the history.
 */
export const latestHistoryRequest = createLatestRequest();
export const latestScheduledRequest = createLatestRequest();

/** What the client has paid and has scheduled, and the payment whose receipt he looks at. */
export const usePaymentHistoryStore = create<PaymentHistoryState>()((set) => ({
  ...INITIAL,
  setPaymentHistory: (paymentHistory) => set({ paymentHistory }),
  setHistoryLoaded: (historyLoaded) => set({ historyLoaded }),
  setHistoryRequest: (historyRequest) => set({ historyRequest }),
  // Leaving out the tabs empties them; the former ones are not kept, and the active tab does not
  // change.
  setScheduledHistory: (scheduledHistory, scheduledTabs = []) => set({ scheduledHistory, scheduledTabs }),
  setScheduledActiveTab: (scheduledActiveTab) => set({ scheduledActiveTab }),
  setScheduledHistoryLoaded: (scheduledHistoryLoaded) => set({ scheduledHistoryLoaded }),
  setScheduledRequest: (scheduledRequest) => set({ scheduledRequest }),
  // `useShownTransaction` compares the item by identity: a fresh copy of the same payment, set
  // while the sheet is open, starts a new detail request where one is required.
  setSelectedPaymentHistory: (selectedPaymentHistory) => set({ selectedPaymentHistory }),
  // The selection outlasts closing, so the receipt keeps its content.
  setIsTransactionDetailOpen: (isTransactionDetailOpen) => set({ isTransactionDetailOpen }),
  setIsRequireDetailCall: (isRequireDetailCall) => set({ isRequireDetailCall }),
  resetPaymentHistoryStore() {
    latestHistoryRequest.reset();
    latestScheduledRequest.reset();
    // The merge keeps the setters and puts back each data field, the open flag included.
    set(INITIAL);
  },
}));
