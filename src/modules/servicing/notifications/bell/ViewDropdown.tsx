/*
 * Draws a button that opens a menu of two choices and reports the chosen one as a boolean. The
 * choice itself stays with the caller; only whether the menu is open is kept here. The menu closes
 * on a choice, on Escape, on a second press of the button, or when a pointer or the focus lands
 * outside.
 */
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import { useListTexts } from '../list/useListTexts';
import styles from './ViewDropdown.module.css';

interface ViewDropdownProps {
  isUnreadOnly: boolean;
  onChange: (isUnreadOnly: boolean) => void;
}

/** Chooses between all notices and the unread ones. */
export function ViewDropdown({ isUnreadOnly, onChange }: ViewDropdownProps) {
  const t = useListTexts();
  const [isOpen, setOpen] = useState(false);
  const dropdown = useRef<HTMLDivElement>(null);
  const opener = useRef<HTMLButtonElement>(null);
  const Caret = isOpen ? CaretUp : CaretDown;

  useEffect(() => {
    if (!isOpen) return;
    const closeFromOutside = ({ target }: Event) => {
      // The opener counts as inside. If its pointerdown closed the menu here, the click that
      // follows would find it closed and open it again.
      if (!(target instanceof Node && dropdown.current?.contains(target))) setOpen(false);
    };
    const listening = new AbortController();
    for (const type of ['pointerdown', 'focusin']) {
      document.addEventListener(type, closeFromOutside, { signal: listening.signal });
    }
    // One abort takes off both listeners, when the menu closes or the component goes.
    return () => listening.abort();
  }, [isOpen]);

  // The focused menu item is about to vanish, so the focus returns to the opener. Closing from
  // outside does not come through here and leaves the focus where the client put it.
  const close = () => {
    setOpen(false);
    opener.current?.focus();
  };
  const closeOnEscape = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  };

  return (
    <div ref={dropdown} className={styles.dropdown}>
      <button
        ref={opener}
        type="button"
        className={styles.opener}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        onKeyDown={closeOnEscape}
      >
        {t(isUnreadOnly ? 'viewUnreadButton' : 'viewAllButton')}
        <Caret width={16} height={16} aria-hidden />
      </button>
      {isOpen && (
        <div className={styles.menu}>
          {[false, true].map((isUnread) => (
            <button
              key={String(isUnread)}
              type="button"
              className={joinClasses(styles.item, isUnread === isUnreadOnly && styles.active)}
              aria-current={isUnread === isUnreadOnly}
              onKeyDown={closeOnEscape}
              onClick={() => {
                onChange(isUnread);
                close();
              }}
            >
              {t(isUnread ? 'unreadOption' : 'allOption')}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
