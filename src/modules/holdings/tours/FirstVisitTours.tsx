import { useState } from 'react';
import { DesktopSoftLanding } from './DesktopSoftLanding';
import { GuideMask } from './GuideMask';
import { useMarkHighlightsSeen } from './useMarkHighlightsSeen';

/** The tour that fits the screen. Whoever closes it is done with it until he opens the home anew. */
export function FirstVisitTours() {
  const [isClosed, setClosed] = useState(false);
  const markSeen = useMarkHighlightsSeen();
  const close = () => {
    setClosed(true);
    markSeen();
  };

  if (isClosed) return null;
  return (
    <>
      <DesktopSoftLanding onClose={close} />
      <GuideMask onClose={close} />
    </>
  );
}
