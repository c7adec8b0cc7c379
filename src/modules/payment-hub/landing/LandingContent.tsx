/*
 * Lays out the landing page from three stores: the navigation cards on top and the tabs below.
 * Each tab's content is given the state of the request that fills it, while the tab bar, the cards
 * and the manage tab all depend on the actions request. It starts no request itself.
 */
import { useTranslation } from 'react-i18next';
import { PaymentScheduledHistory } from '../history/PaymentScheduledHistory';
import { PaymentTransactionHistory } from '../history/PaymentTransactionHistory';
import { Manage } from '../manage/Manage';
import { NavigationWrapper } from '../navigation/NavigationWrapper';
import { MyPayees } from '../payees/MyPayees';
import { useMyPayeesStore } from '../stores/useMyPayeesStore';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import styles from './Landing.module.css';
import { PaymentTab } from './PaymentTab';

export function LandingContent() {
  const { t } = useTranslation();
  const tabs = usePaymentDataStore((state) => state.tabs);
  // One request, three uses: its state goes to the cards and to the manage tab, and its loading
  // flag to the tab bar.
  const actions = usePaymentDataStore((state) => state.actionsRequest);
  const history = usePaymentHistoryStore((state) => state.historyRequest);
  const scheduled = usePaymentHistoryStore((state) => state.scheduledRequest);
  // Each field has its own selector, so a change elsewhere in these stores does not re-render the
  // page.
  const payees = useMyPayeesStore((state) => state.myPayeesRequest);

  // The back end decides which are shown, not their order.
  const tabItems = [
    { key: 'payees', label: t('pages.landing.tab.title.myPayees'), children: <MyPayees {...payees} /> },
    {
      key: 'transactions',
      label: t('pages.landing.tab.title.transactions'),
      children: <PaymentTransactionHistory {...history} />,
    },
    {
      key: 'scheduled',
      label: t('pages.landing.tab.title.scheduled'),
      children: <PaymentScheduledHistory {...scheduled} />,
    },
    { key: 'manage', label: t('pages.landing.tab.title.manage'), children: <Manage {...actions} /> },
  ].filter(({ key }) => tabs.includes(key));

  // The items are filtered by now: tabs of ['manage', 'scheduled'] give Scheduled, then Manage,
  // and a key without an item here adds nothing. The elements of tabs left out were created but
  // are never mounted.
  return (
    <div className={styles.payContainer}>
      <NavigationWrapper {...actions} />
      <PaymentTab tabItems={tabItems} isLoading={actions.isLoading} />
    </div>
  );
}
