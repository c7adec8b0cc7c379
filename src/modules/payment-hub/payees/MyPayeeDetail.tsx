/*
 * Shows the payee that the store holds as selected. Both the payee and the open flag live in that
 * store, so a list row opens the drawer by setting them, without passing props. The payee's fields
 * fill the list, and his actions are sorted into three places by position: the drawer's right
 * button and the two below the list.
 */
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { atPageRoot } from '../common/drawerPlacement';
import { DynamicIcon } from '../icons/DynamicIcon';
import { QuickActionPosition } from '../records/payeeRecords';
import { useMyPayeesStore } from '../stores/useMyPayeesStore';
import { ButtonStyle } from './ButtonStyle';
import styles from './MyPayeeDetail.module.css';

/** The drawer of one payee; it stays open after an action. */
export function MyPayeeDetail() {
  const { t } = useTranslation();
  const followLink = useFollowLink();
  const { selectedMyPayee, isMyPayeeDetailOpen, setIsMyPayeeDetailOpen } = useMyPayeesStore();
  // A payee without fields or actions still gets a drawer, with an empty list and no buttons.
  const { quickActions = [], configList = [] } = selectedMyPayee;

  // Draws the first action with the given position and ignores later ones: with "Edit" and
  // "Second" both at the bottom left, only "Edit" appears.
  const drawAction = (position: QuickActionPosition, className: string | undefined) => {
    const action = quickActions.find((candidate) => candidate.position === position);
    // The handler is made even when no action was found, hence the optional link; ButtonStyle then
    // draws nothing that could call it.
    return (
      <ButtonStyle className={className} quickAction={action} onClick={() => followLink(action?.link)} />
    );
  };

  return (
    <Drawer
      {...atPageRoot}
      show={isMyPayeeDetailOpen}
      title={t('pages.landing.tab.myPayeeDetail.title')}
      customRightBtn={drawAction(QuickActionPosition.TOP_RIGHT, styles.topRightQuickAction)}
      onClose={() => setIsMyPayeeDetailOpen(false)}
      customContent={
        <div className={styles.payeeDetailContent}>
          <ul className={styles.configList}>
            {configList.map(({ icon, fieldName, fieldValue }) => (
              <li key={fieldName} className={styles.configItem}>
                <DynamicIcon name={icon} className={styles.configDynamicIcon} />
                <div className={styles.configContent}>
                  <p className={styles.configFieldName}>{fieldName}</p>
                  <p className={styles.configFieldValue}>{fieldValue}</p>
                </div>
              </li>
            ))}
          </ul>
          <div className={styles.quickActionContainer}>
            {drawAction(QuickActionPosition.BOTTOM_LEFT, styles.bottomLeftQuickAction)}
            {drawAction(QuickActionPosition.BOTTOM_RIGHT, styles.bottomRightQuickAction)}
          </div>
        </div>
      }
    />
  );
}
