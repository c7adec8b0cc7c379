import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';

/** Whether the dashboard is for this user: a relationship manager, unless he is of type "IA". */
export function useManagesClients(): boolean {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const userType = useLegacyContextStore((state) => state.context.userType);
  return isRMUser && userType !== 'IA';
}
