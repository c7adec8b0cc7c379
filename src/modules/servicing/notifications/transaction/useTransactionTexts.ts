/*
 * Gives the translate function for keys below "pages.transactionNotificationDetail".
 */
import { useTranslation } from 'react-i18next';

export const useTransactionTexts = () =>
  useTranslation(undefined, { keyPrefix: 'pages.transactionNotificationDetail' }).t;
