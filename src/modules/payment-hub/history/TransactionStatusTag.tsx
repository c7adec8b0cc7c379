/*
 * Maps a payment's status to a coloured, translated tag. The table holds the colour and the last
 * part of the translation key, and the component adds the common prefix.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Tag, TagStyle } from '@/design-system/select/Tag';
import { TransactionStatus } from '../records/historyRecords';

/**
 * Statuses may share a colour but each has its own text: TIMEOUT and REJECTED are both red.
 */
const TAGS = new Map<string | undefined, { color: TagStyle; textKey: string }>([
  [TransactionStatus.SUCCEED, { color: TagStyle.green, textKey: 'completed' }],
  [TransactionStatus.SCHEDULED, { color: TagStyle.blue, textKey: 'scheduled' }],
  [TransactionStatus.SUBMITTED, { color: TagStyle.grey, textKey: 'pending' }],
  [TransactionStatus.TIMEOUT, { color: TagStyle.red, textKey: 'timeout' }],
  [TransactionStatus.REJECTED, { color: TagStyle.red, textKey: 'rejected' }],
  [TransactionStatus.PROCESS, { color: TagStyle.grey, textKey: 'process' }],
  [TransactionStatus.RECURRING, { color: TagStyle.blue, textKey: 'recurring' }],
]);

export const TransactionStatusTag = memo(function TransactionStatusTag({ status }: { status?: string }) {
  const { t } = useTranslation();
  // A missing or unlisted status finds no entry, and the component then returns undefined, which
  // React draws as nothing.
  const tag = TAGS.get(status);
  return tag && <Tag color={tag.color} text={t(`pages.landing.tab.transactionDetail.${tag.textKey}`)} />;
});
