import type { ReactNode } from 'react';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { Velmark } from '@/icons/Velmark';
import styles from './FilterForm.module.css';

interface FilterFormProps {
  applyText: string;
  /** The button's accessible name, where it says more than its text. */
  applyName?: string;
  isApplyDisabled?: boolean;
  /** By the button, or by Enter in a field. */
  onApply: () => void;
  children: ReactNode;
}

/** A drawer's chooser whose choice counts only once it is applied. */
export function FilterForm({ applyText, applyName, isApplyDisabled, onApply, children }: FilterFormProps) {
  return (
    <form
      className={styles.filterForm}
      onSubmit={(event) => {
        event.preventDefault();
        if (!isApplyDisabled) onApply();
      }}
    >
      {children}
      <div className={styles.applyButton}>
        <CurvedButton
          type="submit"
          variant="overlayPrimary"
          leftIcon={<Velmark aria-hidden />}
          useStyleColor
          aria-label={applyName ?? applyText}
          isDisabled={isApplyDisabled}
        >
          {applyText}
        </CurvedButton>
      </div>
    </form>
  );
}
