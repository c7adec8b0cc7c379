import { createContext, useContext, useEffect } from 'react';

interface OverlayEffects {
  onOverlayOpen: () => void;
  onOverlayClose: () => void;
}

/** @public Lets a host learn when overlays open and close; without a provider, as in our shell, nobody is told. */
export const OverlayEffectsContext = createContext<OverlayEffects | null>(null);

export function useOverlayEffect(open: boolean): void {
  const effects = useContext(OverlayEffectsContext);
  useEffect(() => {
    if (!open || !effects) return;
    effects.onOverlayOpen();
    return () => effects.onOverlayClose();
  }, [open, effects]);
}
