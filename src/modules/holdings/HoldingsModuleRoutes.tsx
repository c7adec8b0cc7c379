import { useEffect } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Navigate, Outlet, Route, Routes } from 'react-router';
import { useProductDataRefreshStore } from '@/modules/login/stores/useProductDataRefreshStore';
import { OfferFeedbackSubscriber } from '@/modules/offers/core/OfferFeedbackSubscriber';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { TransitionRoutes } from '@/modules/shared/transitions/TransitionRoutes';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AuthRoute } from '@/services/navigation/AuthRoute';
import { ModuleServiceProvider } from '@/services/provider/ModuleServiceProvider';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { GlobalTooltip, HoldingsGlobalDialog } from './common/GlobalDialogs';
import { NotOpenYet } from './common/NotOpenYet';
import { CLIENT_MANAGEMENT_ROUTE, holdingsCommonConfig, holdingsConfig } from './config';
import { HoldingsHome } from './HoldingsHome';
import { holdingsTexts } from './locales/holdingsTexts';
import { useProductData } from './product-data/useProductData';
import { registerHoldingsTesterMocks } from './testerAnswers';

const fetchMocks = async () => {
  const [{ holdingsMockConfig }, { offersMocks }] = await Promise.all([
    import('./mocks'),
    import('@/modules/offers/mocks'),
  ]);
  return { ...holdingsMockConfig, ...offersMocks };
};

/** What the client owns and owes: the first thing that he sees after the log-in. */
export function HoldingsModuleRoutes() {
  const i18n = useInitI18n(holdingsTexts);
  const { isConfigEnabled } = useConfig();
  const isOpenToAll = isConfigEnabled(ModuleName.HOLDINGS, 'ignoreLogin');

  useEffect(registerHoldingsTesterMocks, []);

  return (
    <ModuleServiceProvider
      module={ModuleName.HOLDINGS}
      moduleConfig={holdingsConfig}
      commonConfig={holdingsCommonConfig}
      mockConfig={fetchMocks}
    >
      <I18nextProvider i18n={i18n}>
        <ProductDataRefresher />
        <HoldingsGlobalDialog />
        <GlobalTooltip />
        <OfferFeedbackSubscriber />
        <TransitionRoutes>
          <Routes>
            <Route
              element={
                <AuthRoute
                  requiredAuthLevel={isOpenToAll ? AuthStatus.UNAUTHENTICATED : AuthStatus.PASSWORD_VERIFIED}
                  fallbackPath="/login"
                  navigate={Navigate}
                  outlet={Outlet}
                />
              }
            >
              <Route index element={<HoldingsHome />} />
              <Route path={CLIENT_MANAGEMENT_ROUTE} element={<NotOpenYet />} />
            </Route>
          </Routes>
        </TransitionRoutes>
      </I18nextProvider>
    </ModuleServiceProvider>
  );
}

/** Lets the log-in load the holdings anew once the client has typed his one-time password. */
function ProductDataRefresher() {
  const { getProductData } = useProductData();
  useEffect(
    () => useProductDataRefreshStore.getState().setRefreshProductData(getProductData),
    [getProductData],
  );
  return null;
}
