/*
 * Puts the payee list under its filter tabs. Choosing a tab records it in the store and asks the
 * back end for that filter, while the list reads the outcome from the same store.
 */
import { SubTabs } from '../common/SubTabs';
import type { RequestState } from '../stores/requestState';
import { MyPayeeType, useMyPayeesStore } from '../stores/useMyPayeesStore';
import { MyPayeeList } from './MyPayeeList';
import { useGetMyPayees } from './useGetMyPayees';

/** The payees tab. */
export function MyPayees(request: RequestState) {
  const { myPayeeTabs, myPayeeActiveTab, setMyPayeeActiveTab } = useMyPayeesStore();
  const { getMyPayees } = useGetMyPayees();
  return (
    <SubTabs
      allKey={MyPayeeType.ALL}
      keys={myPayeeTabs}
      activeKey={myPayeeActiveTab}
      labelPrefix="pages.landing.tab.myPayees.tab.title."
      onChoose={(filterType) => {
        setMyPayeeActiveTab(filterType);
        // The promise can be dropped because getMyPayees never rejects.
        void getMyPayees({ filterType });
      }}
    >
      <MyPayeeList {...request} />
    </SubTabs>
  );
}
