import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { isMember } from '@/services/environment/environment';

/** Who keeps the notices: the phone, the inbox service or the private-bank back end. */
export const NotificationDataSource = {
  NATIVE: 'NATIVE',
  SERVICE: 'SERVICE',
  NOTIFICATION_HUB: 'NOTIFICATION_HUB',
} as const;
export type NotificationDataSource = (typeof NotificationDataSource)[keyof typeof NotificationDataSource];

/** Nothing where the configuration names none that is known. */
export function useNotificationDataSource(): NotificationDataSource | undefined {
  const source = useConfig().getConfigByKey(ModuleName.SERVICING, 'notificationDataSource');
  return isMember(NotificationDataSource, source) ? source : undefined;
}
