import { useState } from 'react';
import { Question } from '@/icons/Question';
import styles from './FieldHelp.module.css';
import { HelpDialog, type HelpDialogProps } from './HelpDialog';

interface FieldHelpProps extends Omit<HelpDialogProps, 'isOpen' | 'onClose'> {
  /** Names the button. */
  label: string;
}

/** The question mark beside a field's label, and what it explains. */
export function FieldHelp({ label, ...dialog }: FieldHelpProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button type="button" className={styles.button} aria-label={label} onClick={() => setOpen(true)}>
        <Question width={24} height={24} color="#0473EA" aria-hidden />
      </button>
      <HelpDialog {...dialog} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}
