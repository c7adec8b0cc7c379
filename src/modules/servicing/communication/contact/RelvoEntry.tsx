/*
 * Opens the RELVO page from a card or from a deep link, both through the same start function. The
 * badge shows one of two signs, and an offer to retry outranks the unread count. It reads the
 * count itself, so a new message redraws the badge rather than the whole card.
 */
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { HeroExpert } from '@/icons/HeroExpert';
import { DeeplinkActions } from '@/modules/shared/communication/useHeaderActions';
import { useUnreadMessageStore } from '@/modules/shared/communication/useUnreadMessageStore';
import { useNotificationNavigation } from '../../notifications/useNotificationNavigation';
import { ServicingVirtualRoutesPath } from '../../paths';
import { useRelvoRetry } from '../chat/useRelvoRetry';
import { useContactTexts } from '../useContactTexts';
import styles from './Contact.module.css';
import { MessageCountBadge } from './MessageCountBadge';
import { useDeepLinkAction } from './useDeepLinkAction';

/** The chat with the relationship manager. */
export function RelvoEntry() {
  const t = useContactTexts('contactUs.relvo');
  const { openPage } = useNotificationNavigation();
  const start = () => openPage(`/${ServicingVirtualRoutesPath.RELVO}`);
  useDeepLinkAction(DeeplinkActions.RELVO, start);
  return (
    <EntryCard
      leftIcon={<HeroExpert aria-hidden />}
      title={t('title')}
      description={t('desc')}
      customRightContent={<RelvoEntryBadge />}
      onClick={start}
    />
  );
}

/** "Retry" is part of the entry's button, which does just that. */
function RelvoEntryBadge() {
  const t = useContactTexts('contactUs.relvo');
  const msgCount = useUnreadMessageStore(({ unreadMessages }) => unreadMessages.relvo);
  const { retryCount, isRetryAllowed } = useRelvoRetry();
  // Both conditions have to hold, and isRetryAllowed is asked at each render. With a retryCount of
  // 1 and 150 unread messages the badge says "Retry", not 99+, as long as a retry is allowed.
  if (retryCount > 0 && isRetryAllowed()) return <span className={styles.msgCount}>{t('retry')}</span>;
  return <MessageCountBadge msgCount={msgCount} />;
}
