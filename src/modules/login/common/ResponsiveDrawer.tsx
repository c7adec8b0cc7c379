import { useTranslation } from 'react-i18next';
import { Drawer, type DrawerProps } from '@/design-system/drawer/Drawer';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { X } from '@/icons/X';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './ResponsiveDrawer.module.css';

/** The module's drawer: a bottom sheet on phones, a panel in the middle of wider screens. */
export function ResponsiveDrawer({ customRightBtn, drawerClassName, showLeftClose, ...drawer }: DrawerProps) {
  const { t } = useTranslation();
  const isPanel = useIsTablet();
  const closeButton = (
    <button
      type="button"
      className={styles.closeButton}
      aria-label={t('components.dxa-form-layout.close')}
      onClick={drawer.onClose}
    >
      <X width={24} height={24} color="#000" aria-hidden />
    </button>
  );
  return (
    <Drawer
      {...drawer}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      drawerClassName={joinClasses(drawerClassName, isPanel && styles.desktopDrawer)}
      showLeftClose={!isPanel && showLeftClose}
      customRightBtn={customRightBtn ?? (isPanel && closeButton)}
    />
  );
}
