/** The paths of the notification screens, relative to the module; MANAGE reaches its page from any module. */
export const NotificationRoutes = {
  HUB: '/notification-hub-preview',
  INBOX: '/communication-hub/1',
  DETAIL: '/notification/detail',
  TRANSACTION_DETAIL: '/notification/transaction-detail',
  EQUITY_DETAIL: '/notification/equity-detail',
  MANAGE: '/landing/servicing/alerts/manage',
  MANAGE_SETTING: '/notification/manage/setting',
  REGISTRATION_INTRODUCTION: '/notification/registration-introduction',
  REGISTRATION_CONFIRMATION: '/notification/registration-confirmation',
  REGISTRATION_RESULT: '/notification/registration-result',
  TRADE_IDEAS: '/notification/trade-ideas',
  TRADE_IDEAS_SINGLE: '/notification/trade-ideas/single',
  MARKET_INSIGHTS_DETAIL: '/notification/market-insights/detail',
  SERVICE_NOTIFICATION_DETAIL: '/service-notification-detail',
} as const;
