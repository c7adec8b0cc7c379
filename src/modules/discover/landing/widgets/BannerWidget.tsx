/*
 * Shows a picture as a button once it has loaded, with a skeleton until then. The image's own
 * events move the status from loading to loaded or failed, and a failed picture removes the
 * widget.
 */
import { useState } from 'react';
import type { LoadStatus } from '@/services/session/latestRequest';
import styles from './BannerWidget.module.css';
import { WidgetSkeleton } from './WidgetSkeleton';
import frame from './widgetFrame.module.css';

interface BannerWidgetProps {
  img: string;
  /**
   * Never drawn as text; it names the button for screen readers, and an empty one leaves the label
   * off.
   */
  title: string;
  onClick: () => void;
}

/** A widget that is all picture. */
export function BannerWidget({ img, title, onClick }: BannerWidgetProps) {
  // While loading, the button is hidden rather than left out, because the image must be mounted
  // for its events to end that state.
  const [status, setStatus] = useState<LoadStatus>('loading');
  if (status === 'failed') return null;
  return (
    <>
      {status === 'loading' && <WidgetSkeleton />}
      <button
        type="button"
        className={frame.container}
        style={status === 'loading' ? { display: 'none' } : undefined}
        aria-label={title || undefined}
        onClick={() => onClick()}
      >
        <span
          className={frame.content_wrap}
          data-analytics-id="bannerWidgetDiscover"
          data-analytics-text={title}
        >
          <img
            className={styles.banner_image}
            src={img}
            alt="banner-image"
            onLoad={() => setStatus('loaded')}
            onError={() => setStatus('failed')}
          />
        </span>
      </button>
    </>
  );
}
