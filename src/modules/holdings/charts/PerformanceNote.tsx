/*
 * Shows a note that a button opens and closes. The full text is in the page in both states; only a
 * class cuts it short, and the button's label and aria-expanded follow the same flag.
 */
import { useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './PerformanceNote.module.css';

interface PerformanceNoteProps {
  noteText: string;
}

/** Small print of which the first lines are shown. */
export function PerformanceNote({ noteText }: PerformanceNoteProps) {
  const { t } = useTranslation();
  // Gives each note its own id, so several on a page don't clash in aria-controls.
  const textId = useId();
  const [isOpen, setOpen] = useState(false);
  return (
    <div>
      <p id={textId} className={joinClasses(styles.noteContent, !isOpen && styles.noteContentCollapsed)}>
        {noteText}
      </p>
      <button
        type="button"
        className={styles.noteToggle}
        aria-expanded={isOpen}
        aria-controls={textId}
        onClick={() => setOpen(!isOpen)}
      >
        {t(isOpen ? 'pages.common.less' : 'pages.common.more')}
      </button>
    </div>
  );
}
