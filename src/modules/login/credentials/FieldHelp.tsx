import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Question } from '@/icons/Question';
import styles from './FieldHelp.module.css';
import { HelpDialog, type HelpDialogProps } from './HelpDialog';

type FieldHelpProps = Omit<HelpDialogProps, 'isOpen' | 'onClose'>;

/** The question mark beside a field's label, and what it explains. */
export function FieldHelp(dialog: FieldHelpProps) {
  const { t } = useTranslation();
  const label = t('components.field-help', { field: dialog.title });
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
