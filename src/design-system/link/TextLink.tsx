import type { ReactNode } from 'react';
import styles from './TextLink.module.css';

/** Words of a sentence that can be pressed. The translation puts them in. */
export function TextLink({ onClick, children }: { onClick: () => void; children?: ReactNode }) {
  return (
    <button type="button" className={styles.link} onClick={onClick}>
      {children}
    </button>
  );
}
