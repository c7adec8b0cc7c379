/*
 * Picks the tile for a payment's type from a fixed table and draws it as decoration, hidden from
 * screen readers.
 */
import {
  SvgArrowsLeftRight,
  SvgArrowUpRight,
  SvgBillPaymentBorder,
  SvgCardPaymentBorder,
  SvgGlobeArrowDownLeft,
} from '../icons/transactionTiles';
import { TransactionType } from '../records/historyRecords';

/**
 * The key type admits undefined, so a payment without a type can be looked up unchecked.
 */
const TILES = new Map<string | undefined, typeof SvgArrowUpRight>([
  [TransactionType.OWN_ACCOUNT, SvgArrowsLeftRight],
  [TransactionType.INTER_TRANSFER, SvgGlobeArrowDownLeft],
  [TransactionType.CARD_PAYMENT, SvgCardPaymentBorder],
  [TransactionType.BILL_PAYMENT, SvgBillPaymentBorder],
]);

export function TransactionCardIcon({ type }: { type?: string }) {
  // Missing and unlisted types both end here.
  const Tile = TILES.get(type) ?? SvgArrowUpRight;
  return <Tile aria-hidden />;
}
