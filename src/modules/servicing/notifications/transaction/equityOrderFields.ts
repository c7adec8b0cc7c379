/*
 * Decides which facts an order's card shows and in what order. For equity orders the event code
 * selects a ready-made list, built once when the module loads from a common head, a middle that
 * differs by event, and a common tail. Codes without a list get a fallback of nearly all fields.
 * Other orders use one fixed list, which readTransactionPayload also uses to tell whether a
 * payload holds any facts.
 */
import type { DetailField } from './TransactionPayload';

/** Their labels are English in every language. */
const equityOrderFields = {
  stockName: { key: 'stockName', label: 'Stock Name', fullWidth: true },
  referenceNumber: { key: 'referenceNumber', label: 'Reference Number', fullWidth: true },
  portfolio: { key: 'portfolio', label: 'Portfolio' },
  orderTypeSide: { key: 'orderType', label: 'Type/Order Side', secondaryKey: 'orderSide' },
  stockExchange: { key: 'stockExchange', label: 'Stock Exchange' },
  stockCode: { key: 'stockCode', label: 'Stock Code' },
  totalOrderQty: { key: 'totalOrderQty', label: 'Total Order Quantity' },
  totalFilledQty: { key: 'totalFilledQty', label: 'Total Filled Quantity' },
  outstandingQty: { key: 'outstandingQty', label: 'Outstanding Quantity' },
  expiredQty: { key: 'expiredQty', label: 'Expired Quantity', conditional: true },
  stopLossPrice: { key: 'stopLossPrice', label: 'Stop Loss Price', conditional: true },
  lowestSellingPrice: { key: 'lowestSellingPrice', label: 'Lowest Selling Price', conditional: true },
  orderPrice: { key: 'orderPrice', label: 'Order Price', conditional: true },
  avgFilledPrice: { key: 'avgFilledPrice', label: 'Average Filled Price', conditional: true },
  validity: { key: 'validity', label: 'Validity' },
  channel: { key: 'channel', label: 'Channel' },
  initiatedBy: { key: 'initiatedBy', label: 'Initiated By', fullWidth: true, isInitiatedBy: true },
} satisfies Record<string, DetailField>;

/**
 * Names an entry of the table above, which is not always a payload key: orderTypeSide reads
 * orderType and orderSide. The satisfies clause keeps these names exact, so a misspelt name in the
 * lists below fails to compile.
 */
type FieldName = keyof typeof equityOrderFields;

/**
 * The general readers of these lists depend on their order, as a card shows its fields just as
 * they stand here.
 */
const HEAD: readonly FieldName[] = [
  'stockName',
  'referenceNumber',
  'portfolio',
  'orderTypeSide',
  'stockExchange',
  'stockCode',
];
const TAIL: readonly FieldName[] = ['validity', 'channel', 'initiatedBy'];
/**
 * Spread into several middles, so the two prices stay together and in the same order.
 */
const STOP_LOSS: readonly FieldName[] = ['stopLossPrice', 'lowestSellingPrice'];

/** What stands between the ordered quantity and the tail, by event. */
const MIDDLES: readonly (readonly [codes: readonly string[], fields: readonly FieldName[]])[] = [
  [
    ['EQT_AQAP', 'EQT_AOAP', 'EQT_AORA', 'EQT_BORA'],
    ['outstandingQty', 'orderPrice'],
  ],
  [
    ['EQT_BOEA', 'EQT_SOEA'],
    ['totalFilledQty', 'expiredQty', 'orderPrice', 'avgFilledPrice'],
  ],
  [
    ['EQT_BOFFA', 'EQT_BOPFA', 'EQT_SOFFA', 'EQT_SOPFA', 'EQT_WORWPFA'],
    ['totalFilledQty', 'outstandingQty', 'orderPrice', 'avgFilledPrice'],
  ],
  [['EQT_SORA', 'EQT_WOAA', 'EQT_WORA'], ['orderPrice']],
  [
    ['EQT_SLOAOAA', 'EQT_SLOTA'],
    ['outstandingQty', ...STOP_LOSS],
  ],
  [['EQT_SLOAORA'], STOP_LOSS],
  [
    ['EQT_SLOEA', 'EQT_SLOWOAA'],
    [...STOP_LOSS, 'orderPrice'],
  ],
  [
    ['EQT_SLOFFA', 'EQT_SLOPFA'],
    ['totalFilledQty', 'outstandingQty', ...STOP_LOSS, 'avgFilledPrice'],
  ],
  [['EQT_SLORA'], ['expiredQty', ...STOP_LOSS, 'orderPrice', 'avgFilledPrice']],
];

/**
 * One entry per code; codes of the same group share their middle. A code listed in two groups
 * would silently take the later one, as a Map keeps the last value of a key.
 */
const equityOrderFieldsByCode = new Map<string, readonly DetailField[]>(
  MIDDLES.flatMap(([codes, middle]) => {
    // EQT_SORA, for example, gets 6 head fields, the ordered quantity, the order price and 3 tail
    // fields: 11 in all. Conditional ones may still drop out when the card is filled.
    const names: FieldName[] = [...HEAD, 'totalOrderQty', ...middle, ...TAIL];
    // The const assertion keeps each pair a tuple, which the Map constructor's type requires.
    return codes.map((code) => [code, names.map((name) => equityOrderFields[name])] as const);
  }),
);

/**
 * Follows the order of the table itself, so moving an entry there moves it on this card. It holds
 * 16 of the 17 fields; only the reference number is left out.
 */
const FALLBACK = Object.values(equityOrderFields).filter(({ key }) => key !== 'referenceNumber');

export function getEquityOrderFields(code?: string): readonly DetailField[] {
  // The codes in the table are upper case, so "eqt_sora" is raised before the lookup. No code at
  // all also ends in the fallback.
  return equityOrderFieldsByCode.get(code?.toUpperCase() ?? '') ?? FALLBACK;
}

/** The card of an order that is neither an equity order nor a structured product; each label is the key of a text. */
export const otherOrderFields: readonly DetailField[] = [
  { key: 'stockName', label: 'stockName', fullWidth: true },
  { key: 'referenceNumber', label: 'referenceNumber', fullWidth: true },
  { key: 'portfolio', label: 'portfolio' },
  { key: 'orderType', label: 'type' },
  { key: 'orderSide', label: 'orderSide' },
  { key: 'stockExchange', label: 'stockExchange' },
  { key: 'stockCode', label: 'stockCode' },
  { key: 'totalOrderQty', label: 'totalOrderQty' },
  { key: 'totalFilledQty', label: 'totalFilledQty' },
  { key: 'outstandingQty', label: 'outstandingQty' },
  { key: 'expiredQty', label: 'expiredQty' },
  { key: 'stopLossPrice', label: 'stopLossPrice', conditional: true },
  { key: 'lowestSellingPrice', label: 'lowestSellingPrice', conditional: true },
  { key: 'orderPrice', label: 'orderPrice', conditional: true },
  { key: 'avgFilledPrice', label: 'averageFilledPrice', conditional: true },
  { key: 'validity', label: 'validity' },
  { key: 'channel', label: 'channel' },
  { key: 'initiatedBy', label: 'initiatedBy', fullWidth: true, isInitiatedBy: true },
];
