import { useEffect, useEffectEvent } from 'react';
import { useSearchParams } from 'react-router';
import type { DeeplinkActions } from '@/modules/shared/communication/useHeaderActions';

/** Starts a chat when the address asks for it. */
export function useDeepLinkAction(action: DeeplinkActions, start: () => void): void {
  const isAsked = useSearchParams()[0].get('action') === action;
  const run = useEffectEvent(start);
  useEffect(() => {
    if (isAsked) run();
  }, [isAsked]);
}
