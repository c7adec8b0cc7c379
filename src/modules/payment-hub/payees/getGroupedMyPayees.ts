import { groupInOrder } from '../common/groupInOrder';
import type { MyPayee, MyPayeeGroup } from './records';

export function getGroupedMyPayees(payees: readonly MyPayee[]): MyPayeeGroup[] {
  return groupInOrder(payees, (payee) => payee.displayGroupType).map(([displayGroupType, payeeList]) => ({
    payeeList,
    displayGroupType,
    filterType: payeeList.find((payee) => payee.filterType)?.filterType ?? '',
  }));
}
