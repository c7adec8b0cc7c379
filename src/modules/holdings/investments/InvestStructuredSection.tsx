/*
 * Puts three views of the structured products into tabs, with the overview open at first and a
 * dividing line below. The group passed in serves only for its error message, as the views fetch
 * their products through a hook of their own.
 */
import { useTranslation } from 'react-i18next';
import { Tab } from '@/design-system/tabs/Tab';
import { HoldingsErrorInfo } from '../common/HoldingsErrorInfo';
import type { ProductGroupItem } from '../model/ProductData';
import { InvestTab } from '../model/vocabulary';
import styles from './InvestSection.module.css';
import { InvestStructuredAllocation } from './InvestStructuredAllocation';
import { InvestStructuredByCurrency } from './InvestStructuredByCurrency';
import { InvestStructuredOverview } from './InvestStructuredOverview';

/**
 * The tabs appear in this order. The text ends a translation key: 'byCurrency' is looked up as
 * pages.detail.investmentsTab.byCurrency. Content is rendered without props, so a new view must
 * find its own data.
 */
const TABS = [
  { key: InvestTab.OVERVIEW, text: 'overview', Content: InvestStructuredOverview },
  { key: InvestTab.ALLOCATION, text: 'byAllocation', Content: InvestStructuredAllocation },
  { key: InvestTab.CASH, text: 'byCurrency', Content: InvestStructuredByCurrency },
];

/** Structured products: one by one, by their share, and by currency. */
export function InvestStructuredSection({ productGroupItem }: { productGroupItem: ProductGroupItem }) {
  const { t } = useTranslation();
  const { errorMessage } = productGroupItem;
  // An error takes the place of the tabs and the divider alike.
  if (errorMessage) return <HoldingsErrorInfo errorMsg={errorMessage} errorSource="InvestSection" />;
  return (
    <>
      <Tab
        aria-label={t('pages.product.investments')}
        activeKey={InvestTab.OVERVIEW}
        tabItems={TABS.map(({ key, text, Content }) => ({
          key,
          label: t(`pages.detail.investmentsTab.${text}`),
          children: <Content />,
        }))}
      />
      <InvestSectionDivider />
    </>
  );
}

function InvestSectionDivider() {
  return <hr className={styles.divider} />;
}
