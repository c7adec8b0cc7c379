import { useTranslation } from 'react-i18next';
import { Plus } from '@/icons/Plus';
import styles from './MarketTabs.module.css';
import { getCountryName, type LinkedMarket } from './sorvikRecords';

interface MarketTabsProps {
  markets: readonly LinkedMarket[];
  activeMarketIndex: number;
  onMarketChange: (index: number) => void;
  onAddMarket: () => void;
}

export function MarketTabs({ markets, activeMarketIndex, onMarketChange, onAddMarket }: MarketTabsProps) {
  const { t } = useTranslation();
  return (
    <div className={styles.tabs}>
      {markets.map((market, index) => (
        <button
          key={market.countryCode}
          type="button"
          className={styles.tab}
          aria-pressed={index === activeMarketIndex}
          onClick={() => onMarketChange(index)}
        >
          {getCountryName(market)}
        </button>
      ))}
      <button
        type="button"
        className={styles.tabAdd}
        aria-label={t('pages.sorvik.connectNewAccount')}
        onClick={onAddMarket}
      >
        <Plus width={24} height={24} aria-hidden />
      </button>
    </div>
  );
}
