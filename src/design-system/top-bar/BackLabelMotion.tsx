import { useState } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './BackLabelMotion.module.css';

/** The label beside the back arrow; one that takes another's place fades in. */
export function BackLabelMotion({ backLabel }: { backLabel: string }) {
  const [latest, setLatest] = useState({ label: backLabel, replacesAnother: false });
  if (latest.label !== backLabel) setLatest({ label: backLabel, replacesAnother: latest.label !== '' });

  if (!backLabel) return null;
  return (
    <span
      key={backLabel}
      className={joinClasses(styles.labelText, latest.replacesAnother && styles.entering)}
    >
      {backLabel}
    </span>
  );
}
