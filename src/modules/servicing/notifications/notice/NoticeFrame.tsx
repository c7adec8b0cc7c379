import type { ReactNode } from 'react';
import { PillButton } from '@/design-system/button/PillButton';
import { reachWhileScrolling } from '@/design-system/overlay/reachWhileScrolling';
import { ServicingFormPage } from '../../common/ServicingFormPage';
import { CloseButton } from '../CloseButton';
import { useNotificationNavigation } from '../useNotificationNavigation';
import styles from './NoticeFrame.module.css';

export interface NoticePlace {
  /** Beside the bell's list, in place of a page of its own. */
  panelMode?: boolean;
  onClose?: () => void;
}

interface NoticeFrameProps extends NoticePlace {
  title?: string;
  date?: string;
  action?: { label: string; onPress: () => void };
  hasClientFooter?: boolean;
  children?: ReactNode;
}

/** A notice under its title and date: a page that leads back to the client's list, or the panel beside that list. */
export function NoticeFrame({
  panelMode,
  onClose,
  title,
  date,
  action,
  hasClientFooter = false,
  children,
}: NoticeFrameProps) {
  const { returnToList } = useNotificationNavigation();
  if (!panelMode) {
    return (
      <ServicingFormPage
        title={title}
        subtitle={date}
        action={action}
        hasClientFooter={hasClientFooter}
        onBack={() => returnToList()}
      >
        {children}
      </ServicingFormPage>
    );
  }

  return (
    <article className={styles.panel}>
      <CloseButton className={styles.close} onClick={() => onClose?.()} />
      {(title || date) && (
        <div className={styles.header}>
          {title && <h2 className={styles.title}>{title}</h2>}
          <p className={styles.date}>{date}</p>
        </div>
      )}
      <div key={title} ref={reachWhileScrolling} className={styles.scrollArea}>
        {children}
      </div>
      {action && (
        <div className={styles.footer}>
          <PillButton variant="lightPrimary" size="small" isFullWidth onClick={action.onPress}>
            {action.label}
          </PillButton>
        </div>
      )}
    </article>
  );
}
