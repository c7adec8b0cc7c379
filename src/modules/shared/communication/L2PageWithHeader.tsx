import { type ReactNode, type UIEventHandler, useEffect } from 'react';
import { useNavigate } from 'react-router';
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import { useNotificationData } from '../notifications/useNotificationData';
import styles from './L2PageWithHeader.module.css';
import { useHeaderActions } from './useHeaderActions';
import { useUnreadMessageStore } from './useUnreadMessageStore';

export interface L2PageWithHeaderProps {
  backLabel?: string;
  children?: ReactNode;
  /** One step back when absent. */
  onBack?: () => void;
  /** When absent, the bell shows for clients who have an inbox. */
  showBell?: boolean;
  /** When absent, the chat button shows where clients may write to the bank. */
  showChat?: boolean;
  onScroll?: UIEventHandler<HTMLElement>;
}

/** The frame of a page below the tabs: a way back, notifications and chat over its content. */
export const L2PageWithHeader = withPrefixProvider(function L2PageWithHeader({
  backLabel,
  children,
  onBack,
  showBell,
  showChat,
  onScroll,
}: L2PageWithHeaderProps) {
  const { isConfigEnabled } = useConfig();
  const { back } = useRouterDirection(useNavigate());
  const { fetchNotifications, hasUnreadNotification, showNotification } = useNotificationData();
  const hasUnreadMessages = useUnreadMessageStore((state) => state.getHasUnreadMessages());
  const { onBell, onChat } = useHeaderActions();
  const hasBell = showBell ?? showNotification;

  // biome-ignore lint/correctness/useExhaustiveDependencies: fetched when the bell appears, not at every drawing
  useEffect(() => {
    if (hasBell) void fetchNotifications();
  }, [showBell, showNotification]);

  return (
    <PageWithTopBar
      mode="L2"
      backLabel={backLabel}
      onBack={onBack ?? (() => back())}
      showBell={hasBell}
      showBellDot={hasUnreadNotification}
      onBell={onBell}
      showChat={showChat ?? isConfigEnabled(ModuleName.SERVICING, 'enableContactSupport')}
      showChatDot={hasUnreadMessages}
      onChat={onChat}
      onScroll={onScroll}
    >
      <div className={styles['l2-page-container']}>{children}</div>
    </PageWithTopBar>
  );
});
