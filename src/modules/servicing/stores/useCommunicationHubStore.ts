import { create } from 'zustand';

/** The filter that lets every topic through. */
export const NOTIFICATION_FILTER_ALL = 'ALL';

/** What began a registration for notifications. */
export const RegistrationSource = {
  LOGIN: 'login',
  SOFT_TOKEN_RELOGIN: 'relogin',
  NOTIFICATION_HOME: 'inboxhome',
} as const;
export type RegistrationSource = (typeof RegistrationSource)[keyof typeof RegistrationSource];

interface CommunicationHubState {
  registrationSource: RegistrationSource | '';
  setRegistrationSource: (source: RegistrationSource | '') => void;
  /** The filter of the notification lists. */
  activeTopic: string;
  /** Without a topic all are shown. */
  setActiveTopic: (topic?: string) => void;
  /** Where the back buttons of the lists lead. */
  moduleRootFrom: string;
  setModuleRootFrom: (path: string) => void;
}

export const useCommunicationHubStore = create<CommunicationHubState>()((set) => ({
  registrationSource: '',
  setRegistrationSource: (registrationSource) => set({ registrationSource }),
  activeTopic: NOTIFICATION_FILTER_ALL,
  setActiveTopic: (topic) => set({ activeTopic: topic || NOTIFICATION_FILTER_ALL }),
  moduleRootFrom: '/',
  setModuleRootFrom: (moduleRootFrom) => set({ moduleRootFrom }),
}));
