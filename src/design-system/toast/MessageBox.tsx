import type { ReactNode } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './MessageBox.module.css';
import { MessageError } from './MessageError';
import { MessageSuccess } from './MessageSuccess';

export type MessageType = 'success' | 'error';

export interface MessageBoxProps {
  id: number;
  content: ReactNode;
  type?: MessageType;
  /** Whether the box is on its way out. */
  isLeaving?: boolean;
  showAnimation?: boolean;
}

/** One short notice: a coloured icon and a line of text. */
export function MessageBox({
  content,
  type = 'success',
  isLeaving = false,
  showAnimation = true,
}: MessageBoxProps) {
  const Icon = type === 'error' ? MessageError : MessageSuccess;
  return (
    <div
      className={joinClasses(
        styles.messageContainer,
        styles[type],
        showAnimation && (isLeaving ? styles.leaving : styles.entering),
      )}
      role="status"
      aria-live="polite"
    >
      <div className={styles.iconWrapper} aria-hidden="false">
        <Icon width={38} height={38} data-testid={`message-${type}-icon`} />
      </div>
      <div className={styles.messageText}>{content}</div>
    </div>
  );
}
