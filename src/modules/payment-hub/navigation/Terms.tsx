/*
 * Shows the notes of a sub-menu with a button that folds and unfolds them; the `info` text appears
 * only when unfolded.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PaymentTerms } from '../records/actionRecords';
import styles from './Terms.module.css';

const FOLDED_NOTES = 3;

/** The small print of a sub-menu, folded at first. */
export function Terms({ terms: { title, notes = [], info } }: { terms: PaymentTerms }) {
  const { t } = useTranslation();
  const [isFolded, setIsFolded] = useState(true);
  // Without notes nothing is drawn, not even `info`.
  if (notes.length === 0) return null;

  // Of five notes, the folded list shows three and marks the third, at index 2, with the ellipsis.
  // With two notes no mark appears, though the button stays. Notes serve as keys and so must
  // differ.
  return (
    <section className={styles.termsWrapper}>
      <h2 className={styles.title}>{title}:</h2>
      <ul className={styles.list}>
        {(isFolded ? notes.slice(0, FOLDED_NOTES) : notes).map((note, index) => (
          <li key={note} className={isFolded && index === FOLDED_NOTES - 1 ? styles.ellipsis : undefined}>
            {note}
          </li>
        ))}
      </ul>
      {!isFolded && info && <p className={styles.info}>{info}</p>}
      <button
        type="button"
        className={styles.showMoreBtn}
        aria-expanded={!isFolded}
        onClick={() => setIsFolded(!isFolded)}
      >
        {t(isFolded ? 'pages.subMenu.showMore' : 'pages.subMenu.showLess')}
      </button>
    </section>
  );
}
