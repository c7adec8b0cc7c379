import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';

/** Whether the device knows who logs in, so that only the password is asked. Relationship managers are never kept. */
export function useIsRemembered(): boolean {
  return useDxaLoginStore(({ isRMUser, returningCustomer }) => returningCustomer && !isRMUser);
}
