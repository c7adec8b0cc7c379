/*
 * Lists investment suggestions as portfolio cards under a heading with a translated text. The
 * exported component wraps the list in withPrefixProvider and then in withEmptyCheck. Items are
 * keyed by id, or by position where they have none.
 */
import { memo } from 'react';
import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { useOffersTexts } from '../../locales/useOffersTexts';
import listStyles from '../SmartSuggestList.module.css';
import styles from './InvestSuggestList.module.css';
import { PortfolioCard } from './PortfolioCard';

/**
 * An empty or absent text leaves out the heading altogether, so that no empty h2 remains.
 */
const TextDividerWrapper = memo(function TextDividerWrapper({ text }: { text?: string }) {
  return text ? <h2 className={styles.divider}>{text}</h2> : null;
});

function InvestSuggestions({ data }: { data?: readonly OfferItem[] }) {
  const { dividerText } = useOffersTexts('invest-suggest');
  // Stands after the hook, which has to run at every render. Absent or empty data leaves out the
  // divider as well as the list.
  if (!data?.length) return null;
  return (
    <>
      <TextDividerWrapper text={dividerText} />
      <ul className={listStyles.list}>
        {data.map((item, index) => (
          <li key={item.id ?? index}>
            <PortfolioCard investSuggestItem={item} />
          </li>
        ))}
      </ul>
    </>
  );
}

/** Suggestions for the client's portfolio, under a divider; nothing where there are none. */
export const InvestSuggestList = withEmptyCheck(withPrefixProvider(InvestSuggestions));
