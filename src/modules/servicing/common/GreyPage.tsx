import type { ReactNode } from 'react';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import styles from './GreyPage.module.css';

/** A second-level page without bell and chat, whose content fills the screen and scrolls by itself. */
export function GreyPage({ backLabel, children }: { backLabel: string; children: ReactNode }) {
  return (
    <div className={styles.page}>
      <L2PageWithHeader backLabel={backLabel} showBell={false} showChat={false}>
        {children}
      </L2PageWithHeader>
    </div>
  );
}
