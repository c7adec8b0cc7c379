/*
 * Draws content with an optional remove button and leaves the removal itself to the caller.
 */
import { type ReactNode, useId } from 'react';
import { X } from '@/icons/X';
import styles from './ActionClip.module.css';

export interface ActionClipProps {
  content?: ReactNode;
  showRemove?: boolean;
  onRemove?: () => void;
  disabled?: boolean;
}

/** A chosen thing, with a cross that takes it out again. */
export function ActionClip({ content, showRemove = true, onRemove, disabled = false }: ActionClipProps) {
  // The button's name is just "Remove"; this id makes the content its description, so that a
  // screen reader can tell which clip it belongs to.
  const labelId = useId();
  return (
    <span className={styles.actionClip} data-disabled={disabled} aria-disabled={disabled}>
      <span id={labelId} className={styles.label}>
        {content}
      </span>
      {showRemove && (
        <button
          type="button"
          aria-label="Remove"
          aria-describedby={labelId}
          disabled={disabled}
          onClick={(event) => {
            // Keeps the click from also triggering a handler on an element around the clip.
            event.stopPropagation();
            onRemove?.();
          }}
        >
          <X width={16} height={16} color="#212121" aria-hidden />
        </button>
      )}
    </span>
  );
}
