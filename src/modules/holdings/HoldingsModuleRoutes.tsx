/*
 * Mounts the routes of the holdings module in a ModuleFrame: the home page at the index, client
 * management, and the page entered after the one-time password. The frame receives the module's
 * configuration, its texts and the level PASSWORD_VERIFIED. The module's own dialog, tooltip,
 * toast and offer feedback components go in as hosts, behind those that the caller passes.
 */
import { Route } from 'react-router';
import { OfferFeedbackSubscriber } from '@/modules/offers/core/OfferFeedbackSubscriber';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { ModuleFrame, type ModuleFrameProps } from '@/modules/shared/frame/ModuleFrame';
import { ModuleName } from '@/services/configuration/moduleName';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { ClientManagementRoute } from './clients/ClientManagementRoute';
import { GlobalTooltip, HoldingsGlobalDialog } from './common/GlobalDialogs';
import { GlobalToast } from './common/GlobalToast';
import { CLIENT_MANAGEMENT_ROUTE, holdingsCommonConfig, holdingsConfig } from './config';
import { HoldingsHome } from './HoldingsHome';
import { holdingsTexts } from './locales/holdingsTexts';

/**
 * Made once at module level, so that the component keeps its identity; made during a render it
 * would be a new type each time and would remount the page.
 */
const PostOtpEntry = lazyPage(
  async () => (await import('@/modules/login/one-time-password/PostOtpEntry')).PostOtpEntry,
);

/** What the module needs only without the shell. */
type StandaloneProps = Pick<ModuleFrameProps, 'httpProviderProps' | 'wrapper' | 'hosts'>;

/** What the client owns and owes: the first thing that he sees after the log-in. */
export function HoldingsModuleRoutes({ hosts, ...standalone }: StandaloneProps) {
  // The caller's props are spread first, so the values written after them win. The hosts are taken
  // out of the spread because they are joined with the module's own, not replaced.
  return (
    <ModuleFrame
      {...standalone}
      module={ModuleName.HOLDINGS}
      moduleConfig={holdingsConfig}
      commonConfig={holdingsCommonConfig}
      texts={holdingsTexts}
      authLevel={AuthStatus.PASSWORD_VERIFIED}
      hosts={
        <>
          {hosts}
          <HoldingsGlobalDialog />
          <GlobalTooltip />
          <GlobalToast />
          <OfferFeedbackSubscriber />
        </>
      }
    >
      <Route index element={<HoldingsHome />} />
      <Route path={CLIENT_MANAGEMENT_ROUTE} element={<ClientManagementRoute />} />
      <Route path="post-otp-entry" element={<PostOtpEntry />} />
    </ModuleFrame>
  );
}
