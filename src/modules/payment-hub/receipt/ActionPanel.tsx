/*
 * Lists the follow-up actions of a payment as entry cards, each following its own link. The back
 * end supplies title, link and an icon word, which is translated here into the name of a drawn
 * icon.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { EntryGroup } from '@/design-system/entry-card/EntryGroup';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { DynamicIcon } from '../icons/DynamicIcon';
import type { TransactionAction } from '../records/historyRecords';
import styles from './TransactionDetail.module.css';

/**
 * The key type admits undefined, so an action without an icon can be looked up without a check of
 * its own.
 */
const ICONS_MAP = new Map<string | undefined, string>([
  ['share', 'Payment_Detail_LocalTransfer'],
  ['repeat', 'Payment_Detail_RepeatTransfer'],
  ['delete', 'Payment_Detail_DeleteTransaction'],
  ['edit', 'Payment_Detail_EditTransaction'],
  ['cancel', 'Payment_Detail_CancelTransaction'],
]);
/**
 * Stands in for a missing icon word and for one that the map does not know.
 */
const DEFAULT_ICON = 'Payment_Detail_Mortgage';

/** What the back end offers to do next with a payment. */
export const ActionPanel = memo(function ActionPanel({
  actions = [],
}: {
  actions?: readonly TransactionAction[];
}) {
  const { t } = useTranslation();
  const followLink = useFollowLink();
  // This return has to stay below the hooks, since React needs the same hooks at each drawing. It
  // also keeps an empty labelled group off the receipt.
  if (actions.length === 0) return null;
  return (
    <EntryGroup
      className={styles.actionPanel}
      aria-label={t('pages.landing.tab.transactionDetail.actions')}
      entryCardList={actions.map(({ displayName, icon, link }) => ({
        title: displayName,
        leftIcon: <DynamicIcon name={ICONS_MAP.get(icon) ?? DEFAULT_ICON} width={32} height={32} />,
        onClick: () => followLink(link),
      }))}
    />
  );
});
