import { useEffectEvent, useLayoutEffect } from 'react';
import { closeLayer, openLayer, type Reopening } from './layerEntries';

interface LayerEntryOptions {
  isOpen?: boolean;
  /** Closes the layer, as its own way back does. */
  onBack: () => void;
  /** Notes what the layer shows, for whoever comes forward to it again. Without it he passes the entry by. */
  remember?: () => Reopening;
}

/**
 * For a layer that looks like a page: it gets an entry of its own in the history, so that Back closes it and leaves the
 * page beneath as it is.
 */
export function useLayerEntry({ isOpen = true, onBack, remember }: LayerEntryOptions): void {
  const close = useEffectEvent(onBack);
  const note = useEffectEvent(() => remember?.());
  useLayoutEffect(() => {
    if (!isOpen) return;
    const name = openLayer(() => close(), note());
    return () => closeLayer(name);
  }, [isOpen]);
}
