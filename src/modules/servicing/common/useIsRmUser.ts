import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';

/** The user is a relationship manager, who looks at a client's affairs but may not change them. */
export const useIsRmUser = (): boolean => useDxaLoginStore(({ isRMUser }) => isRMUser);
