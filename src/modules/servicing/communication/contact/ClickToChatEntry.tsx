/*
 * Draws the live-chat card with its unread badge, and a drawer that offers two kinds of chat. A
 * tap and a deep link both run clickToChatHandler. Whether the drawer is open is a flag in a
 * shared store, which this code only ever sets to false. Picking a choice closes the drawer and
 * then opens the route that ClickChatRoute holds for it.
 */
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { CaretRight } from '@/icons/CaretRight';
import { ChatGroupColored } from '@/icons/ChatGroupColored';
import { HeroCreditCard } from '@/icons/HeroCreditCard';
import { HeroIdentityconfirm } from '@/icons/HeroIdentityconfirm';
import { DeeplinkActions } from '@/modules/shared/communication/useHeaderActions';
import { useUnreadMessageStore } from '@/modules/shared/communication/useUnreadMessageStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useNotificationNavigation } from '../../notifications/useNotificationNavigation';
import { ServicingVirtualRoutesPath } from '../../paths';
import { useChatDrawerStore } from '../../stores/useChatDrawerStore';
import { useClickToChat } from '../live-banking/useClickToChat';
import { useContactTexts } from '../useContactTexts';
import { CategoryDrawer } from './CategoryDrawer';
import { MessageCountBadge } from './MessageCountBadge';
import { useDeepLinkAction } from './useDeepLinkAction';

/**
 * Keyed by the names in CHOICES, so under strict typing a choice without a route here does not
 * compile.
 */
const ClickChatRoute = {
  enquiry: `/${ServicingVirtualRoutesPath.CLICK_CHAT_ENQUIRY}`,
  product: `/${ServicingVirtualRoutesPath.CLICK_CHAT_PRODUCT}`,
} as const;

/** The chat with the bank's agents. */
export function ClickToChatEntry() {
  const t = useContactTexts('contactUs.C2Chat');
  const { openPage } = useNotificationNavigation();
  const { clickToChatHandler } = useClickToChat();
  const { shouldDrawerOpen, setShouldDrawerOpen } = useChatDrawerStore();
  // While ravLinkEnabled is on, the drawer stays shut even if the store's flag is true.
  const hasLiveBanking = useConfig().isConfigEnabled(ModuleName.SERVICING, 'ravLinkEnabled');
  const msgCount = useUnreadMessageStore(({ unreadMessages }) => unreadMessages.c2Chat);
  useDeepLinkAction(DeeplinkActions.CLICK2CHAT, clickToChatHandler);

  const choose = (path: string) => {
    // The flag sits in a store and not in this component, so leaving the page would not by itself
    // clear it.
    setShouldDrawerOpen(false);
    openPage(path);
  };

  return (
    <>
      <EntryCard
        leftIcon={<ChatGroupColored aria-hidden />}
        title={t('title')}
        description={t('desc')}
        customRightContent={<MessageCountBadge msgCount={msgCount} />}
        onClick={clickToChatHandler}
      />
      <CategoryDrawer
        show={shouldDrawerOpen && !hasLiveBanking}
        title={t('title')}
        heading={t('drawerTitle')}
        onClose={() => setShouldDrawerOpen(false)}
      >
        <ClickToChatCategory onItemClick={choose} />
      </CategoryDrawer>
    </>
  );
}

/**
 * Each name serves as the React key, as the stem of the text keys and as the index into
 * ClickChatRoute: 'product' reads product.title and product.desc and leads to
 * ClickChatRoute.product.
 */
const CHOICES = [
  ['enquiry', HeroIdentityconfirm],
  ['product', HeroCreditCard],
] as const;

function ClickToChatCategory({ onItemClick }: { onItemClick: (path: string) => void }) {
  const t = useContactTexts('contactUs.C2Chat');
  return CHOICES.map(([choice, Icon]) => (
    <EntryCard
      key={choice}
      leftIcon={<Icon aria-hidden />}
      rightIcon={<CaretRight color="#0473EA" aria-hidden />}
      title={t(`${choice}.title`)}
      description={t(`${choice}.desc`)}
      onClick={() => onItemClick(ClickChatRoute[choice])}
    />
  ));
}
