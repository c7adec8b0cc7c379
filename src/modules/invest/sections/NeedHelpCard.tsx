/*
 * Builds a bordered card from records picked by style: the header gives the title, the icon record
 * the picture beside it, and the text records the list of messages, whose markup RichText handles.
 */
import { BorderedCard } from '@/design-system/cards/BorderedCard';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import {
  filterByStyle,
  findByStyle,
  type InvestSectionItem,
  QuickActionStyle,
  type SectionStatus,
} from '../stores/InvestSectionItem';
import { findIcon } from './iconsMapConfig';
import styles from './NeedHelpCard.module.css';
import { RichText } from './RichText';
import { NeedHelpSkeleton } from './skeletons';

/** How to reach the bank. */
export function NeedHelpCard({
  isLoading,
  isError,
  data,
}: SectionStatus & { data?: readonly InvestSectionItem[] }) {
  const isEnabled = useConfig().isConfigEnabled(ModuleName.INVEST, 'isNeedHelpEnabled');
  // The error is checked before loading, so a reload after a failure shows nothing instead of the
  // skeleton. Missing data is checked last, because it may well be missing while loading.
  if (isError || !isEnabled) return null;
  if (isLoading) return <NeedHelpSkeleton />;
  if (!data) return null;
  return (
    <BorderedCard className={styles.card}>
      <h2 className={styles.title}>
        {findByStyle(data, QuickActionStyle.Header)?.title}{' '}
        {findIcon(findByStyle(data, QuickActionStyle.Icon)?.icon)}
      </h2>
      <ul className={styles.messages}>
        {filterByStyle(data, QuickActionStyle.Text).map(({ description }, place) => (
          <li key={description || place}>
            <RichText text={description} />
          </li>
        ))}
      </ul>
    </BorderedCard>
  );
}
