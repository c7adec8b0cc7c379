/*
 * Wraps the shared Dialog in the activities module's look: it builds the title bar with its close
 * button and puts the children into a body of their own. It keeps no open state, so the caller
 * controls it through isOpen and onClose.
 */
import type { ReactNode } from 'react';
import { ActionButton } from '@/design-system/button/ActionButton';
import { Dialog } from '@/design-system/dialog/Dialog';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { X } from '@/icons/X';
import { ACTIVITIES_PREFIX_CLASS } from '../prefixClass';
import styles from './DesktopPopup.module.css';

interface DesktopPopupProps {
  isOpen: boolean;
  title?: string;
  dialogAriaLabel?: string;
  backAriaLabel?: string;
  closeAriaLabel?: string;
  closeOnClickOverlay?: boolean;
  /** May set `--popup-width` and `--popup-height`. */
  className?: string;
  /**
   * Called by the close button and also handed to Dialog; the caller has to set isOpen to false in
   * response.
   */
  onClose: () => void;
  children: ReactNode;
}

/** A centred panel with a title bar and a close button; what it holds scrolls. */
export function DesktopPopup({
  title,
  closeAriaLabel = 'Close dialog',
  closeOnClickOverlay = true,
  className,
  children,
  ...dialog
}: DesktopPopupProps) {
  // The remaining props are spread first, so the fixed ones after them win. The arrow function
  // keeps the click event from reaching onClose.
  return (
    <Dialog
      {...dialog}
      appendToRoot
      enableKeyboardNavigation
      closeOnClickOverlay={closeOnClickOverlay}
      prefixClassName={ACTIVITIES_PREFIX_CLASS}
      dialogClassName={joinClasses(styles.popup, className)}
      title={
        <div className={styles.titleBar}>
          {title && <h2>{title}</h2>}
          <ActionButton
            type="button"
            variant="heroAction"
            actionBgColor="blue"
            className={styles.closeButton}
            aria-label={closeAriaLabel}
            icon={<X color="black" aria-hidden />}
            onClick={() => dialog.onClose()}
          />
        </div>
      }
      content={<div className={styles.body}>{children}</div>}
    />
  );
}
