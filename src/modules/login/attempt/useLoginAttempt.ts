import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useRestContext } from '@/services/session/useRestContext';
import { useDxaTmx } from '../native/useDxaTmx';

export type LoginAttempt = ReturnType<typeof useLoginAttempt>;

interface LoginAttemptProps {
  loginForm?: FormLegacyInstance;
  /** Whether the page opens in the midst of an attempt. */
  isLoadingAtFirst?: boolean;
}

/** What every road of a log-in shares: one attempt at a time, and a fresh device profile for the next. */
export function useLoginAttempt({ loginForm, isLoadingAtFirst = false }: LoginAttemptProps = {}) {
  const [isLoading, setLoading] = useState(isLoadingAtFirst);
  const { currentMarket, currentEnv } = useConfigStore();
  const { configAndProfileSessionId, profileSessionId } = useDxaTmx();
  const { resetDynamicContext } = useRestContext();
  const isOpen = useIsOpen();
  const profile = useRef(Promise.resolve(''));

  const startProfiling = useEffectEvent(() => {
    profile.current = configAndProfileSessionId();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each market and environment has a profiler of its own
  useEffect(() => startProfiling(), [currentMarket, currentEnv]);

  /** After a failure: nothing of the attempt is left, and the next one can begin. */
  const resetAttempt = (): void => {
    // What the headers hold by now may belong to the next log-in.
    if (!isOpen()) return;
    setLoading(false);
    resetDynamicContext();
    profile.current = profileSessionId();
  };

  return {
    loginForm,
    isLoading,
    setLoading,
    isOpen,
    resetAttempt,
    /** The profile that was begun ahead. */
    getProfile: () => profile.current,
    profileSessionId,
  };
}
