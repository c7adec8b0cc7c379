import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeLocalStorage } from '../browserStorage';

export interface ShortLink {
  key: string;
  /** A deep link or an in-app path. */
  value: string;
}

/** What the back end sets for the whole app; the shared flows fetch it and know its other fields. */
export interface SystemPreference {
  shortLinks?: ShortLink[];
  [field: string]: unknown;
}

interface SystemPreferenceState {
  systemPreference: SystemPreference;
  isLoading: boolean;
  setSystemPreference: (systemPreference: SystemPreference) => void;
  getSystemPreference: () => SystemPreference;
  updateSystemPreference: (fields: Partial<SystemPreference>) => void;
  getSystemPreferenceByKey: <Key extends keyof SystemPreference>(key: Key) => SystemPreference[Key];
  setIsLoading: (isLoading: boolean) => void;
}

/**
 * Kept in local storage, so that the last preferences hold until the next fetch has ended. The passcode that a client
 * typed stays in memory.
 */
export const useSystemPreferenceStore = create<SystemPreferenceState>()(
  persist(
    (set, get) => ({
      systemPreference: {},
      isLoading: false,
      setSystemPreference: (systemPreference) => set({ systemPreference }),
      getSystemPreference: () => get().systemPreference,
      updateSystemPreference: (fields) =>
        set(({ systemPreference }) => ({ systemPreference: { ...systemPreference, ...fields } })),
      getSystemPreferenceByKey: (key) => get().systemPreference[key],
      setIsLoading: (isLoading) => set({ isLoading }),
    }),
    {
      name: 'SYSTEM_PREFERENCES',
      storage: createJSONStorage(() => safeLocalStorage),
      partialize: ({ systemPreference: { maintenancePassCode, ...systemPreference } }) => ({
        systemPreference,
      }),
    },
  ),
);
