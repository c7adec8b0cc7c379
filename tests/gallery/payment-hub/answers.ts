/*
 * Makes the answers that the payment hub gets from its mock server. `createAnswers` picks a
 * market's currency, dollar rate and extra cards, builds the payments from them once, and returns
 * a table of handlers by path. Some handlers give a fixed answer, while those for the history and
 * the payees read the request's body and filter the prepared lists. Account numbers in the
 * payments are masked with the same letters that `PASSWORD_TABLE` publishes, so the two must
 * change together.
 */
import type { ActionsData, PaymentNavigationItem } from '@/modules/payment-hub/records/actionRecords';
import type { PaymentHistoryItem } from '@/modules/payment-hub/records/historyRecords';
import type { MyPayee } from '@/modules/payment-hub/records/payeeRecords';
import { succeed } from '@/modules/shared/mockSuccess';
import type { Market } from '@/services/environment/environment';
import type { MockConfig, MockHandler } from '@/services/mock/records';

/**
 * A letter's position is its digit: `q` is 0, `w` is 1 and `p` is 9. The letters must differ, or
 * two digits would share one entry in the table.
 */
const MASKS = 'qwertyuiop';

/** Drops two characters in front and one at the end, and reads the letters of `MASKS` as digits. */
export const PASSWORD_TABLE = btoa(
  JSON.stringify({
    pre: 2,
    post: 1,
    ...Object.fromEntries([...MASKS].map((mask, digit) => [mask, `${digit}`])),
  }),
);

/**
 * `44102281` becomes `zzttwqeeowz`: two characters in front and one behind, matching `pre` and
 * `post`, with a letter for each digit. Anything that is not a digit stays as it is.
 */
const mask = (number: string) => `zz${number.replace(/\d/g, (digit) => MASKS.charAt(Number(digit)))}z`;
/**
 * The test page has a route for everything below this path and shows the path as its heading, so a
 * followed link can be checked there.
 */
const other = (page: string) => `/landing/other/${page}`;

/**
 * `card('UPI', 'UPI')` gets the icon `Payment_Navigation_UPI` and, for want of a link, leads to
 * `/landing/other/transfer`.
 */
const card = (title: string, icon: string, link = other('transfer')): PaymentNavigationItem => ({
  title,
  icon: `Payment_Navigation_${icon}`,
  link,
});

/**
 * `dollar` is the price of one US dollar in the market's currency. The cards are made while the
 * module loads, so `card` and `other` must be defined above.
 */
const MARKETS = {
  ae: {
    currency: 'AED',
    dollar: 3.6725,
    cards: [
      card('Scan to pay', 'QRScan'),
      card('Schedule a\ntransfer', 'ScheduleTransfer', '/schedule-transfer'),
    ],
  },
  in: {
    currency: 'INR',
    dollar: 83.2,
    cards: [card('UPI', 'UPI'), card('Pay a card', 'PayExternalCreditCard', '/card-payment')],
  },
  tw: {
    currency: 'TWD',
    dollar: 32,
    cards: [card('Foreign\nexchange', 'ForeignExchange'), card('Request\nmoney', 'RequestMoney')],
  },
};

const BILLS_MENU = {
  title: 'Pay bills',
  description: 'Which bill would you like to pay today?',
  list: [
    { title: 'A saved biller', icon: 'Payment_SubMenu_PaySavedBiller', link: other('saved-biller') },
    { title: 'A one-time bill', icon: 'Payment_SubMenu_OneTimeBillPay', link: other('one-time-bill') },
    { title: 'A credit card', icon: 'Payment_SubMenu_PayCreditCard', link: other('credit-card') },
  ],
  terms: {
    title: 'Please note',
    notes: [
      'Bills paid before 6 pm are credited on the same day.',
      'Your daily limit applies.',
      'A biller may take up to three working days to show your payment in its own records.',
      'A payment cannot be recalled.',
    ],
    info: 'The full terms are part of your account agreement.',
  },
};

/**
 * The market's own two cards follow the four common ones, so every market shows six. Bill payment
 * keeps the default link of `card` beside its submenu.
 */
const listActions = (cards: PaymentNavigationItem[]): ActionsData => ({
  navigationList: [
    card('Between\naccounts', 'BetweenAccounts'),
    card('Local\ntransfer', 'LocalTransfer'),
    card('Send abroad', 'InternationalTransfer', '/international-transfer'),
    { ...card('Pay bills', 'PayBills'), subMenu: BILLS_MENU },
    ...cards,
  ],
  subNavigationList: [
    { title: 'Add a payee', icon: 'Payment_SubNavigation_AddPayeesBillers', link: other('add-payee') },
    { title: 'Split a bill', icon: 'Payment_SubNavigation_SplitBill', link: other('split'), isNew: true },
    { title: 'Approvals', icon: 'Payment_SubNavigation_RequestsApprovals', link: other('approvals') },
  ],
  manageLinks: [
    {
      title: 'Settings',
      quickActions: [
        { title: 'Transfer limits', link: other('limits') },
        { title: 'Standing instructions', link: other('instructions') },
      ],
    },
  ],
  tabs: ['payees', 'transactions', 'scheduled', 'manage'],
});

/**
 * The fourth value of a row is what the payee call filters by, so it has to equal one of the tab
 * names in that answer. Otherwise the payee appears only under `all`.
 */
const PAYEES = [
  ['Amira Haddad', 'Harbour Bank', '4410 2281', 'local', 'other banks'],
  ['Daniel Okafor', '', '0172 5530', 'local', 'this bank'],
  ['Mei Lin Chen', 'London', '7731 0094', 'international', 'United Kingdom'],
  ['City Power', 'Electricity', '2200 4817', 'billers', 'utilities'],
].map(
  ([title, description, accountNumber, filterType, displayGroupType]): MyPayee => ({
    title,
    description,
    accountNumber,
    filterType,
    displayGroupType,
    link: other('pay'),
    configList: [
      { icon: 'Payment_Payee_Name', fieldName: 'Name', fieldValue: title },
      { icon: 'Payment_Payee_AccountNumber', fieldName: 'Account number', fieldValue: accountNumber },
      { icon: 'Payment_Payee_IssuerName', fieldName: 'Bank', fieldValue: 'Harbour Bank' },
      { icon: 'Payment_Payee_Type', fieldName: 'Type', fieldValue: 'Personal account' },
    ],
    quickActions: [
      { position: 'topRight', variant: 'text', color: '#d0021b', title: 'Delete', link: other('delete') },
      { position: 'bottomLeft', variant: 'outlinePrimary', title: 'Edit', link: other('edit') },
      { position: 'bottomRight', variant: 'lightPrimary', title: 'Pay', link: other('pay') },
    ],
  }),
);

/**
 * Amounts are given in dollars and rounded to whole units of the local currency: 85 becomes 312 in
 * AED, 7072 in INR and 2720 in TWD. `day` must be month and day with one hyphen, as only the first
 * is removed for the reference: `03-03` gives `LOCAL20260303`. The time has no offset and so
 * counts as local, which keeps the date the same in every time zone.
 */
function listPayments(currency: string, dollar: number) {
  const pay = (
    type: string,
    title: string,
    description: string,
    dollars: number,
    day: string,
    status = 'SUCCEED',
  ): PaymentHistoryItem => ({
    transactionTypeCode: type,
    title,
    description,
    status,
    captain: `Payment to ${title}`,
    transferDate: `2026-${day}T12:00:00`,
    toAccountName: title,
    toAccountNumber: mask('44102281'),
    toAccountAmount: Math.round(dollars * dollar),
    toAccountCurrencyCode: currency,
    fromAccountName: 'Current account',
    fromAccountNumber: mask('01234567'),
    referenceNumber: `${type}2026${day.replace('-', '')}`,
  });
  // The 0 is only a filler, since the fields after the spread replace the amount and the currency.
  // 2400 US dollars leave the account as 8814 AED at 3.6725.
  const abroad = {
    ...pay('TT', 'Mei Lin Chen', 'Tuition', 0, '03-02'),
    toAccountAmount: 2400,
    toAccountCurrencyCode: 'USD',
    crossCurrency: true,
    fromAccountAmount: Math.round(2400 * dollar),
    fromAccountCurrencyCode: currency,
    exchangeRate: dollar,
  };
  return {
    pendingTransactions: [pay('LOCAL', 'Amira Haddad', 'Dinner', 85, '03-03', 'SUBMITTED')],
    transactions: [
      abroad,
      pay('OAT', 'Savings account', 'Own transfer', 5000, '03-02'),
      pay('BILL', 'City Power', 'February', 130, '02-27'),
      pay('CARD', 'Platinum card', 'Statement balance', 1840, '02-25'),
    ],
    scheduled: [
      pay('LOCAL', 'Daniel Okafor', 'Deposit', 700, '04-10', 'SCHEDULED'),
      { ...pay('LOCAL', 'Marina Homes', 'Rent', 2100, '04-28', 'RECURRING'), recurrenceInterval: 'Monthly' },
    ],
  };
}

const DETAIL: PaymentHistoryItem = {
  remark: 'With <b>thanks</b>',
  actions: [{ icon: 'repeat', displayName: 'Pay again', link: other('repeat') }],
};

/**
 * Translates the filter that a request names into the status that the payments carry. Its keys are
 * also sent as the tabs, so a new entry adds a tab as well.
 */
const STATUS_BY_FILTER: Record<string, string> = { ONE_OFF: 'SCHEDULED', RECURRING: 'RECURRING' };

/**
 * The body is parsed anew for each request, and one that is not valid JSON throws before any
 * answer is made.
 */
const answerBy =
  (answer: (body: Record<string, string>) => object): MockHandler =>
  (store, request) =>
    succeed(answer(JSON.parse(request.requestBody)))(store, request);

/** What the hub's five calls answer in a market. */
export function createAnswers(market: Market): MockConfig {
  // Any market other than `in` and `tw` gets the answers of `ae`.
  const { currency, dollar, cards } = MARKETS[market === 'in' || market === 'tw' ? market : 'ae'];
  const { scheduled, ...history } = listPayments(currency, dollar);
  return {
    '/payment/actions': succeed(listActions(cards)),
    '/payment/history': answerBy(({ transactionStatus, filterType = '' }) => {
      // A request without a status asks for the history proper, which brings the pending and the
      // completed payments but not the scheduled ones.
      if (!transactionStatus) return { ...history, isRequireDetailCall: true };
      // `RECURRING` leaves only the rent. With a missing or unknown filter `wanted` is undefined,
      // and both scheduled payments pass.
      const wanted = STATUS_BY_FILTER[filterType];
      const transactions = scheduled.filter(({ status }) => !wanted || status === wanted);
      return { transactions, tabs: Object.keys(STATUS_BY_FILTER), isRequireDetailCall: true };
    }),
    '/payment/history/detail': succeed({ transaction: DETAIL }),
    '/payment/my-payee/fetch': answerBy(({ filterType = 'all' }) => ({
      payees: PAYEES.filter((payee) => filterType === 'all' || payee.filterType === filterType),
      tabs: ['local', 'international', 'billers'],
      quickActions: [{ tabKey: 'local', title: 'Add a local payee', link: other('add-payee') }],
    })),
    '/payment/getEnrolledCustomerDetails': succeed({
      statusCd: '0',
      mobileNo: '971500000142',
      accountName: 'Current account',
      accountNumber: '01234567',
      link: other('aani'),
    }),
  };
}
