import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { LinkedMarketsIllustration } from '@/assets/servicing/illustrations';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { ServicingFormPage } from '../common/ServicingFormPage';
import { SkeletonRows } from '../common/SkeletonRows';
import { AccountPanel } from './AccountPanel';
import { DisconnectButton } from './DisconnectButton';
import { MarketTabs } from './MarketTabs';
import { DpsContent, ImportantInformation } from './SorvikNotes';
import styles from './SorvikPage.module.css';
import { useSorvikAccounts } from './sorvikCalls';
import { SorvikRoutes } from './sorvikRecords';

/** The client's accounts with the bank in other markets, one market at a time. */
export function SorvikPage() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.sorvik' });
  const { goto } = useRouterDirection(useNavigate());
  const { status, data: linkedMarkets = [], reload } = useSorvikAccounts();
  const [activeIndex, setActiveIndex] = useState(0);
  const market = linkedMarkets[activeIndex];
  const connect = () => goto(SorvikRoutes.CONNECT);

  return (
    <ServicingFormPage
      title={t('title')}
      subtitle={t('subtitle')}
      onBack={() => goto(SorvikRoutes.HOME_SERVICING)}
      hasClientFooter={false}
      isWaiting={status === 'loading'}
      action={{ label: t('connectNewAccount'), onPress: connect }}
    >
      {status === 'loading' && <LoadingSkeleton />}
      {status === 'failed' && <FailureNotice onRetry={reload} />}
      {status === 'loaded' && !market && (
        <LinkedMarketsIllustration className={styles.illustration} aria-hidden />
      )}
      {market && (
        <>
          <MarketTabs
            markets={linkedMarkets}
            activeMarketIndex={activeIndex}
            onMarketChange={setActiveIndex}
            onAddMarket={connect}
          />
          <AccountPanel accounts={market.accountList} />
          <DisconnectButton activeCountry={market} />
          <ImportantInformation />
          <DpsContent />
        </>
      )}
    </ServicingFormPage>
  );
}

function LoadingSkeleton() {
  return (
    <>
      <div className={styles.tabsRow}>
        <Skeleton width={120} height={40} borderRadius={35} />
        <Skeleton width={120} height={40} borderRadius={35} />
        <Skeleton width={40} height={40} circle />
      </div>
      <SkeletonRows count={4} height={60} borderRadius={8} />
    </>
  );
}
