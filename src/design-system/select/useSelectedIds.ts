import { useRef, useState } from 'react';
import { hasSameIds, toIds } from './selectOptions';

type Value = string | readonly string[];

/** The choice of a select field: what it shows, what is ticked but not yet confirmed, and what its owner last heard. */
export function useSelectedIds(value: Value | undefined, defaultValue: Value | undefined) {
  const controlled = value === undefined ? undefined : toIds(value);
  const [pending, setPending] = useState(() => toIds(defaultValue));
  const reported = useRef(pending);

  return {
    current: controlled ?? pending,
    pending,
    setPending,
    /** Ticks start from the owner's value each time. */
    restart: () => {
      if (controlled) setPending(controlled);
    },
    choose: (ids: string[]) => {
      if (!controlled) setPending(ids);
      reported.current = ids;
    },
    hasUnreportedTicks: () => !hasSameIds(pending, controlled ?? reported.current),
  };
}
