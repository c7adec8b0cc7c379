import { useTranslation } from 'react-i18next';

export const useListTexts = () =>
  useTranslation(undefined, { keyPrefix: 'pages.notification.notificationList' }).t;
