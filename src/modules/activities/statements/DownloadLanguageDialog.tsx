/*
 * Shows a dialog with one button for Chinese and one for English, and hands each click to its
 * caller. It keeps no state: the caller decides through `isOpen` whether it shows, and supplies
 * the Chinese label because the script differs between statements.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { ACTIVITIES_PREFIX_CLASS } from '../prefixClass';
import styles from './DownloadLanguageDialog.module.css';

interface DownloadLanguageDialogProps {
  isOpen: boolean;
  /** The label of the Chinese button. */
  chineseType: string;
  /**
   * Without one, the translated standard title is used.
   */
  title?: string;
  /**
   * Neither language button is tied to `onClose` here, so closing after a choice is not this
   * component's doing.
   */
  onChineseClick: () => void;
  onEnglishClick: () => void;
  onClose: () => void;
}

/** Asks in which language a statement is to be opened. The shell's bars show while it is closed. */
export function DownloadLanguageDialog({
  isOpen,
  chineseType,
  title,
  onChineseClick,
  onEnglishClick,
  onClose,
}: DownloadLanguageDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.download' });
  const emit = useEmitEvent();
  useHideShellBars(isOpen);
  // Runs after the first render too, so a dialog that is mounted closed asks for both bars at
  // once.
  useEffect(() => {
    if (isOpen) return;
    emit(AppEvent.showTopBar);
    emit(AppEvent.showBottomBar);
  }, [isOpen, emit]);

  return (
    <Dialog
      appendToRoot
      closeOnClickOverlay
      isOpen={isOpen}
      prefixClassName={ACTIVITIES_PREFIX_CLASS}
      dialogClassName={styles.dialog}
      dialogAriaLabel="Language selection dialog"
      title={title ?? t('title')}
      actions={[
        { type: 'overlaySecondary', label: chineseType, onClick: onChineseClick },
        { type: 'overlaySecondary', label: t('english'), onClick: onEnglishClick },
      ]}
      onClose={onClose}
    />
  );
}
