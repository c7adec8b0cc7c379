/*
 * Draws the title and the shortened text of a notice in one of two shells. Both lead to the same
 * onOpen, either from the card itself or from the button inside it.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './ImportantNotice.module.css';
import { ReadMoreWithIcon } from './ReadMoreWithIcon';

interface ImportantNoticeCardProps {
  isWebLayout: boolean;
  title: string;
  content: string;
  onOpen: () => void;
}

/** The beginning of the notice. On a phone the whole card can be pressed. */
export function ImportantNoticeCard({ isWebLayout, title, content, onOpen }: ImportantNoticeCardProps) {
  const text = (
    <span className={styles.notificationCardText}>
      <strong className={styles.notificationCardTitle}>{title}:</strong> {content}
    </span>
  );
  if (!isWebLayout) {
    return (
      <button type="button" className={styles.notificationCard} onClick={onOpen}>
        {text}
      </button>
    );
  }
  // The shell is a plain div here because it holds a button of its own, and HTML allows no button
  // inside another.
  return (
    <div className={joinClasses(styles.notificationCard, styles.webNotificationCard)}>
      {text}
      <ReadMoreWithIcon onClick={onOpen} />
    </div>
  );
}
