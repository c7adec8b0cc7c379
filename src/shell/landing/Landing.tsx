import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Outlet, useNavigate } from 'react-router';
import { PageWithTopBottomBar } from '@/design-system/page-layout/PageWithTopBottomBar';
import { useManagesClients } from '@/modules/holdings/clients/useManagesClients';
import { ChatWindow } from '@/modules/login/chat/ChatWindow';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useLogoutAction } from '../log-out/useLogoutAction';
import { type BarItem, CLIENTS_PATH, getBarItems, HOME_PATH } from './barItems';
import { useActiveTab } from './useActiveTab';
import { useBarActions } from './useBarActions';
import { useChat } from './useChat';
import { useEventListener } from './useEventListener';
import { WebDesktopLayout } from './WebDesktopLayout';

/** Frames the tabs of a client who has logged in. */
export function Landing() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { logout } = useLogoutAction();
  const { showTopBar, showBottomBar } = useEventListener();
  const { isDesktop, path, activePath, isTabRoot } = useActiveTab();
  const market = useConfigStore((state) => state.currentMarket);
  const managesClients = useManagesClients();
  const chat = useChat();
  const barActions = useBarActions(path, chat);
  const frame = useScrollToTop(path);

  // At the same place whatever the page is: the chat ends when its window goes.
  const chatWindow = chat.isInPage && (
    <ChatWindow isOpen={chat.isWindowOpen && isTabRoot} onMinimize={chat.minimize} />
  );
  if (!isTabRoot) {
    return (
      <>
        <Outlet />
        {chatWindow}
      </>
    );
  }

  const tabs = getBarItems(market, t, activePath, false);
  const barItems = isDesktop ? getBarItems(market, t, activePath, managesClients) : tabs;
  const activeIndex = barItems.findIndex((item) => item.path === activePath);
  const isGradientBg = activePath === CLIENTS_PATH || tabs.slice(1).some((item) => item.path === activePath);

  const shared = {
    ...barActions,
    barItems,
    isGradientBg,
    showTopBar,
    showLogout: path === HOME_PATH,
    onLogout: () => logout('common'),
    onMenuClick: (item: BarItem) => {
      const isClients = item.path === CLIENTS_PATH;
      goto(item.path, isClients ? { state: { transitionDirection: TransitionDirection.None } } : undefined);
    },
  };

  return (
    <>
      <div ref={frame}>
        {isDesktop ? (
          <WebDesktopLayout
            {...shared}
            activeIndex={activeIndex}
            pageTitle={barItems[activeIndex]?.pageTitle}
            logoutLabel={t('pages.product.logout')}
          >
            <Outlet />
          </WebDesktopLayout>
        ) : (
          <PageWithTopBottomBar
            {...shared}
            pageTheme={path === HOME_PATH ? 'white' : 'grey'}
            showBottomBar={showBottomBar}
            greetingMsg=""
            chatBubbleText={t('landing.communication-hub.chat-new-message')}
            defaultActiveIndex={activeIndex}
            disableClickActiveIndex
          >
            <Outlet />
          </PageWithTopBottomBar>
        )}
      </div>
      {chatWindow}
    </>
  );
}

/** The tabs share one scrolling area: each begins at its top. */
function useScrollToTop(path: string) {
  const frame = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the path is what moves it
  useLayoutEffect(() => {
    const content = frame.current?.querySelector('main');
    if (content) content.scrollTop = 0;
  }, [path]);
  return frame;
}
