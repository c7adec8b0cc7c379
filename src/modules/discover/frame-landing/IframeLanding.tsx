import { memo } from 'react';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { IframeComponent } from './IframeComponent';
import styles from './IframeLanding.module.css';

/** The landing of a market that has a page of its own. */
export const IframeLanding = memo(function IframeLanding() {
  return (
    <div className={useIsDesktop() ? styles.desktopContainer : styles.discoverContainer}>
      <IframeComponent />
    </div>
  );
});
