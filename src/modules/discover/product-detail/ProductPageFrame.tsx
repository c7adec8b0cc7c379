/*
 * Frames an outside page, covers it with a loading screen until the frame reports back, and offers
 * the apply button unless loading has failed.
 */
import { useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { OutsideFrame } from '@/design-system/frame/OutsideFrame';
import { FullScreenLoading } from '@/design-system/full-screen-loading/FullScreenLoading';
import type { LoadStatus } from '@/services/session/latestRequest';
import styles from './ProductPageFrame.module.css';

interface ProductPageFrameProps {
  address: string | undefined;
  applyLabel: string;
  onApply: () => void;
}

/** A product page over its button. Nobody applies for what could not be shown. */
export function ProductPageFrame({ address, applyLabel, onApply }: ProductPageFrameProps) {
  // Nothing here returns the status to loading, so a new address needs a new instance;
  // DiscoverDrawer gets one through its key.
  const [status, setStatus] = useState<LoadStatus>('loading');
  // A failure is final: a load event that follows an error keeps the status at failed and the
  // button hidden. While loading, the button is already rendered.
  return (
    <>
      <FullScreenLoading loading={status === 'loading'} className={styles.loading} />
      <OutsideFrame
        title="Discover L3"
        className={styles.webIframe}
        address={address}
        onLoad={() => setStatus((before) => (before === 'failed' ? before : 'loaded'))}
        onError={() => setStatus('failed')}
      />
      {status !== 'failed' && (
        <div className={styles.applyNowContent}>
          <Button className={styles.applyNowButton} data-analytics-id="applyNow_button" onClick={onApply}>
            {applyLabel}
          </Button>
        </div>
      )}
    </>
  );
}
