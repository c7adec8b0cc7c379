import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './Toast.module.css';

interface ToastProps {
  content: ReactNode;
  hidden: boolean;
  /** Called when it can no longer be seen. */
  onFaded: () => void;
}

/** A word over the end of a list. It stays in the page while hidden, so that it fades and is announced. */
export function Toast({ content, hidden, onFaded }: ToastProps) {
  return (
    <div
      className={joinClasses(styles.toast__wrapper, hidden && styles.hidden)}
      role="status"
      onTransitionEnd={hidden ? onFaded : undefined}
    >
      {content}
    </div>
  );
}
