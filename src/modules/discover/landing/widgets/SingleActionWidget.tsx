/*
 * Makes a whole widget one button, with its texts beside a picture. The description goes through
 * formatDesc, which turns marked runs into highlighted spans, and a press is passed to the parent
 * without the event.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeImage } from '../../common/SafeImage';
import { formatDesc } from './formatDesc';
import styles from './SingleActionWidget.module.css';
import frame from './widgetFrame.module.css';

interface SingleActionWidgetProps {
  img: string;
  content: { title: string; description: string };
  onClick: () => void;
}

/** A widget of two texts and a picture. */
export function SingleActionWidget({
  img,
  content: { title, description },
  onClick,
}: SingleActionWidgetProps) {
  // The texts sit in spans because HTML allows only phrasing content inside a button, which rules
  // out div and p.
  return (
    <button
      type="button"
      className={frame.container}
      data-analytics-id="singleActionWidget"
      data-analytics-check="yes"
      onClick={() => onClick()}
    >
      <span className={joinClasses(frame.content_wrap, styles.row)}>
        <span className={styles.texts}>
          <span className={frame.title} data-analytics-text={title}>
            {title}
          </span>
          <span className={styles.describe}>{formatDesc(description)}</span>
        </span>
        <SafeImage className={styles.image} src={img} alt="widget" aria-hidden />
      </span>
    </button>
  );
}
