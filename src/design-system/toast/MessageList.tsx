import { MessageBox, type MessageBoxProps } from './MessageBox';
import styles from './MessageList.module.css';

export interface Message extends Pick<MessageBoxProps, 'content' | 'type'> {
  id: number;
  options: ToastOptions;
  /** When the notice starts to leave; once it leaves, when it is removed. In ms since the epoch. */
  expire: number;
  isLeaving?: boolean;
}

export interface ToastOptions {
  /** How long the notice stays, in ms; at least a second. */
  duration?: number;
  /** Distance of all notices from the window's lower edge, in px; the newest notice decides. */
  bottom?: number;
}

const DEFAULT_BOTTOM_OFFSET = 100;

/** The column of notices, oldest first. */
export function MessageList({ messages }: { messages: readonly Message[] }) {
  const bottom = messages.at(-1)?.options.bottom ?? DEFAULT_BOTTOM_OFFSET;
  return (
    <div className={styles.messageList} style={{ bottom: `${bottom}px` }} role="alert">
      {messages.map(({ id, content, type, isLeaving }) => (
        <MessageBox key={id} id={id} content={content} type={type} isLeaving={Boolean(isLeaving)} />
      ))}
    </div>
  );
}
