/*
 * Draws a modal sheet over a backdrop, with a header, a list of entries or custom content, and a
 * footer. `show` goes into `useOverlayPanel`, whose answers decide whether anything is rendered,
 * when the visible classes are set and where the tree is placed. The sheet keeps one state of its
 * own, the selected index: a click on an entry writes it, the confirm button reads it, and an
 * opening sets it back. Escape, the close button and, if allowed, the backdrop just call
 * `onClose`, so it is up to the caller to change `show`.
 */
import {
  type CSSProperties,
  type KeyboardEventHandler,
  type ReactNode,
  useLayoutEffect,
  useState,
} from 'react';
import { CaretDown } from '@/icons/CaretDown';
import { CheckCircle } from '@/icons/CheckCircle';
import { Velmark } from '@/icons/Velmark';
import { CurvedButton, type CurvedButtonProps } from '../button/CurvedButton';
import { reachWhileScrolling } from '../overlay/reachWhileScrolling';
import { useOverlayPanel } from '../overlay/useOverlayPanel';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './Drawer.module.css';

export interface DrawerProps {
  show: boolean;
  /** Title of the header row and name of the drawer. */
  title?: ReactNode;
  /** Simple entries to choose from. */
  items?: ReactNode[];
  /**
   * A CSS height for the panel, ignored when `autoHeight` is set.
   */
  height?: string;
  /** Whether the height follows the content, up to 90 %. */
  autoHeight?: boolean;
  customHeader?: ReactNode;
  /**
   * Drawn within the title row, so it needs a `title` and gives way to `customHeader`.
   */
  customRightBtn?: ReactNode;
  showLeftClose?: boolean;
  /** Replaces the entries. */
  customContent?: ReactNode;
  /** Replaces the footer with the confirm button. */
  customFooter?: ReactNode;
  /** What to keep free for `customFooter`: a number of pixels or a CSS length. */
  customFooterHeight?: number | string;
  /** Shows the confirm button. */
  confirmBtnLabel?: ReactNode;
  /**
   * Spread over the button's defaults, so it can replace its variant, type or icon, but not its
   * click handler or label.
   */
  footerButtonAriaProps?: Partial<CurvedButtonProps>;
  /**
   * Changes entries that are plain strings; elements are drawn as they are.
   */
  upperCase?: boolean;
  initialSelectedIndex?: number;
  showSelectedEffect?: boolean;
  overlayClassName?: string;
  drawerClassName?: string;
  /** Whether to draw at the page's root instead of in place. */
  appendToRoot?: boolean;
  /** Scope classes of the container at the root. */
  prefixClassName?: string;
  /**
   * Off unless set: a click on the backdrop then does nothing but stop there.
   */
  closeOnOverlayClick?: boolean;
  /** Has no effect of its own: a drawer answers the keyboard in any case. */
  enableKeyboardNavigation?: boolean;
  onKeyDown?: KeyboardEventHandler<HTMLElement>;
  onItemClick?: (index: number) => void;
  /**
   * Receives the current index, which is the initial one if no entry was clicked.
   */
  onConfirm?: (selectedIndex: number) => void;
  onClose?: () => void;
}

/** The bottom sheet. The caller opens and closes it; choosing an entry or confirming only reports. */
export function Drawer({
  show,
  title,
  items = [],
  height = '90%',
  autoHeight = false,
  customHeader,
  customRightBtn,
  showLeftClose = true,
  customContent,
  customFooter,
  customFooterHeight = 0,
  confirmBtnLabel,
  footerButtonAriaProps,
  upperCase = false,
  initialSelectedIndex = 0,
  showSelectedEffect = false,
  overlayClassName,
  drawerClassName,
  appendToRoot = false,
  prefixClassName = '',
  closeOnOverlayClick = false,
  onKeyDown,
  onItemClick,
  onConfirm,
  onClose,
}: DrawerProps) {
  const [selectedIndex, setSelectedIndex] = useState(initialSelectedIndex);
  // The hook is called before the early return below, because React needs the same hooks in the
  // same order at every render.
  const { backdropRef, panelRef, isRendered, isShown, place } = useOverlayPanel({
    isOpen: show,
    appendToRoot,
    prefixClassName,
    onEscape: () => onClose?.(),
  });

  // `useState` reads its initial value at the first mount alone, so the choice of an earlier
  // opening would survive in a drawer that stays mounted. A layout effect resets it before the
  // browser paints, so the old choice does not flash. A new `initialSelectedIndex` while the
  // drawer is open also replaces the user's choice.
  useLayoutEffect(() => {
    if (show) setSelectedIndex(initialSelectedIndex);
  }, [show, initialSelectedIndex]);

  if (!isRendered) return null;
  const hasCustomFooter = Boolean(customFooter);

  // `??` passes over null and undefined alone, so `customHeader={false}` leaves the drawer without
  // any header, even with a title.
  const header =
    customHeader ??
    (title && (
      <div className={joinClasses(styles.drawerTitleWrapper, autoHeight && styles.drawerTitleWrapperSticky)}>
        {showLeftClose && (
          <button
            type="button"
            className={styles.closeIcon}
            aria-label="Close drawer"
            onClick={() => onClose?.()}
          >
            <CaretDown width={24} height={24} aria-hidden />
          </button>
        )}
        {title}
        {customRightBtn && <div className={styles.rightIcon}>{customRightBtn}</div>}
      </div>
    ));

  // An empty list yields false, which React draws as nothing, so no empty wrapper takes up room.
  // The extra class depends on which footer will be drawn, the custom one first.
  const list = items.length > 0 && (
    <div
      className={joinClasses(
        styles.drawerContentWrapper,
        hasCustomFooter
          ? styles.drawerContentWrapperWithCustomFooter
          : Boolean(confirmBtnLabel) && styles.drawerContentWrapperWithFooter,
      )}
    >
      {items.map((item, index) => {
        // Entries can be elements, so the name is taken from their text. Without text the place
        // counts from one: index 2 becomes "Select option 3".
        const text = readText(item);
        const isSelected = index === selectedIndex;
        return (
          <button
            // biome-ignore lint/suspicious/noArrayIndexKey: entries are chosen by their place
            key={index}
            type="button"
            className={styles.drawerItem}
            aria-label={text ? `Select ${text}` : `Select option ${index + 1}`}
            aria-pressed={showSelectedEffect ? isSelected : undefined}
            onClick={() => {
              // The index is stored even without `onItemClick`, since the confirm button reports
              // it later.
              setSelectedIndex(index);
              onItemClick?.(index);
            }}
          >
            {showSelectedEffect && (
              <CheckCircle
                className={styles.selectedIcon}
                color={isSelected ? 'green' : 'grey'}
                aria-hidden
              />
            )}
            {upperCase && typeof item === 'string' ? item.toUpperCase() : item}
          </button>
        );
      })}
    </div>
  );

  // A custom footer takes the place of the confirm button, so `onConfirm` is then not called from
  // here.
  const footer =
    customFooter ??
    (confirmBtnLabel && (
      <div className={styles.drawerFooter}>
        <CurvedButton
          variant="overlayPrimary"
          type="button"
          leftIcon={<Velmark aria-hidden />}
          iconColor="white"
          {...footerButtonAriaProps}
          onClick={() => onConfirm?.(selectedIndex)}
        >
          {confirmBtnLabel}
        </CurvedButton>
      </div>
    ));

  return place(
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes with Escape
    <div
      ref={backdropRef}
      role="presentation"
      className={joinClasses(styles.drawerOverlay, isShown && styles.showOverlay, overlayClassName)}
      style={{ '--custom-footer-height': toLength(customFooterHeight) } as CSSProperties}
      onClick={(event) => {
        // React events bubble through the component tree, even out of a portal, so without this a
        // click in the drawer would also reach handlers of the components around it.
        event.stopPropagation();
        // The two targets are equal for a click on the backdrop itself; a click inside the panel
        // bubbles up with another target and closes nothing.
        if (closeOnOverlayClick && event.target === event.currentTarget) onClose?.();
      }}
      onKeyDown={(event) => {
        // The caller's handler sees every key that arrives here. Enter and Space then stop, so
        // that a pressable parent such as a card is not triggered from inside the drawer; other
        // keys bubble on.
        onKeyDown?.(event);
        if (event.key === 'Enter' || event.key === ' ') event.stopPropagation();
      }}
    >
      <div
        ref={panelRef}
        role="dialog"
        aria-modal="true"
        aria-label={readText(title) || 'Drawer'}
        tabIndex={-1}
        data-testid="drawer-wrapper"
        className={joinClasses(
          styles.drawerWrapper,
          autoHeight && styles.autoHeight,
          isShown && styles.show,
          drawerClassName,
        )}
        style={{ height: autoHeight ? 'auto' : height }}
      >
        {header}
        {customContent ? (
          <div
            ref={reachWhileScrolling}
            className={joinClasses(
              styles.drawerCustomContentWrapper,
              hasCustomFooter && styles.hasCustomFooter,
            )}
          >
            {customContent}
          </div>
        ) : (
          list
        )}
        {footer}
      </div>
    </div>,
  );
}

/** Bare numbers are pixels. */
function toLength(height: number | string): string {
  // Text made of digits alone counts as a bare number: 17 and "17" both become "17px", while
  // "3rem" passes unchanged. The type check covers numbers the pattern misses, such as 1.5.
  return /^\d+$/.test(String(height)) || typeof height === 'number' ? `${height}px` : height;
}
