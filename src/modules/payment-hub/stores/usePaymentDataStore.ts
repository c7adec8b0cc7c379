/*
 * Keeps what the payment landing shows, namely its cards, links and tabs, along with the state of
 * their request and the view's own settings. `setActionsData` turns an answer with gaps into plain
 * lists, so readers of the store need no null checks for them. The reset covers both the data and
 * the request tracker.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type {
  ActionsData,
  ManageLinkGroup,
  PaymentNavigationItem,
  PaymentSubMenu,
} from '../records/actionRecords';
import { NOT_ASKED, type RequestState } from './requestState';

interface PaymentData {
  navigationList: PaymentNavigationItem[];
  subNavigationList: PaymentNavigationItem[];
  manageLinks: ManageLinkGroup[];
  tabs: string[];
  actionsDataLoaded: boolean;
  actionsRequest: RequestState;
  /** The empty record while none is open. */
  activeSubMenu: PaymentSubMenu;
  activeTab: string;
  /** The height of the navigation area, by which the tabs are lifted. */
  offsetHeight: number;
  isFullScreen: boolean;
}

interface PaymentDataState extends PaymentData {
  setActionsData: (data: ActionsData) => void;
  setActionsDataLoaded: (isLoaded: boolean) => void;
  setActionsRequest: (request: RequestState) => void;
  setActiveSubMenu: (subMenu: PaymentSubMenu) => void;
  setActiveTab: (key: string) => void;
  setOffsetHeight: (height: number) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
  resetPaymentDataStore: () => void;
}

/**
 * Shared by the first state and each reset, so its lists and records must be replaced through the
 * setters, not changed in place.
 */
const INITIAL: PaymentData = {
  navigationList: [],
  subNavigationList: [],
  manageLinks: [],
  tabs: [],
  actionsDataLoaded: false,
  actionsRequest: NOT_ASKED,
  activeSubMenu: {},
  activeTab: '',
  offsetHeight: 0,
  isFullScreen: false,
};

const DEFAULT_TABS = ['transactions', 'scheduled', 'manage'];

export const latestActionsRequest = createLatestRequest();

/** The cards and tabs of the landing, and how it stands. */
export const usePaymentDataStore = create<PaymentDataState>()((set) => ({
  ...INITIAL,
  // The default for `tabs` applies to undefined alone, and null goes on to `?? []`. So {} yields
  // the three default tabs, while { tabs: null } yields an empty list. The active tab is left as
  // it was.
  setActionsData: ({ navigationList, subNavigationList, manageLinks, tabs = DEFAULT_TABS }) =>
    set({
      navigationList: navigationList ?? [],
      subNavigationList: subNavigationList ?? [],
      manageLinks: manageLinks ?? [],
      tabs: tabs ?? [],
    }),
  setActionsDataLoaded: (actionsDataLoaded) => set({ actionsDataLoaded }),
  setActionsRequest: (actionsRequest) => set({ actionsRequest }),
  setActiveSubMenu: (activeSubMenu) => set({ activeSubMenu }),
  setActiveTab: (activeTab) => set({ activeTab }),
  setOffsetHeight: (offsetHeight) => set({ offsetHeight }),
  setIsFullScreen: (isFullScreen) => set({ isFullScreen }),
  resetPaymentDataStore() {
    latestActionsRequest.reset();
    set(INITIAL);
  },
}));
