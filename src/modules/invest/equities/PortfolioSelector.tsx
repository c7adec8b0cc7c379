import { useTranslation } from 'react-i18next';
import { PortfolioIcon } from '@/assets/invest/PortfolioIcon';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { SearchBar } from '@/design-system/search-bar/SearchBar';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { CaretRight } from '@/icons/CaretRight';
import { LoadFailure } from '../common/LoadFailure';
import styles from './PortfolioSelector.module.css';
import type { PortfolioEntry } from './portfolios';

interface PortfolioSelectorProps {
  searchQuery: string;
  onSearchChange: (text: string) => void;
  onClearSearch: () => void;
  filteredPortfolios: readonly PortfolioEntry[];
  onPortfolioClick: (entry: PortfolioEntry) => void;
  /** There is no list yet. */
  isLoading: boolean;
  /** Given when the list could not be had. */
  onRetry: (() => void) | undefined;
  hasHandOffFailed: boolean;
}

export function PortfolioSelector({
  searchQuery,
  onSearchChange,
  onClearSearch,
  filteredPortfolios,
  onPortfolioClick,
  isLoading,
  onRetry,
  hasHandOffFailed,
}: PortfolioSelectorProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.equities' });
  const hasNoMatch = filteredPortfolios.length === 0 && !isLoading && !onRetry;
  return (
    <div className={styles.selector}>
      <SearchBar
        value={searchQuery}
        placeholder={t('portfolioSearch') + t('portfolioTitle')}
        customPlaceholder={
          <span>
            {t('portfolioSearch')}
            <span className={styles.medium}>{t('portfolioTitle')}</span>
          </span>
        }
        onChange={(event) => onSearchChange(event.target.value)}
        onClear={onClearSearch}
      />
      {(hasHandOffFailed || onRetry) && <LoadFailure onRetry={onRetry} />}
      <div className={styles.list} aria-busy={isLoading}>
        {isLoading && <Skeleton count={3} height={60} borderRadius={12} className={styles.placeholder} />}
        {filteredPortfolios.map((entry) => (
          <EntryCard
            key={entry.id}
            className={styles.card}
            title=""
            customTitle={
              <span className={styles.number}>
                {entry.number} <span className={styles.badge}>{entry.investmentCenter}</span>
              </span>
            }
            leftIcon={<PortfolioIcon aria-hidden />}
            rightIcon={<CaretRight width={24} height={24} aria-hidden />}
            onClick={() => onPortfolioClick(entry)}
          />
        ))}
        {hasNoMatch && (
          <p className={styles.noResults} role="status">
            {t('noResults')}
          </p>
        )}
      </div>
      <section className={styles.disclosure}>
        <h2>{t('disclosureTitle')}</h2>
        <p>
          {t('disclosureContent1')}
          <br />
          {t('disclosureContent2')}
        </p>
      </section>
    </div>
  );
}
