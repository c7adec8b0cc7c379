import { useLayoutEffect, useState } from 'react';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { featureModules } from '../featureModules';

function resetModules(): void {
  for (const { onWebviewClose } of featureModules) onWebviewClose?.();
}

/**
 * Whether the bars show: modules hide and show them by events. A web view that was closed may have changed what the
 * client owns, so the modules load that anew.
 */
export function useEventListener() {
  const [showTopBar, setShowTopBar] = useState(true);
  const [showBottomBar, setShowBottomBar] = useState(true);

  // A layout effect, so that a module that hides a bar while it opens is heard.
  useLayoutEffect(() => {
    const bus = EventBus.getInstance();
    const listeners = [
      [AppEvent.showTopBar, () => setShowTopBar(true)],
      [AppEvent.hideTopBar, () => setShowTopBar(false)],
      [AppEvent.showBottomBar, () => setShowBottomBar(true)],
      [AppEvent.hideBottomBar, () => setShowBottomBar(false)],
      [AppEvent.WebviewClose, resetModules],
    ] as const;
    for (const [event, listener] of listeners) bus.on(event, listener);
    return () => {
      for (const [event, listener] of listeners) bus.off(event, listener);
    };
  }, []);

  return { showTopBar, showBottomBar };
}
