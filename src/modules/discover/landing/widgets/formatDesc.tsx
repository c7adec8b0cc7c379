import type { ReactNode } from 'react';
import { withKeys } from '../../common/withKeys';
import styles from './SingleActionWidget.module.css';

/** The back end spells the markers so. */
const MARKED_RUN = /\{boldClassOpen\}(.*?)\{boldClassclose\}/;

/** A widget's text in pieces, with its marked runs highlighted. */
export function formatDesc(description: string): ReactNode[] {
  // The pattern's group puts the runs at the odd places.
  return withKeys(description.split(MARKED_RUN)).flatMap(({ entry: piece, key }): ReactNode[] => {
    if (key % 2 === 0) return piece ? [piece] : [];
    return [
      <span key={key} className={styles.highlight}>
        {piece}
      </span>,
    ];
  });
}
