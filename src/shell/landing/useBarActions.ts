import { useNavigate } from 'react-router';
import { useProductDataStore } from '@/modules/holdings/model/useProductDataStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useNotificationOffer } from '@/modules/shared/notifications/useNotificationOffer';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import type { Chat } from './useChat';

export interface BarActions {
  showBell: boolean;
  showBellDot?: boolean;
  onBell?: () => void;
  showChat: boolean;
  showChatDot?: boolean;
  onChat?: () => void;
}

/**
 * What the bars offer beside the tabs; to relationship managers only once they have clients. Notifications lead back to
 * `currentPath`.
 */
export function useBarActions(currentPath: string, chat: Chat): BarActions {
  const { isConfigEnabled } = useConfig();
  const { isNotificationOffered } = useNotificationOffer();
  const { goto } = useRouterDirection(useNavigate());
  const unreadCount = useDxaLoginStore((state) => state.unreadNotificationCount?.notificationCount ?? 0);

  const isManager = useDxaLoginStore((state) => state.isRMUser);
  const hasClients = useProductDataStore((state) => Boolean(state.rmCifView.cifList?.length));

  const isServed = !isManager || hasClients;
  return {
    showBell: isNotificationOffered() && isConfigEnabled(ModuleName.CORE, 'enableBell') && isServed,
    showBellDot: unreadCount > 0,
    onBell: () =>
      goto({
        pathname: '/notification-hub-preview',
        module: ModuleName.SERVICING,
        search: { from: currentPath },
      }),
    showChat: chat.isEnabled && isServed,
    showChatDot: chat.hasUnread,
    onChat: chat.open,
  };
}
