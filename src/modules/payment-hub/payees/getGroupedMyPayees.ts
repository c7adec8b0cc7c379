/*
 * Turns a flat list of payees into groups by display type, each with the first filter type found
 * among its payees.
 */
import { groupInOrder } from '@/services/formatting/groupInOrder';
import type { MyPayee, MyPayeeGroup } from '../records/payeeRecords';

export function getGroupedMyPayees(payees: readonly MyPayee[]): MyPayeeGroup[] {
  return groupInOrder(payees, (payee) => payee.displayGroupType).map(([displayGroupType, payeeList]) => ({
    payeeList,
    displayGroupType,
    filterType: payeeList.find((payee) => payee.filterType)?.filterType ?? '',
  }));
}
