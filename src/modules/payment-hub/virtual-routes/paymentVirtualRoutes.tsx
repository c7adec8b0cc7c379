import { Route } from 'react-router';
import { LegacyNavigation } from '@/services/legacy/LegacyNavigation';
import { VirtualRoute } from '@/services/navigation/VirtualRoute';
import {
  type PaymentVirtualRoute,
  usePaymentVirtualRoutesStore,
} from '../stores/usePaymentVirtualRoutesStore';

/** By path. The values end up in a script and in an address, so none of them ever comes from a link. */
const VIRTUAL_ROUTES: Record<string, PaymentVirtualRoute> = {
  // The United Arab Emirates
  'schedule-transfer': { legacyFunction: LegacyNavigation.SCHEDULE_TRANSFER },
  'bill-payment': { legacyFunction: LegacyNavigation.BILL_PAYMENT },
  'one-time-bill-payment': { legacyFunction: LegacyNavigation.ONE_TIME_BILL_PAYMENT },
  'add-biller': { legacyFunction: LegacyNavigation.ADD_BILLER },
  // Both
  'card-payment': { legacyFunction: LegacyNavigation.CARD_PAYMENT },
  // India
  'own-account-transfer': { legacyFunction: LegacyNavigation.OWN_ACCOUNT_TRANSFER },
  'one-time-transfer': { legacyFunction: LegacyNavigation.ONE_TIME_TRANSFER },
  'add-payee': { legacyFunction: LegacyNavigation.ADD_PAYEE },
  'manage-mmids': { legacyFunction: LegacyNavigation.MANAGE_MMIDS },
  'pay-to-my-payees': { legacyFunction: LegacyNavigation.PAY_TO_MY_PAYEES },
  'recurring-deposit': { legacyFunction: LegacyNavigation.RECURRING_DEPOSIT },
  // Every market
  'international-transfer': {
    targetSystem: 'PAYMENTS',
    targetFunction: 'REMITTANCE',
    showCustomCloseBtn: true,
  },
};

/** For the host's route table, under "/landing/payment": navigation finds a virtual route only there. */
export function renderPaymentVirtualRoutes() {
  const { setVirtualRoute } = usePaymentVirtualRoutesStore.getState();
  return Object.entries(VIRTUAL_ROUTES).map(([path, record]) => (
    <Route key={path} path={path} element={<VirtualRoute onRoute={() => setVirtualRoute(record)} />} />
  ));
}
