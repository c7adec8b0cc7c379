/*
 * Holds the payees with their tabs and buttons, the state of their request, and the drawer's
 * selection. The setters write separate slices, so loading code has to set the data, the loaded
 * flag and the request state each in turn.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { MyPayee, MyPayeeGroup, MyPayeeListAction } from '../records/payeeRecords';
import { NOT_ASKED, type RequestState } from './requestState';

export const MyPayeeType = { ALL: 'all' } as const;

interface MyPayeesData {
  myPayees: MyPayeeGroup[];
  quickActions: MyPayeeListAction[];
  myPayeeTabs: string[];
  myPayeesLoaded: boolean;
  myPayeesRequest: RequestState;
  selectedMyPayee: MyPayee;
  myPayeeActiveTab: string;
  isMyPayeeDetailOpen: boolean;
}

interface MyPayeesState extends MyPayeesData {
  setMyPayeesData: (data: {
    myPayees?: MyPayeeGroup[];
    quickActions?: MyPayeeListAction[];
    tabs?: string[];
  }) => void;
  setMyPayeesLoaded: (isLoaded: boolean) => void;
  setMyPayeesRequest: (request: RequestState) => void;
  setSelectedMyPayee: (payee: MyPayee) => void;
  setMyPayeeActiveTab: (key: string) => void;
  setIsMyPayeeDetailOpen: (isOpen: boolean) => void;
  resetMyPayeesStore: () => void;
}

const INITIAL: MyPayeesData = {
  myPayees: [],
  quickActions: [],
  myPayeeTabs: [],
  myPayeesLoaded: false,
  myPayeesRequest: NOT_ASKED,
  selectedMyPayee: {},
  myPayeeActiveTab: MyPayeeType.ALL,
  isMyPayeeDetailOpen: false,
};

/**
 * Lives outside the store, so the loading code and the reset can share one tracker.
 */
export const latestMyPayeesRequest = createLatestRequest();

/** The client's payees, and the one whose drawer he has opened. */
export const useMyPayeesStore = create<MyPayeesState>()((set) => ({
  ...INITIAL,
  // Replaces the three lists together: a part left out becomes empty instead of keeping its old
  // value, so { tabs: ['a'] } also clears payees and buttons.
  setMyPayeesData: ({ myPayees = [], quickActions = [], tabs = [] }) =>
    set({ myPayees, quickActions, myPayeeTabs: tabs }),
  setMyPayeesLoaded: (myPayeesLoaded) => set({ myPayeesLoaded }),
  setMyPayeesRequest: (myPayeesRequest) => set({ myPayeesRequest }),
  setSelectedMyPayee: (selectedMyPayee) => set({ selectedMyPayee }),
  setMyPayeeActiveTab: (myPayeeActiveTab) => set({ myPayeeActiveTab }),
  setIsMyPayeeDetailOpen: (isMyPayeeDetailOpen) => set({ isMyPayeeDetailOpen }),
  resetMyPayeesStore() {
    latestMyPayeesRequest.reset();
    // `set` merges, so the setters stay; a data field absent from `INITIAL` would keep its old
    // value.
    set(INITIAL);
  },
}));
