import { create } from 'zustand';

/** The client as the log-in found him. */
export interface UserCommonContext {
  userId?: string;
  accessToken?: string;
  refreshToken?: string;
  customerName1?: string;
  customerName2?: string;
  customerNickName?: string;
  customerEbid?: string;
  customerId?: string;
  customerIdType?: string;
  communicationType?: string;
  securityConfig?: string;
  [field: string]: unknown;
}

export interface UserAdditionalContext {
  cslBcpMode?: string;
  cslPreferredLogin?: string;
  [field: string]: unknown;
}

interface UserContextState {
  commonContext: UserCommonContext;
  additionalContext: UserAdditionalContext;
  getUserCommonContext: () => UserCommonContext;
  getUserAdditionalContext: () => UserAdditionalContext;
  resetUserCommonContext: () => void;
  resetUserAdditionalContext: () => void;
  setUserCommonContext: (context: UserCommonContext) => void;
  setUserAdditionalContext: (context: UserAdditionalContext) => void;
  updateUserCommonContext: (context: UserCommonContext) => void;
  updateUserAdditionalContext: (context: UserAdditionalContext) => void;
}

export const useUserContextStore = create<UserContextState>()((set, get) => ({
  commonContext: {},
  additionalContext: {},
  getUserCommonContext: () => get().commonContext,
  getUserAdditionalContext: () => get().additionalContext,
  resetUserCommonContext: () => set({ commonContext: {} }),
  resetUserAdditionalContext: () => set({ additionalContext: {} }),
  setUserCommonContext: (commonContext) => set({ commonContext }),
  setUserAdditionalContext: (additionalContext) => set({ additionalContext }),
  updateUserCommonContext: (context) =>
    set(({ commonContext }) => ({ commonContext: { ...commonContext, ...context } })),
  updateUserAdditionalContext: (context) =>
    set(({ additionalContext }) => ({ additionalContext: { ...additionalContext, ...context } })),
}));

const {
  getUserCommonContext,
  setUserCommonContext,
  updateUserCommonContext,
  getUserAdditionalContext,
  setUserAdditionalContext,
  updateUserAdditionalContext,
} = useUserContextStore.getState();

const operations = {
  getUserCommonContext,
  setUserCommonContext,
  updateUserCommonContext,
  getUserAdditionalContext,
  setUserAdditionalContext,
  updateUserAdditionalContext,
  resetUserContext: (): void => useUserContextStore.setState({ commonContext: {}, additionalContext: {} }),
  /** The nickname when there is one, else the names. */
  getUserFullName: (): string | undefined => {
    const { customerNickName, customerName1, customerName2 } = getUserCommonContext();
    if (customerNickName) return customerNickName;
    return customerName2 ? `${customerName1 ?? ''} ${customerName2}`.trim() : customerName1;
  },
};

export function useUserContext() {
  return operations;
}
