import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import { HeroCurrentAccount } from '@/icons/HeroCurrentAccount';
import { formatCifCode } from '@/services/private-bank/formatCifCode';
import { toPortfolioKey } from '@/services/private-bank/portfolioKey';
import { formatAmount } from '../model/formatAmount';
import styles from './CifPortfolioCard.module.css';
import type { CifEntry } from './cifEntries';

interface CifPortfolioCardProps {
  entry: CifEntry;
  /** Of the selected CIF alone. */
  selectedPortfolioNo?: string | undefined;
  onSelect: (portfolioKey: string) => void;
}

/** A CIF with its portfolios. Pressing the CIF itself selects its first one. */
export const CifPortfolioCard = memo(function CifPortfolioCard({
  entry,
  selectedPortfolioNo,
  onSelect,
}: CifPortfolioCardProps) {
  const { t } = useTranslation();
  const { cifId, cifMap, baseCurrency = '', groupValues, portfolioVOList } = entry;
  const code = formatCifCode(cifMap?.value);
  const isSelected = selectedPortfolioNo !== undefined;
  const [first] = portfolioVOList;

  return (
    <li
      className={joinClasses(styles.card, isSelected && styles.selectedCard)}
      data-testid={`portfolio-card-${cifId}`}
      data-name={isSelected ? 'selected' : 'card'}
    >
      <button
        type="button"
        className={styles.cif}
        data-testid={`portfolio-card-cif-button-${cifId}-${first?.portfolioNo ?? ''}`}
        disabled={!first}
        onClick={() => first && onSelect(toPortfolioKey(cifId, first.portfolioNo))}
      >
        <span className={styles.code}>
          {code}
          <span className={styles.centre}>{cifMap?.key}</span>
        </span>
        <span className={styles.total}>
          <span className={styles.totalLabel}>{t('pages.product.totalNetPosition')}</span>
          <span className={styles.amount}>{`${baseCurrency} ${formatAmount(groupValues?.NET_WORTH)}`}</span>
        </span>
      </button>
      {portfolioVOList.map(({ portfolioNo, baseCurrency: currency = '', groupValues: values }) => (
        <EntryCard
          key={portfolioNo}
          className={styles.portfolio}
          data-testid={`portfolio-card-portfolio-button-${cifId}-${portfolioNo}`}
          title={`${code}-${portfolioNo}`}
          // Reports tell the titles of cards, and this one is the client's own number.
          data-analytics-disabled="true"
          description={`${currency} ${formatAmount(values?.NET_WORTH ?? 0)}`}
          leftIcon={<HeroCurrentAccount width={32} height={32} aria-hidden />}
          {...(String(portfolioNo) === selectedPortfolioNo
            ? { customRightContent: <span className={styles.tag}>{t('pages.product.selected')}</span> }
            : {
                rightIcon: <CaretRight width={22} height={22} color="hsla(211, 97%, 47%, 1)" aria-hidden />,
              })}
          onClick={() => onSelect(toPortfolioKey(cifId, portfolioNo))}
        />
      ))}
    </li>
  );
});
