import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BasicInput } from '@/design-system/text-input/BasicInput';
import { MagnifyingGlass } from '@/icons/MagnifyingGlass';
import { X } from '@/icons/X';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import { useProductDataStore } from '../model/useProductDataStore';
import { CifPortfolioCard } from './CifPortfolioCard';
import { type CifEntry, findCifEntries } from './cifEntries';
import styles from './PortfolioListContent.module.css';
import { useSelectPortfolio } from './useSelectPortfolio';

interface PortfolioListContentProps {
  entries: readonly CifEntry[];
  onSelected: () => void;
}

/** All CIFs and portfolios of the client, and a field that searches them by the CIF's code. */
export function PortfolioListContent({ entries, onSelected }: PortfolioListContentProps) {
  const { t } = useTranslation();
  const selectPortfolio = useSelectPortfolio();
  const selected = splitPortfolioKey(
    useProductDataStore(({ productData }) => productData.selectedPortfolioKey),
  );
  const [typed, setTyped] = useState('');
  const found = findCifEntries(entries, typed);
  const isWithoutMatch = typed !== '' && found.length === 0;

  const select = useCallback(
    (portfolioKey: string) => {
      if (selectPortfolio(portfolioKey)) onSelected();
    },
    [selectPortfolio, onSelected],
  );

  return (
    <div className={styles.content} data-testid="portfolio-list-content">
      <div className={styles.search}>
        <BasicInput
          value={typed}
          placeholder={t('pages.product.searchPortfolio')}
          aria-label={t('pages.product.searchPortfolio')}
          status={isWithoutMatch ? 'error' : 'none'}
          errMessage={isWithoutMatch ? t('pages.product.noMatchFound') : ''}
          suffix={
            <span className={styles.searchIcons}>
              {typed && (
                <button
                  type="button"
                  className={styles.clear}
                  aria-label={t('pages.common.clearSearch')}
                  onClick={() => setTyped('')}
                >
                  <X width={17} height={17} aria-hidden />
                </button>
              )}
              <MagnifyingGlass width={16} height={16} aria-hidden />
            </span>
          }
          onChange={({ target }) => setTyped(target.value)}
        />
      </div>
      <ul className={styles.list}>
        {found.map((entry) => {
          const isSelected = String(entry.cifId) === selected.cifId;
          return (
            <CifPortfolioCard
              key={entry.cifId}
              entry={entry}
              selectedPortfolioNo={isSelected ? selected.portfolioNo : undefined}
              onSelect={select}
            />
          );
        })}
      </ul>
    </div>
  );
}
