import { createPortal } from 'react-dom';
import { DotLoading } from '@/design-system/animation/DotLoading';

/** Covers the page while a call runs. It stands at the page's root, above the frame that holds its caller. */
export function LoadingOverlay() {
  return createPortal(
    <div className="mf__css-core" aria-hidden data-testid="loading-overlay">
      <DotLoading />
    </div>,
    document.body,
  );
}
