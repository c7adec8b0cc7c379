/*
 * Hosts the bottom sheet for a product page and lets a parent open it through a ref. The hook owns
 * the page, the apply action and closing; this component turns that state into a drawer holding
 * either the framed page or the offline notice. An undefined page means that the sheet is closed.
 */
import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { NoInternet } from '../common/NoInternet';
import { DISCOVER_SCOPE } from '../common/scope';
import { useIsOnline } from '../common/useIsOnline';
import styles from './DiscoverDrawer.module.css';
import { ProductPageFrame } from './ProductPageFrame';
import { BLANK_TITLE, type ProductPage } from './productPage';
import { SvgClose } from './SvgClose';
import { useDiscoverDrawer } from './useDiscoverDrawer';

export interface DiscoverDrawerHandle {
  showDrawer: (page: ProductPage) => Promise<void>;
}

interface DiscoverDrawerProps {
  /** A close mark at the right of the title. */
  showCustomRightBtn?: boolean;
  /**
   * Independent of the mark on the right, so a host may show either, both or neither.
   */
  showLeftClose?: boolean;
  ref?: Ref<DiscoverDrawerHandle>;
}

/** Shows a product page in a bottom sheet where the phone app's modal cannot. Every screen that opens one hosts it. */
export function DiscoverDrawer({
  showCustomRightBtn = false,
  showLeftClose = false,
  ref,
}: DiscoverDrawerProps) {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  const { sheetPage, showDrawer, getApplyLabel, apply, close } = useDiscoverDrawer();
  // Without a dependency list the handle is renewed after each render, so a parent calls the
  // current showDrawer.
  useImperativeHandle(ref, () => ({ showDrawer }));

  const closeMark = (
    <button type="button" className={styles.closeMark} aria-label="Close drawer" onClick={close}>
      <SvgClose aria-hidden />
    </button>
  );
  // The frame is keyed by its address, so another page starts with a fresh loading state. Losing
  // the connection removes the frame, and it loads anew once the connection is back.
  return (
    <Drawer
      show={sheetPage !== undefined}
      height="94vh"
      title={sheetPage?.pdpTitle || BLANK_TITLE}
      showLeftClose={showLeftClose}
      customRightBtn={showCustomRightBtn && closeMark}
      onClose={close}
      appendToRoot
      prefixClassName={DISCOVER_SCOPE}
      customContent={
        <div className={styles.content}>
          {sheetPage && isOnline && (
            <ProductPageFrame
              key={sheetPage.pdpUrl}
              address={sheetPage.pdpUrl}
              applyLabel={getApplyLabel(sheetPage)}
              onApply={() => apply(sheetPage)}
            />
          )}
          {sheetPage && !isOnline && <NoInternet message={t('pages.product-detail.no-internet')} />}
        </div>
      }
    />
  );
}
