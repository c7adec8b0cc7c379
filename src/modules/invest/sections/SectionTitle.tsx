import type { ReactNode } from 'react';
import { Label } from '@/design-system/label/Label';
import styles from './SectionTitle.module.css';

/** `action` stands at the other end of the row. */
export function SectionTitle({ children, action }: { children: ReactNode; action?: ReactNode }) {
  return (
    <div className={styles.row}>
      <h2>
        <Label variant="sectionTitle">{children}</Label>
      </h2>
      {action}
    </div>
  );
}
