/*
 * Shows the first promotions of a group on the page and all of them, filtered by tabs, in a
 * drawer. The open state is kept here and mirrored into the shared store by an effect, so code
 * outside this component can tell that a drawer is open. Both lists are drawn by
 * PrivilegePromotion, and the tab affects just the one in the drawer.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { reachWhileScrolling } from '@/design-system/overlay/reachWhileScrolling';
import { DISCOVER_SCOPE } from '../../common/scope';
import { TabBar } from '../../common/TabBar';
import { BLANK_TITLE } from '../../product-detail/productPage';
import { ALL_SUB_CATEGORY_KEY_CODE, type PromotionGroup } from '../../records/preLoginRecords';
import { usePreLoginDiscoverDataStore } from '../../stores/usePreLoginDiscoverDataStore';
import { PrivilegePromotion } from './PrivilegePromotion';
import styles from './PrivilegePromotionWithDrawer.module.css';

interface PrivilegePromotionWithDrawerProps {
  offerData: PromotionGroup;
  displayCount: number;
}

/** The first promotions of a group, and a drawer with all of them. */
export function PrivilegePromotionWithDrawer({ offerData, displayCount }: PrivilegePromotionWithDrawerProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.privilege-promotion' });
  const setIsDrawerOpen = usePreLoginDiscoverDataStore((state) => state.setIsDrawerOpen);
  const [isOpen, setIsOpen] = useState(false);
  const [activeTab, setActiveTab] = useState(ALL_SUB_CATEGORY_KEY_CODE);
  // The default applies when categories is undefined; an empty list stays empty and gives no tabs.
  const {
    title,
    items,
    categories = [{ key: ALL_SUB_CATEGORY_KEY_CODE, name: t('filter-all') }],
  } = offerData;

  useEffect(() => {
    if (!isOpen) return;
    setIsDrawerOpen(true);
    // The cleanup runs on closing and also on unmounting while open, so the shared flag cannot
    // stay set after this component is gone.
    return () => setIsDrawerOpen(false);
  }, [isOpen, setIsDrawerOpen]);

  const viewAll = () => {
    // Each opening starts from the full list, whatever tab was chosen the last time.
    setActiveTab(ALL_SUB_CATEGORY_KEY_CODE);
    setIsOpen(true);
  };

  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (items.length === 0) return null;
  // A promotion without a category appears under the all tab alone.
  const shown = items.filter(
    ({ category }) => activeTab === ALL_SUB_CATEGORY_KEY_CODE || category === activeTab,
  );
  // Keying the scroll area by the tab builds a new element on each change, so a new list starts at
  // its top and the ref is called for it.
  return (
    <>
      <PrivilegePromotion data={items} displayCount={displayCount} />
      <button type="button" className={styles.viewAllButton} onClick={viewAll}>
        {t('view-all')}
      </button>
      <Drawer
        show={isOpen}
        height="94vh"
        title={title || BLANK_TITLE}
        overlayClassName={styles.drawerOverlay}
        appendToRoot
        prefixClassName={DISCOVER_SCOPE}
        onClose={() => setIsOpen(false)}
        customContent={
          <div className={styles.drawerWrapper}>
            <TabBar variant="black" tabList={categories} activeTab={activeTab} onChange={setActiveTab} />
            <div
              key={activeTab}
              ref={reachWhileScrolling}
              className={styles.drawerContent}
              data-drawer-scroll="true"
            >
              <PrivilegePromotion data={shown} />
            </div>
          </div>
        }
      />
    </>
  );
}
