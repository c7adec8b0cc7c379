import { create } from 'zustand';

/** A feature that the back end reports as closed for a while. */
export interface MaintenanceRecord {
  /** The route key, such as "/landing/payment". */
  featureEndpoint: string;
  startDateSecond: number;
  endDateSecond: number;
  /** Title and text of the dialog. */
  header?: string;
  errorDesc?: string;
  [field: string]: unknown;
}

/** Records by route key. */
export type MaintenanceList = Record<string, MaintenanceRecord>;

interface MaintenanceState {
  maintenanceList: MaintenanceList | undefined;
  /** The record last found to be under maintenance. */
  maintenanceModule: MaintenanceRecord | undefined;
  getMaintenanceList: () => MaintenanceList | undefined;
  setMaintenanceList: (maintenanceList: MaintenanceList) => void;
  resetMaintenanceList: () => void;
  getMaintenanceModule: () => MaintenanceRecord | undefined;
  setMaintenanceModule: (maintenanceModule: MaintenanceRecord) => void;
}

export const useMaintenanceStore = create<MaintenanceState>()((set, get) => ({
  maintenanceList: undefined,
  maintenanceModule: undefined,
  getMaintenanceList: () => get().maintenanceList,
  setMaintenanceList: (maintenanceList) => set({ maintenanceList }),
  resetMaintenanceList: () => set({ maintenanceList: undefined }),
  getMaintenanceModule: () => get().maintenanceModule,
  setMaintenanceModule: (maintenanceModule) => set({ maintenanceModule }),
}));
