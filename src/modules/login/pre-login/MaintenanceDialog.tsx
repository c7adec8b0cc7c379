import { useRef } from 'react';
import { Dialog } from '@/design-system/dialog/Dialog';
import { MaintenanceQuestionIcon } from '../maintenance/MaintenanceQuestionIcon';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './MaintenanceDialog.module.css';

interface MaintenanceDialogProps {
  isOpen: boolean;
  title: string;
  /** Paragraphs, with line feeds. */
  body: string;
  buttonLabel: string;
  onButtonClick: () => void;
  /** The way through for staff who test the bank while it is closed: they tap the icon ten times. */
  onManyTaps: () => void;
}

const TAPS = 10;

/** Stands before the log-in as long as the bank is closed. */
export function MaintenanceDialog({
  isOpen,
  title,
  body,
  buttonLabel,
  onButtonClick,
  onManyTaps,
}: MaintenanceDialogProps) {
  const taps = useRef(0);
  const countTap = () => {
    taps.current += 1;
    if (taps.current >= TAPS) onManyTaps();
  };

  return (
    <Dialog
      isOpen={isOpen}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      dialogAriaLabel={title}
      content={
        <div className={styles.contentContainer}>
          <MaintenanceQuestionIcon className={styles.icon} onClick={countTap} />
          <h2 className={styles.contentTitle}>{title}</h2>
          <p className={styles.contentBody}>{body}</p>
        </div>
      }
      actions={[{ label: buttonLabel, type: 'overlayPrimary', onClick: onButtonClick }]}
    />
  );
}
