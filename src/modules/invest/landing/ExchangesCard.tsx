import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SlideArrowLeftIcon, SlideArrowRightIcon } from '@/assets/invest/slideArrows';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Tab } from '@/design-system/tabs/Tab';
import styles from './ExchangesCard.module.css';

interface Region {
  key: string;
  /** On its tab. */
  label: string;
  /** Over its column. */
  header: string;
  list: Readonly<Record<string, string>>;
}

const COLUMNS = 3;

const ARROWS = [
  { by: -1, label: 'Show previous exchanges', Icon: SlideArrowLeftIcon, className: styles.previous },
  { by: 1, label: 'Show next exchanges', Icon: SlideArrowRightIcon, className: styles.next },
];

/** The exchanges that the bank trades on, by region. */
export function ExchangesCard() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.equities' });
  const isWide = useIsDesktopWidth();
  const texts = t('exchanges', { returnObjects: true }) as Record<string, Omit<Region, 'key'>>;
  const regions = Object.entries(texts).map(([key, region]) => ({
    ...region,
    key,
    header: key === 'us' ? t('usStockExchangesHeader') : region.header,
  }));
  return (
    <div className={styles.card}>
      <h3 className={styles.title}>{t('tradeAcrossTitle')}</h3>
      <p className={styles.subtitle}>{t('tradeAcrossSubtitle')}</p>
      {isWide ? (
        <RegionColumns regions={regions} />
      ) : (
        <RegionTabs regions={regions} name={t('tradeAcrossTitle')} />
      )}
    </div>
  );
}

function RegionTabs({ regions, name }: { regions: readonly Region[]; name: string }) {
  const [activeKey, setActiveKey] = useState(regions[0]?.key);
  return (
    <div className={styles.tabs}>
      <Tab
        aria-label={name}
        tabItems={regions.map(({ key, label, list }) => ({
          key,
          label,
          children: <Exchanges list={list} />,
        }))}
        activeKey={activeKey}
        onChange={({ key }) => setActiveKey(key)}
      />
    </div>
  );
}

function RegionColumns({ regions }: { regions: readonly Region[] }) {
  const [start, setStart] = useState(0);
  const arrows = ARROWS.filter(({ by }) => start + by >= 0 && start + by + COLUMNS <= regions.length);
  return (
    <div className={styles.columns}>
      {regions.slice(start, start + COLUMNS).map(({ key, header, list }) => (
        <div key={key}>
          <h4>{header}</h4>
          <Exchanges list={list} />
        </div>
      ))}
      {arrows.map(({ by, label, Icon, className }, place) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: the arrow that takes the pressed one's place keeps its focus
          key={place}
          type="button"
          className={joinClasses(styles.arrow, className)}
          aria-label={label}
          onClick={() => setStart(start + by)}
        >
          <Icon aria-hidden />
        </button>
      ))}
    </div>
  );
}

function Exchanges({ list }: Pick<Region, 'list'>) {
  return (
    <ul className={styles.exchanges}>
      {Object.entries(list).map(([code, name]) => (
        <li key={code}>{name}</li>
      ))}
    </ul>
  );
}
