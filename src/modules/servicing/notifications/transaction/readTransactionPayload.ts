import { parsePayloadSafely } from '../payloads';
import { otherOrderFields } from './equityOrderFields';
import { getProductDateFields, getProductTermFields, getStructuredProductConfig } from './structuredProducts';
import type { TransactionPayload } from './TransactionPayload';

const fields = [
  ...otherOrderFields,
  ...getProductTermFields({}),
  ...getProductDateFields(getStructuredProductConfig()),
];

/** Null for a payload without any fact of a transaction: some hold only the notice's key or a link. */
export function readTransactionPayload(text: string | undefined): TransactionPayload | null {
  const payload: TransactionPayload | null = parsePayloadSafely(text);
  return payload && (payload.transactionStatus || fields.some(({ key }) => payload[key])) ? payload : null;
}
