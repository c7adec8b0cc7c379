import { useEffect } from 'react';
import type { AppEvent, AppEventListener } from './AppEvent';
import { EventBus } from './EventBus';

/** Listens while the component is mounted; a new listener function replaces the one before. */
export function useSubscribeEvent<E extends AppEvent>({
  eventType,
  listener,
}: {
  eventType: E;
  listener: AppEventListener<E>;
}): void {
  useEffect(() => {
    const bus = EventBus.getInstance();
    bus.on(eventType, listener);
    return () => bus.off(eventType, listener);
  }, [eventType, listener]);
}
