import { useState } from 'react';

/** The active tab: the caller's, until a tab is chosen, and again when the caller names another. */
export function useActiveIndex(defaultActiveIndex: number) {
  const [given, setGiven] = useState(defaultActiveIndex);
  const [activeIndex, setActiveIndex] = useState(defaultActiveIndex);
  if (given !== defaultActiveIndex) {
    setGiven(defaultActiveIndex);
    setActiveIndex(defaultActiveIndex);
  }
  return [activeIndex, setActiveIndex] as const;
}
