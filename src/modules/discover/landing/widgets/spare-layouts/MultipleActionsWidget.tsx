import type { ReactNode } from 'react';
import frame from '../widgetFrame.module.css';
import styles from './MultipleActionsWidget.module.css';
import { SvgPlaceholder } from './SvgPlaceholder';

interface MultipleActionsWidgetProps {
  title: string;
  /** Only its first line is shown. */
  description: readonly string[];
  /** The actions. */
  children?: ReactNode;
}

/** A layout that no template of the back end asks for yet. */
export function MultipleActionsWidget({
  title,
  description: [firstLine],
  children,
}: MultipleActionsWidgetProps) {
  return (
    <div className={frame.container}>
      <div className={frame.content_wrap}>
        <div className={styles.body}>
          <div>
            <h3 className={frame.title}>{title}</h3>
            <p className={styles.describe}>{firstLine}</p>
          </div>
          <SvgPlaceholder aria-hidden />
          {children && <div className={styles.actions}>{children}</div>}
        </div>
      </div>
    </div>
  );
}
