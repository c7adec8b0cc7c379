/*
 * Holds the notices of the demonstration client and turns them into server notification records.
 * The notices are written out by hand, with fields that orders share kept in `ORDER` and
 * `AT_MARKET`; `demoRecords` is worked out from them once, when the module loads. A notice's place
 * in the list decides its date, so the order of the list is data too. `points` and `furtherIdea`
 * do not go into the records and can be had from `demoNotices` alone.
 */
import { deploymentSettings } from '@/services/settings';
import type { ServerNotification } from '../records/notificationRecords';

const { publicWeb } = deploymentSettings.origins;

/**
 * Spread first in an order, so that what the notice says itself wins: the dividend replaces
 * `totalFilledQty` with its 6,400 shares. Spread last, the zeros here would overwrite that. An
 * order that leaves these quantities out, like the rejected ones, shows 0 shares filled,
 * outstanding and expired.
 */
const ORDER = {
  portfolio: 'HK310774-1',
  stockExchange: 'NYSE',
  totalFilledQty: '0 Shares',
  outstandingQty: '0 Shares',
  expiredQty: '0 Shares',
  validity: 'Good for Day',
  channel: 'Online',
  initiatedBy: 'Lin Wei / 1048213',
  initiatedByDescription: 'Party name / Party ID who initiated the transaction.',
  disclaimerText: 'For reference only.',
};

/**
 * For orders at market, without a price of their own. The decumulator states its prices and the
 * dividend has none, so neither of them spreads this.
 */
const AT_MARKET = { orderPrice: 'Market', avgFilledPrice: 'N/A' };

/**
 * Paragraphs are parted by a blank line; a single line break stays within its paragraph. In the
 * link, `#__blank#` stands where an HTML tag would have a space, before both attributes.
 */
const LETTER = [
  'Dear Client,',
  'Your notification preferences have been updated as you instructed.\nThe change takes effect at once.',
  `If you did not make this change, please <a#__blank#href="${publicWeb}/contact"#__blank#target="_blank">contact us</a> without delay.`,
  'Yours sincerely,\nKestrova Private Bank',
].join('\n\n');

interface DemoNotice {
  /**
   * Goes into `notificationId` and into `guid`, so two notices must not share one. It is no index:
   * the third notice has 418203, and the date comes from the place in the list instead.
   */
  id: number;
  /**
   * `Trading` and `Trade` are two categories: in this list the first goes with an `order`, the
   * second with `points`. Both texts reach the record as they stand.
   */
  kind: readonly [category: string, subType: string];
  subject: string;
  text: string;
  /**
   * Left out means read: the record then gets the status `READ`.
   */
  isUnread?: boolean;
  /**
   * Texts ready for display, with units and currency, so they are not numbers to calculate with.
   * In the record they become one JSON string, `payload`, which a reader has to parse.
   */
  order?: Record<string, string>;
  /** The bullet points of a publication. */
  points?: readonly string[];
  /** A second idea in the same notice: sub-type, headline, points. */
  furtherIdea?: readonly [string, string, ...string[]];
}

/** The demonstration client's notices, newest first. */
export const demoNotices: readonly DemoNotice[] = [
  {
    id: 1,
    kind: ['Trading', 'Orders'],
    subject: 'Stop Loss Order Rejected',
    text: 'Your stop loss order to sell 1,015 shares of Lumen Bay Semiconductors has been rejected by the exchange.',
    isUnread: true,
    order: {
      ...ORDER,
      ...AT_MARKET,
      transactionStatus: 'Rejected',
      stockName: 'Lumen Bay Semiconductors',
      stockCode: 'LMNB',
      referenceNumber: 'EQ2611300412',
      orderTypeSide: 'Stop Loss/Sell',
      totalOrderQty: '1,015 Shares',
      stopLossPrice: 'USD 118.00',
      lowestSellingPrice: 'USD 116.50',
    },
  },
  {
    id: 2,
    kind: ['Trading', 'Corporate Actions'],
    subject: 'Cash Dividend Credited',
    text: 'A cash dividend of USD 1,840.00 on your shares of Lumen Bay Semiconductors has been credited to your account.',
    isUnread: true,
    order: {
      ...ORDER,
      transactionStatus: 'Executed',
      stockName: 'Lumen Bay Semiconductors',
      stockCode: 'LMNB',
      referenceNumber: 'CA2611290087',
      orderTypeSide: 'Cash Dividend',
      totalOrderQty: '6,400 Shares',
      totalFilledQty: '6,400 Shares',
    },
  },
  {
    id: 418203,
    kind: ['System', 'Payment'],
    subject: 'Payment Instruction Completed',
    text: 'Your payment instruction has been carried out. For any question, write to service@bank.example.',
  },
  { id: 418164, kind: ['System', 'Preferences'], subject: 'Notification Preferences Updated', text: LETTER },
  {
    id: 5,
    kind: ['Trading', 'Orders'],
    subject: 'Sell Order Rejected',
    text: 'Your order to sell 600 shares of Greater Southern Archipelago Shipping at market has been rejected.',
    order: {
      ...ORDER,
      ...AT_MARKET,
      transactionStatus: 'Rejected',
      stockName: 'Greater Southern Archipelago Shipping',
      stockCode: 'GSAS',
      referenceNumber: 'EQ2611260233',
      orderTypeSide: 'Market/Sell',
      totalOrderQty: '600 Shares',
    },
  },
  {
    id: 6,
    kind: ['Trading', 'Structured Products'],
    subject: 'Decumulator Knocked Out',
    text: 'Your decumulator on Brightmoor Retail has knocked out indicatively.',
    order: {
      ...ORDER,
      transactionStatus: 'Knocked Out',
      stockName: 'Brightmoor Retail Group',
      stockCode: 'BRMR',
      referenceNumber: 'SP2611250019',
      orderTypeSide: 'Decumulator/Sell',
      totalOrderQty: '12,000 Shares',
      totalFilledQty: '7,400 Shares',
      expiredQty: '4,600 Shares',
      orderPrice: 'USD 64.20',
      avgFilledPrice: 'USD 64.20',
    },
  },
  {
    id: 7,
    kind: ['Marketing', 'Promotions'],
    subject: 'Invitation: Outlook for the Year Ahead',
    text: 'Join our Chief Investment Office for its view of the coming year.',
    isUnread: true,
    points: [
      'Our strategists present their themes for equities, bonds and currencies.',
      'Your Private Banker will gladly reserve a seat for you.',
    ],
  },
  {
    id: 8,
    kind: ['Trading', 'Orders'],
    subject: 'Buy Order Cancelled',
    text: 'Your order to buy 250 shares of Lumera Health has been cancelled as you instructed.',
    order: {
      ...ORDER,
      ...AT_MARKET,
      transactionStatus: 'Cancelled',
      stockName: 'Lumera Health',
      stockCode: 'LMRH',
      referenceNumber: 'EQ2611230158',
      orderTypeSide: 'Market/Buy',
      totalOrderQty: '250 Shares',
    },
  },
  {
    id: 9,
    kind: ['Marketing', 'Market Updates'],
    subject: 'Weekly Market View',
    text: 'Easing inflation keeps the door open for lower rates.',
    isUnread: true,
    points: [
      'Core prices rose more slowly for a third month, and bond yields followed them down.',
      'Earnings have broadened beyond technology; we stay overweight global equities.',
      'Gold remains our preferred hedge against political risk.',
    ],
  },
  {
    id: 10,
    kind: ['Trade', 'Equity'],
    subject: 'Equity Idea: Quality Dividends',
    text: 'Companies with strong balance sheets offer income at a fair price.',
    isUnread: true,
    points: ['Payout ratios are below their ten-year average.', 'We favour insurers and utilities in Asia.'],
    furtherIdea: [
      'Equity Derivatives',
      'High volatility pays for patience.',
      'Selling puts on quality names earns a premium while waiting for a better entry.',
    ],
  },
  {
    id: 11,
    kind: ['Trade', 'Fixed Income'],
    subject: 'Bond Idea: Lock In Yields',
    text: 'Investment-grade bonds of five to seven years look attractive.',
    isUnread: true,
    points: ['Yields are near the top of their range.', 'Cash rates are likely to fall first.'],
  },
  {
    id: 12,
    kind: ['Trade', 'FX'],
    subject: 'Currency Idea: A Firmer Yen',
    text: 'Narrowing rate differentials should support the yen.',
    points: ['We would add on any weakness against the dollar.'],
  },
  {
    id: 13,
    kind: ['Trade', 'Commodities'],
    subject: 'Commodity Idea: Gold on Dips',
    text: 'Central banks continue to buy gold.',
    points: ['Official demand puts a floor under the price.'],
  },
  {
    id: 14,
    kind: ['MCE', 'Mirrowen'],
    subject: 'Market Commentary: Mirrowen',
    text: 'Markets paused ahead of the central bank meetings.',
    isUnread: true,
    points: ['Equities ended the day little changed.', 'The dollar eased against most currencies.'],
  },
  {
    id: 15,
    kind: ['MCE', 'Global Market Outlook'],
    subject: 'Global Market Outlook',
    text: 'A soft landing remains our main scenario.',
    points: ['Growth is slowing but not stalling.', 'A diversified portfolio should do better than cash.'],
  },
];

/**
 * Runs backwards, since a later place is an earlier day. It starts with Monday because the first
 * notice is dated the 30th, a Monday; another month or first day needs another start.
 */
const WEEKDAYS = ['Mon', 'Sun', 'Sat', 'Fri', 'Thu', 'Wed', 'Tue'];

/**
 * Place 0 gives Mon the 30th at 1:18 pm; place 14, the last, gives Mon the 16th at 5:46 pm (14 % 7
 * = 0, 30 - 14 = 16, 14 % 5 + 1 = 5, 18 + 28 = 46). The minutes stay below 60 up to place 20, so
 * there is room for 21 notices. One put in at the top moves the others a day back. Without an
 * `order` the record has no `payload` key at all.
 */
export const demoRecords: readonly ServerNotification[] = demoNotices.map(
  ({ id, kind: [category, categorySubType], subject, text, isUnread, order }, place) => ({
    notificationId: id,
    guid: `demo-notice-${id}`,
    category,
    categorySubType,
    notificationType: 'inbox',
    notificationSubject: subject,
    notificationDesc: text,
    notificationDate: `${WEEKDAYS[place % 7]}, ${30 - place} Nov 2026, ${(place % 5) + 1}:${18 + place * 2} pm (GMT)`,
    value: false,
    status: isUnread ? 'UNREAD' : 'READ',
    ...(order && { payload: JSON.stringify(order) }),
  }),
);
