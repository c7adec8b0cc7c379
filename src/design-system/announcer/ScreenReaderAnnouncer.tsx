import type { CSSProperties } from 'react';

export interface ScreenReaderAnnouncerProps {
  /** What is announced; a change announces again. */
  message?: string;
  priority?: 'polite' | 'assertive';
  /** Whether the whole message is read on each change. */
  atomic?: boolean;
  className?: string;
}

const OUT_OF_VIEW: CSSProperties = {
  position: 'absolute',
  left: -10000,
  width: 1,
  height: 1,
  overflow: 'hidden',
};

/** Tells screen readers about a change that others see. */
export function ScreenReaderAnnouncer({
  message,
  priority = 'polite',
  atomic = true,
  className = 'sr-only',
}: ScreenReaderAnnouncerProps) {
  if (!message) return null;
  return (
    <div aria-live={priority} aria-atomic={atomic} className={className} style={OUT_OF_VIEW}>
      {message}
    </div>
  );
}
