import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { Service, ServiceCategory } from './serviceRecords';

interface ServicingState {
  /** The one that was pressed last. */
  activeCategory: ServiceCategory;
  servicingData: readonly Service[];
  servicingDataLoaded: boolean;
  /** The groups of the landing and of the settings pages. */
  systemData: readonly Service[];
  systemLoaded: boolean;
  /** The last request for them has failed. */
  systemFailed: boolean;
  setActiveCategory: (activeCategory: ServiceCategory) => void;
  setServicingData: (servicingData: readonly Service[]) => void;
  setServicingDataLoaded: (servicingDataLoaded: boolean) => void;
  setSystemData: (systemData: readonly Service[]) => void;
  setSystemLoaded: (systemLoaded: boolean) => void;
  setSystemFailed: (systemFailed: boolean) => void;
  resetServicingStore: () => void;
  resetSystemDataStore: () => void;
}

const NO_SERVICING_DATA = { activeCategory: {}, servicingData: [], servicingDataLoaded: false };
const NO_SYSTEM_DATA = { systemData: [], systemLoaded: false, systemFailed: false };

export const systemDataRequest = createLatestRequest();

export const useServicingStore = create<ServicingState>()((set) => ({
  ...NO_SERVICING_DATA,
  ...NO_SYSTEM_DATA,
  setActiveCategory: (activeCategory) => set({ activeCategory }),
  setServicingData: (servicingData) => set({ servicingData }),
  setServicingDataLoaded: (servicingDataLoaded) => set({ servicingDataLoaded }),
  setSystemData: (systemData) => set({ systemData }),
  setSystemLoaded: (systemLoaded) => set({ systemLoaded }),
  setSystemFailed: (systemFailed) => set({ systemFailed }),
  resetServicingStore: () => set(NO_SERVICING_DATA),
  resetSystemDataStore: () => {
    systemDataRequest.reset();
    set(NO_SYSTEM_DATA);
  },
}));
