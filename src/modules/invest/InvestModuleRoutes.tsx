import { Route, useLocation } from 'react-router';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { investCommonConfig, investConfig } from './config';
import { EquitiesTrading } from './equities/EquitiesTrading';
import { InvestLanding } from './landing/InvestLanding';
import { investLocales } from './locales/investLocales';
import { INVEST_ROUTES } from './routes';
import { useEquitiesTradingStore } from './stores/useEquitiesTradingStore';

const WealthNeedsContentList = lazyPage(
  async () => (await import('./libraries/WealthNeedsContentList')).WealthNeedsContentList,
);
const TarselContentList = lazyPage(
  async () => (await import('./libraries/TarselContentList')).TarselContentList,
);
const Tavn = lazyPage(async () => (await import('./insurance/Tavn')).Tavn);
const PostOtpEntry = lazyPage(
  async () => (await import('@/modules/login/one-time-password/PostOtpEntry')).PostOtpEntry,
);

/** The way to trading in equities, the bank's views, and the insurance partner. */
export function InvestModuleRoutes() {
  return (
    <ModuleFrame
      module={ModuleName.INVEST}
      moduleConfig={investConfig}
      commonConfig={investCommonConfig}
      texts={investLocales}
      authLevel={AuthStatus.PASSWORD_VERIFIED}
    >
      <Route index element={<InvestHome />} />
      <Route path={INVEST_ROUTES.wealthNeeds} element={<WealthNeedsContentList />} />
      <Route path="/wealthNeedsContentList" element={<WealthNeedsContentList />} />
      <Route path={INVEST_ROUTES.tarsel} element={<TarselContentList />} />
      <Route path="/tarselContentList" element={<TarselContentList />} />
      <Route path={INVEST_ROUTES.tavn} element={<Tavn />} />
      <Route path={INVEST_ROUTES.equitiesTrading} element={<EquitiesTrading />} />
      <Route path={INVEST_ROUTES.postOtpEntry} element={<PostOtpEntry />} />
    </ModuleFrame>
  );
}

/**
 * On a wide screen the gateway opens over the landing, for as long as the route's state asks for it. When a tablet is
 * turned while the client is in the trading site, it stays to hear the end of his visit.
 */
function InvestHome() {
  const { state } = useLocation();
  const isWide = useIsDesktopWidth();
  const isVisiting = useEquitiesTradingStore(({ visit }) => visit !== undefined);
  return (
    <>
      <InvestLanding />
      {(isWide || isVisiting) && state?.showEquitiesDesktopOverlay === true && <EquitiesTrading />}
    </>
  );
}
