import { useState } from 'react';
import { useMultiFactorFormStore } from '@/modules/shared/multi-factor/useMultiFactorFormStore';
import { DesktopSoftLanding } from './DesktopSoftLanding';
import { GuideMask } from './GuideMask';
import { useMarkHighlightsSeen } from './useMarkHighlightsSeen';

/** The tour that fits the screen. Whoever closes it is done with it until he opens the home anew. */
export function FirstVisitTours() {
  const [isClosed, setClosed] = useState(false);
  // A tour would cover the form.
  const isAskedForCode = useMultiFactorFormStore(({ visible }) => visible);
  const markSeen = useMarkHighlightsSeen();
  const close = () => {
    setClosed(true);
    markSeen();
  };

  if (isClosed || isAskedForCode) return null;
  return (
    <>
      <DesktopSoftLanding onClose={close} />
      <GuideMask onClose={close} />
    </>
  );
}
