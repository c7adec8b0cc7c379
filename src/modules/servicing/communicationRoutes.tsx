import { Route } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { NotificationRoutes } from './notifications/NotificationRoutes';
import {
  MarketInsightsDetailPage,
  ServiceNotificationDetail,
  TradeIdeasList,
  TradeIdeasSingle,
  TransactionDetailRouter,
} from './notifications/noticePages';

const PreLoginContactSupport = lazyPage(
  async () => (await import('./communication/contact/PreLoginContactSupport')).PreLoginContactSupport,
);
const CommunicationHub = lazyPage(
  async () => (await import('./communication/hub/CommunicationHub')).CommunicationHub,
);
const NotificationHubPreview = lazyPage(
  async () => (await import('./notifications/bell/NotificationHubPreview')).NotificationHubPreview,
);
const NotificationDetailRouter = lazyPage(
  async () => (await import('./notifications/notice/NotificationDetailRouter')).NotificationDetailRouter,
);
const RegistrationIntroduction = lazyPage(
  async () =>
    (await import('./notifications/registration/RegistrationIntroduction')).RegistrationIntroduction,
);
const RegistrationConfirmation = lazyPage(
  async () =>
    (await import('./notifications/registration/RegistrationConfirmation')).RegistrationConfirmation,
);
const RegistrationResult = lazyPage(
  async () => (await import('./notifications/registration/RegistrationResult')).RegistrationResult,
);
const ManageNotification = lazyPage(
  async () => (await import('./notifications/settings/ManageNotification')).ManageNotification,
);
const ManageNotificationTypePage = lazyPage(
  async () =>
    (await import('./notifications/settings/ManageNotificationTypePage')).ManageNotificationTypePage,
);

/** The pages of notices and contacts that stand outside the module's own guard. */
export const openCommunicationRoutes = (
  <>
    <Route path="/pre-login/contact-and-support" element={<PreLoginContactSupport />} />
    <Route path={NotificationRoutes.HUB} element={<NotificationHubPreview />} />
    <Route path={NotificationRoutes.SERVICE_NOTIFICATION_DETAIL} element={<ServiceNotificationDetail />} />
    <Route path={NotificationRoutes.MARKET_INSIGHTS_DETAIL} element={<MarketInsightsDetailPage />} />
  </>
);

/** Those behind it. */
export const communicationRoutes = (
  <>
    <Route path="/communication-hub/:selectedTab" element={<CommunicationHub />} />
    <Route path={NotificationRoutes.REGISTRATION_INTRODUCTION} element={<RegistrationIntroduction />} />
    <Route path={NotificationRoutes.REGISTRATION_CONFIRMATION} element={<RegistrationConfirmation />} />
    <Route path={NotificationRoutes.REGISTRATION_RESULT} element={<RegistrationResult />} />
    <Route path="/notification/manage" element={<ManageNotification />} />
    <Route path="/notification/manage/:type" element={<ManageNotificationTypePage />} />
    <Route path={NotificationRoutes.DETAIL} element={<NotificationDetailRouter />} />
    <Route path={NotificationRoutes.TRANSACTION_DETAIL} element={<TransactionDetailRouter />} />
    <Route path={NotificationRoutes.EQUITY_DETAIL} element={<TransactionDetailRouter />} />
    <Route path={NotificationRoutes.TRADE_IDEAS} element={<TradeIdeasList />} />
    <Route path={NotificationRoutes.TRADE_IDEAS_SINGLE} element={<TradeIdeasSingle />} />
  </>
);
