import { type ReactNode, useId } from 'react';
import styles from './Field.module.css';

interface FieldProps {
  label: string;
  hint?: string;
  /** Draws the control with the id that the label names. */
  children: (id: string) => ReactNode;
}

/** A control of a form under its label. */
export function Field({ label, hint, children }: FieldProps) {
  const id = useId();
  return (
    <div className={styles.fieldGroup}>
      <label id={`${id}-label`} htmlFor={id} className={styles.fieldLabel}>
        {label}
      </label>
      {hint && <p className={styles.hint}>{hint}</p>}
      {children(id)}
    </div>
  );
}
