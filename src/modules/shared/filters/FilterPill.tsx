import { type ReactNode, useId } from 'react';
import { Drawer } from '@/design-system/drawer/Drawer';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { joinIds } from '@/design-system/text-input/joinIds';
import { CaretDown } from '@/icons/CaretDown';
import { X } from '@/icons/X';
import { SHARED_MODULE_SCOPE } from '../frame/withPrefixProvider';
import styles from './FilterPill.module.css';

interface FilterPillProps {
  /** The present choice, or the placeholder. */
  text: string;
  /** "Filter by …"; read out before the text, by which a client who speaks to his phone calls the pill. */
  name: string;
  /** Heads the drawer. */
  title: string;
  /** The accessible name of the round button that closes the drawer from tablet width on. */
  closeName?: string;
  /** Shown beside the text when above 1. */
  count?: number;
  hasSelection: boolean;
  isActive: boolean;
  /** The centred panel grows with its content, in place of letting it scroll. */
  growsWithContent?: boolean;
  /** The style scope of the module that fills the drawer. */
  prefixClassName: string;
  onClick: () => void;
  onClose: () => void;
  /** The chooser; it begins anew at each opening. */
  children: ReactNode;
}

/** One filter of a bar, with its drawer: a bottom sheet on phones, a centred panel from tablet width on. */
export function FilterPill({
  text,
  name,
  title,
  closeName = 'Close',
  count = 0,
  hasSelection,
  isActive,
  growsWithContent = false,
  prefixClassName,
  onClick,
  onClose,
  children,
}: FilterPillProps) {
  const isPanel = useIsTablet();
  const id = useId();
  return (
    <div className={SHARED_MODULE_SCOPE}>
      <button
        type="button"
        className={joinClasses(styles.filterDropdown, hasSelection && styles.hasSelection)}
        id={id}
        aria-label={name}
        aria-labelledby={joinIds(id, `${id}-text`, count > 1 && `${id}-count`)}
        aria-haspopup="dialog"
        aria-expanded={isActive}
        onClick={onClick}
      >
        <span id={`${id}-text`} className={styles.filterText}>
          {text}
        </span>
        {/* The blank keeps text and count apart where only the text is read. */}
        {count > 1 && ' '}
        {count > 1 && (
          <span id={`${id}-count`} className={styles.badge}>
            {count}
          </span>
        )}
        <CaretDown
          className={joinClasses(styles.filterIcon, isActive && styles.filterIconActive)}
          width={16}
          height={16}
          color="currentColor"
          aria-hidden
        />
      </button>
      <Drawer
        appendToRoot
        closeOnOverlayClick
        show={isActive}
        title={title}
        height="fit-content"
        prefixClassName={joinClasses(SHARED_MODULE_SCOPE, prefixClassName)}
        overlayClassName={styles.overlay}
        drawerClassName={joinClasses(styles.drawer, growsWithContent && styles.growsWithContent)}
        showLeftClose={!isPanel}
        customRightBtn={
          isPanel && (
            <button type="button" className={styles.closeButton} aria-label={closeName} onClick={onClose}>
              <X width={16} height={16} color="currentColor" aria-hidden />
            </button>
          )
        }
        customContent={<div className={styles.content}>{children}</div>}
        onClose={onClose}
      />
    </div>
  );
}
