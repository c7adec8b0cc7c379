import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useRestContext } from '@/services/session/useRestContext';
import { beginLogIn } from '../log-in/beginLogIn';
import { useDxaTmx } from '../native/useDxaTmx';

export type LoginAttempt = ReturnType<typeof useLoginAttempt>;

interface LoginAttemptProps {
  loginForm?: FormLegacyInstance;
  /** Whether the page opens in the midst of an attempt. */
  isLoadingAtFirst?: boolean;
}

/**
 * What every road of a log-in shares: one attempt at a time, and a fresh device profile for the next. An attempt belongs
 * to its page; whoever opens another page, or this one anew, has given it up.
 */
export function useLoginAttempt({ loginForm, isLoadingAtFirst = false }: LoginAttemptProps = {}) {
  const [isLoading, showLoading] = useState(isLoadingAtFirst);
  const isBusy = useRef(isLoadingAtFirst);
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

  const setLoading = useCallback((isLoading: boolean): void => {
    isBusy.current = isLoading;
    showLoading(isLoading);
  }, []);

  const assertOpen = (): void => {
    if (!isOpen()) throw new StaleSessionError();
  };

  /** Fails when the client has left since he asked for it. */
  const begin = (): void => {
    assertOpen();
    setLoading(true);
    beginLogIn();
  };

  /** Waits for a step, and fails when the client has left meanwhile: what follows would meet the next log-in. */
  const whileOpen = async <Result>(step: Promise<Result>): Promise<Result> => {
    const result = await step;
    assertOpen();
    return result;
  };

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
    /** The same, true before the page is drawn anew. */
    isBusy: () => isBusy.current,
    setLoading,
    isOpen,
    begin,
    whileOpen,
    resetAttempt,
    /** The profile that was begun ahead. */
    getProfile: () => profile.current,
    profileSessionId,
  };
}
