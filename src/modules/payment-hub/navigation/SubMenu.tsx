/*
 * Shows the sub-menu held in the payment store in a drawer, with its links and small print.
 * `NavigationWrapper` opens it by storing a sub-menu; closing stores an empty object, so the store
 * alone decides whether the drawer is shown. Each opening with a title is also reported to
 * analytics.
 */
import { useEffect, useEffectEvent } from 'react';
import { Drawer } from '@/design-system/drawer/Drawer';
import { CaretRight } from '@/icons/CaretRight';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { atPageRoot } from '../common/drawerPlacement';
import { DynamicIcon } from '../icons/DynamicIcon';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import styles from './SubMenu.module.css';
import { Terms } from './Terms';
import { useAnalyticsEventHandler } from './useAnalyticsEventHandler';

/**
 * Emptying the store also unmounts `Terms`, so the small print is folded again at the next
 * opening.
 */
const close = () => usePaymentDataStore.getState().setActiveSubMenu({});

/** The drawer of a card that leads to several pages. */
export function SubMenu() {
  const activeSubMenu = usePaymentDataStore((state) => state.activeSubMenu);
  const { title } = activeSubMenu;
  const track = useEffectEvent(useAnalyticsEventHandler().trackPopUpView);
  // Closing clears the title, so opening the same sub-menu twice is tracked twice. The effect
  // event keeps `track` out of the dependencies, where a new function could report one opening
  // repeatedly.
  useEffect(() => {
    if (title) track(title);
  }, [title]);

  // Openness is judged by the number of fields, not by the title: `{}` is closed, while a sub-menu
  // with just a `list` opens.
  return (
    <Drawer
      {...atPageRoot}
      show={Object.keys(activeSubMenu).length > 0}
      // Without any title the drawer would have no close button.
      title={title || ' '}
      customContent={<SubMenuContainer />}
      onClose={close}
    />
  );
}

function SubMenuContainer() {
  const { description, list = [], terms } = usePaymentDataStore((state) => state.activeSubMenu);
  const followLink = useFollowLink();
  return (
    <div className={styles.subMenuContainer}>
      <p className={styles.description}>{description}</p>
      <ul>
        {list.map(({ title, icon, link }, position) => (
          <li key={title} className={styles.divider}>
            <button
              type="button"
              className={styles.subMenuCardContainer}
              data-analytics-id={`subMenuCard_${position}`}
              data-analytics-check="yes"
              onClick={() => {
                // `link` was taken from the list when it was drawn, so emptying the store
                // afterwards cannot lose it.
                followLink(link);
                close();
              }}
            >
              <span className={styles.leftIcon}>
                <DynamicIcon name={icon} />
              </span>
              <span className={styles.title}>{title}</span>
              <CaretRight className={styles.rightIcon} width={24} height={24} aria-hidden />
            </button>
          </li>
        ))}
      </ul>
      {terms && <Terms terms={terms} />}
    </div>
  );
}
