/*
 * Draws the payee groups from the store, inside a status frame that receives the state of their
 * request. The active sub-tab and the full-screen flag, which come from two different stores,
 * decide together whether group headings appear and whether a button for the sub-tab stands below
 * the list. Filtering itself is not done here: the groups are drawn as they were loaded.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { ListStatus } from '../common/ListStatus';
import rowStyles from '../common/Row.module.css';
import type { RequestState } from '../stores/requestState';
import { MyPayeeType, useMyPayeesStore } from '../stores/useMyPayeesStore';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { MyPayeeItem } from './MyPayeeItem';
import styles from './MyPayeeList.module.css';

/** The payees of the active sub-tab. Headings and the sub-tab's button show only while the tabs are lifted. */
export function MyPayeeList(request: RequestState) {
  const { t } = useTranslation();
  const followLink = useFollowLink();
  const { myPayees, quickActions, myPayeeActiveTab } = useMyPayeesStore();
  // The selector limits this subscription to one flag, so other changes in the payment data do not
  // redraw the list.
  const isFullScreen = usePaymentDataStore((state) => state.isFullScreen);

  // The tab for all payees keeps its groups as sections, but without headings and with the
  // ordinary spacing.
  const isGrouped = isFullScreen && myPayeeActiveTab !== MyPayeeType.ALL;
  // The button belongs to the sub-tab whose key it carries: an action with the tabKey "local"
  // shows under that tab alone, and the first match wins.
  const action = isFullScreen ? quickActions.find(({ tabKey }) => tabKey === myPayeeActiveTab) : undefined;
  // Undefined tells ListStatus that there is something to show; the message is passed only when
  // there are no groups.
  const emptyMsg = myPayees.length ? undefined : t('pages.landing.tab.myPayees.emptyMsg');

  // The section key is made a string so that a group without a type has a key too. The title of
  // the sub-tab's button comes from the back end and is not translated here.
  return (
    <ListStatus {...request} errorSource="PaymentMyPayees" emptyMsg={emptyMsg}>
      <div className={joinClasses(rowStyles.listWrapper, action && styles.listWrapperHasQuickAction)}>
        {myPayees.map(({ displayGroupType, payeeList }) => (
          <section
            key={`${displayGroupType}`}
            className={joinClasses(
              rowStyles.rows,
              isGrouped ? styles.listContainerGroupSpacing : styles.listContainer,
            )}
          >
            {isGrouped && displayGroupType && <h2 className={rowStyles.groupTitle}>{displayGroupType}</h2>}
            {payeeList.map((myPayee, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: payees may share a name, and rows keep no state
              <MyPayeeItem key={index} myPayee={myPayee} />
            ))}
          </section>
        ))}
      </div>
      {action && (
        <div className={styles.quickActionWrapper}>
          <Button
            className={styles.quickAction}
            size="large"
            radius="fullCorner"
            onClick={() => followLink(action.link)}
          >
            {action.title}
          </Button>
        </div>
      )}
    </ListStatus>
  );
}
