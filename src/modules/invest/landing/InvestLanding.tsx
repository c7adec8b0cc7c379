import { useTranslation } from 'react-i18next';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { getMarketViewsLink } from '@/modules/shared/equities/marketViewsLink';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { mayTrade } from '../equities/tradingAccess';
import { ExchangesCard } from './ExchangesCard';
import styles from './InvestLanding.module.css';
import { InvestNamedIcon } from './InvestNamedIcon';
import { useEquitiesEntry } from './useEquitiesEntry';

/** The invest tab: the ways to trading and to the market views, over the exchanges that the bank covers. */
export function InvestLanding() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const { open } = useBrowser();
  const { openEquities, renderDialog } = useEquitiesEntry();
  const isBesideNavigation = useIsDesktop();
  const isManager = useDxaLoginStore(({ isRMUser }) => isRMUser);
  const isTrader = useDxaLoginStore(mayTrade);
  const locale = useLocaleStore(({ currentLocale }) => currentLocale);

  return (
    <div className={joinClasses(styles.landing, isBesideNavigation && styles.besideNavigation)}>
      {renderDialog()}
      <div className={styles.cardBar}>
        <Entry
          icon="Equity_trading"
          label={t('equities.equityTrading')}
          isDimmed={isManager}
          onClick={openEquities}
        />
        <Entry
          icon="Market_views"
          label={t('marketViews.title')}
          onClick={() => open(getMarketViewsLink(locale))}
        />
      </div>
      <div className={styles.content}>
        <section className={styles.section}>
          <h2 className={styles.heading}>
            {t(isTrader ? 'equities.gatewayTitle' : 'equities.setupEquitiesTrading')}
          </h2>
          {!isTrader && (
            <div className={joinClasses(styles.setUp, isManager && styles.dimmed)}>
              <h3>{t('equities.needHelpSettingUp')}</h3>
              <p>{t('equities.connectPrivateBanker')}</p>
            </div>
          )}
          <ExchangesCard />
        </section>
        <LandingClientFooter />
      </div>
    </div>
  );
}

interface EntryProps {
  icon: string;
  label: string;
  /** It still answers a press, with the reason. */
  isDimmed?: boolean;
  onClick: () => void;
}

function Entry({ icon, label, isDimmed, onClick }: EntryProps) {
  return (
    <button
      type="button"
      className={joinClasses(styles.entry, isDimmed && styles.dimmed)}
      aria-disabled={isDimmed}
      onClick={onClick}
    >
      <span className={styles.disc}>
        <InvestNamedIcon name={icon} width={34} height={34} aria-hidden />
      </span>
      {label}
    </button>
  );
}
