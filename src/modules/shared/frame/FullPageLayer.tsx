import { type ComponentProps, useRef } from 'react';
import { useOverlayFocus } from '@/design-system/overlay/useOverlayFocus';
import { useOverlayRegistration } from '@/design-system/overlay/useOverlayRegistration';

interface FullPageLayerProps
  extends Pick<ComponentProps<'div'>, 'className' | 'aria-label' | 'aria-labelledby' | 'inert' | 'children'> {
  /** Most pages are left by their own buttons alone. */
  onEscape?: () => void;
  /** What the browser's Back does in place of leaving the page beneath. What only covers a wait has no way back. */
  onBack?: () => void;
}

/** A page that a flow lays over the whole application: until it goes, nothing beneath it can be reached. */
export function FullPageLayer({ onEscape = () => {}, onBack, ...attributes }: FullPageLayerProps) {
  const layerRef = useRef<HTMLDivElement>(null);
  useOverlayRegistration(true, layerRef);
  useOverlayFocus({
    isOpen: true,
    isRendered: true,
    backdropRef: layerRef,
    panelRef: layerRef,
    onEscape,
    onBack,
  });
  return <div {...attributes} ref={layerRef} role="dialog" aria-modal="true" tabIndex={-1} />;
}
