import { useLayoutEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isLocalPage } from '@/services/navigation/isLocalPage';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { L2Page, useProductDataStore } from './model/useProductDataStore';

/** The entry of the browser's history on which the home was shown last. */
let lastHomeHistoryKey: string | undefined;

/**
 * Only going back to the home opens the page that lay over it again, and not when the client comes from the one-time
 * password without the right code. True once that is settled, before anything is drawn.
 */
export function useFreshArrival(): boolean {
  const { key, state } = useLocation();
  // From local files, going back is a new entry of the history.
  const isStepBack = isLocalPage() && state?.transitionDirection === TransitionDirection.Pop;
  const [isReady, setReady] = useState(false);

  useLayoutEffect(() => {
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    const { otpValidated, showOtpScreen } = commonJourneyContext;
    if (showOtpScreen && !otpValidated) setCommonJourneyContext({ showOtpScreen: false });
    const hasComeBack = isStepBack || key === lastHomeHistoryKey;
    if (!hasComeBack || !otpValidated) useProductDataStore.getState().setL2Page(L2Page.NONE);
    setReady(true);
    return () => {
      lastHomeHistoryKey = key;
    };
  }, [key, isStepBack]);

  return isReady;
}
