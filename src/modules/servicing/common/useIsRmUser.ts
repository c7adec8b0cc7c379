import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';

/** The user is a relationship manager, who looks at a client's affairs but may not change them. */
export const useIsRmUser = (): boolean => useDxaLoginStore(({ isRMUser }) => isRMUser);
