import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './Toast.module.css';

/** A word over the end of a list. It stays in the page while hidden, so that it fades and is announced. */
export function Toast({ content, hidden }: { content: ReactNode; hidden: boolean }) {
  return (
    <div className={joinClasses(styles.toast__wrapper, hidden && styles.hidden)} role="status">
      {content}
    </div>
  );
}
