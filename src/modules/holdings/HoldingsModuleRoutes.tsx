import { Route } from 'react-router';
import { OfferFeedbackSubscriber } from '@/modules/offers/core/OfferFeedbackSubscriber';
import { ModuleFrame } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { ClientManagementRoute } from './clients/ClientManagementRoute';
import { GlobalTooltip, HoldingsGlobalDialog } from './common/GlobalDialogs';
import { CLIENT_MANAGEMENT_ROUTE, holdingsCommonConfig, holdingsConfig } from './config';
import { HoldingsHome } from './HoldingsHome';
import { holdingsTexts } from './locales/holdingsTexts';

/** What the client owns and owes: the first thing that he sees after the log-in. */
export function HoldingsModuleRoutes() {
  return (
    <ModuleFrame
      module={ModuleName.HOLDINGS}
      moduleConfig={holdingsConfig}
      commonConfig={holdingsCommonConfig}
      texts={holdingsTexts}
      authLevel={AuthStatus.PASSWORD_VERIFIED}
      hosts={
        <>
          <HoldingsGlobalDialog />
          <GlobalTooltip />
          <OfferFeedbackSubscriber />
        </>
      }
    >
      <Route index element={<HoldingsHome />} />
      <Route path={CLIENT_MANAGEMENT_ROUTE} element={<ClientManagementRoute />} />
    </ModuleFrame>
  );
}
