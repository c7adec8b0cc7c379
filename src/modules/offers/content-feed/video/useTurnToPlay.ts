import { useCallback, useEffect } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { type AnchorEventPayload, AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useMediaControlStore } from '../../core/useMediaControlStore';

/**
 * One video of the page may play: the last that asked. It gives up its turn when it leaves the page, and when the
 * phone app takes the client elsewhere.
 */
export function useTurnToPlay(id: string) {
  const isActive = useMediaControlStore(({ playingId }) => playingId === id);

  const setActive = useCallback(
    (isWanted: boolean) => {
      const { playingId, setPlayingId } = useMediaControlStore.getState();
      if (isWanted !== (playingId === id)) setPlayingId(isWanted ? id : '');
    },
    [id],
  );
  const stop = useCallback(() => setActive(false), [setActive]);
  const onAnchor = useCallback(
    (anchor: Partial<AnchorEventPayload> | undefined) => {
      if (anchor?.moduleDisappear === ModuleName.HOLDINGS || anchor?.targetElementId === 'top') stop();
    },
    [stop],
  );

  useSubscribeEvent({ eventType: AppEvent.ApplicationDidEnterBackground, listener: stop });
  useSubscribeEvent({ eventType: AppEvent.AnchorEvent, listener: onAnchor });
  useEffect(() => stop, [stop]);

  return [isActive, setActive] as const;
}
