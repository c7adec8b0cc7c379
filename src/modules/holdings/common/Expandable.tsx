import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './Expandable.module.css';

interface ExpandableProps {
  /** For the `aria-controls` of what opens it. */
  id: string;
  isExpanded: boolean;
  className?: string | undefined;
  children: ReactNode;
}

/** As high as its content when open, without being measured; out of reach when closed. */
export function Expandable({ id, isExpanded, className, children }: ExpandableProps) {
  return (
    <div id={id} className={styles.expandable} inert={!isExpanded}>
      <div className={joinClasses(styles.content, className)}>{children}</div>
    </div>
  );
}
