import { useEffect, useState } from 'react';
import { usePrefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { getNextPeriod, PerformancePeriod } from './periodPerformance';

const ROTATION_MS = 4000;

/** The period whose performance the card's header shows: another one every few seconds. */
export function usePerformancePeriod(isExpanded: boolean): PerformancePeriod {
  const [period, setPeriod] = useState<PerformancePeriod>(PerformancePeriod.ThreeMonths);
  const prefersStill = usePrefersReducedMotion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a client who has just opened the card gets the full time
  useEffect(() => {
    if (prefersStill) return;
    const timer = setInterval(() => setPeriod(getNextPeriod), ROTATION_MS);
    return () => clearInterval(timer);
  }, [isExpanded, prefersStill]);

  return period;
}
