/*
 * Draws the page of exchange rates out of the product data that the holdings module keeps. The
 * page passes through a skeleton, then either a failure notice or the card; the card turns the map
 * of rates into one row for each currency code. Nothing is calculated here: a rate is shown as
 * text, and what is absent becomes an empty string or an empty list. The divider and the footer
 * text stand below both the card and the notice.
 */
import { useTranslation } from 'react-i18next';
import { currencyFlagIcons } from '@/assets/currencies/currencyFlagIcons';
import { ArrowsLeftRight } from '@/icons/ArrowsLeftRight';
import { HeroFX } from '@/icons/HeroFX';
import { useProductData } from '@/modules/holdings/product-data/useProductData';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonRows } from '../common/SkeletonRows';
import styles from './FXRate.module.css';

/**
 * Values in the map are unknown, so the card turns them into text itself: 7.8 becomes "7.8", 0
 * stays "0", and null becomes an empty string.
 */
interface ExchangeRateData {
  /** By currency, against the base currency. */
  exchangeRateMap?: Readonly<Record<string, unknown>> | null;
  baseCurrency?: string | null;
  partyAsOfDt?: string | null;
}

/** The rates by which the client's holdings were valued, as their last load brought them. */
export function FXRate() {
  const { t } = useTranslation();
  const { productData, productDataLoaded, isLoading, isError, getProductData } = useProductData();
  // The condition leaves out data that is loaded, a load under way and a load that failed. After a
  // failure the next attempt comes from the retry button of the notice.
  useRequestAtMount(!productDataLoaded && !isLoading && !isError, getProductData);

  // It doesn't wait for isLoading, so the skeleton also covers the render before the request has
  // begun. A failure has to pass this check, or its notice would never be reached.
  if (!productDataLoaded && !isError) {
    return (
      <ServicingFormPage title={t('components.fx-rate.fxrates')} className={styles.fxRatePage} isWaiting>
        <SkeletonRows count={8} height={64} />
      </ServicingFormPage>
    );
  }
  return (
    <ServicingFormPage title={t('components.fx-rate.fxrates')} className={styles.fxRatePage}>
      {isError ? (
        <FailureNotice onRetry={getProductData} />
      ) : (
        <FxRateCard exchangeRateData={productData.responseBody} />
      )}
      <hr className={styles.sectionDivider} />
      <p className={styles.contentSectionFooterText}>{t('components.fx-rate.footerText')}</p>
    </ServicingFormPage>
  );
}

/**
 * Without data the card still draws its heading, with no date after it, and an empty list.
 */
function FxRateCard({ exchangeRateData }: { exchangeRateData?: ExchangeRateData }) {
  const { t } = useTranslation();
  // The fallback keeps the word "undefined" out of the heading, which is built as a template
  // string.
  const date = formatDateByPattern(exchangeRateData?.partyAsOfDt, t, 'MMMMDDYYYY') ?? '';

  return (
    <section className={styles.contentCard}>
      <h2 className={styles.contentCardHeader}>
        <HeroFX width={30} height={30} aria-hidden />
        {`${t('components.fx-rate.exchangeRateAsOfDate')} ${date}`}
      </h2>
      <ul>
        {Object.entries(exchangeRateData?.exchangeRateMap ?? {}).map(([code, rate]) => (
          <FxRateItem
            key={code}
            keyName={code}
            exchangeRate={String(rate ?? '')}
            baseCurrency={exchangeRateData?.baseCurrency ?? ''}
          />
        ))}
      </ul>
    </section>
  );
}

interface FxRateItemProps {
  keyName: string;
  /** Shown as it came. */
  exchangeRate: string;
  baseCurrency: string;
}

/**
 * The base currency's flag comes first in the markup, while the texts run from the row's own
 * currency to the base.
 */
function FxRateItem({ keyName, exchangeRate, baseCurrency }: FxRateItemProps) {
  return (
    <li className={styles.exchangeRateItem}>
      <span className={styles.currencyIconContainer}>
        <FxCurrencyIcon name={baseCurrency} className={styles.currencyIcon_right} />
        <FxCurrencyIcon name={keyName} className={styles.currencyIcon_left} />
      </span>
      <span className={styles.exchangeRateText}>{keyName}</span>
      <ArrowsLeftRight width={16} height={16} className={styles.arrowIcon} aria-hidden />
      <span>{baseCurrency}</span>
      <span className={styles.exchangeRateValue}>{exchangeRate}</span>
    </li>
  );
}

function FxCurrencyIcon({ name, className }: { name: string; className: string | undefined }) {
  // The own-property check keeps a code such as "toString" from finding something inherited from
  // the object's prototype. A currency without an icon draws nothing, and its row still shows the
  // code as text.
  const Icon = Object.hasOwn(currencyFlagIcons, name) ? currencyFlagIcons[name] : undefined;
  return Icon && <Icon width={26} height={26} className={className} aria-hidden />;
}
