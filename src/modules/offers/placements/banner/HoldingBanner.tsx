import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import type { FlagValue } from '@/services/environment/configEntry';
import type { ReportLog } from '@/services/tracking/useTracking';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { CarouselWrapper } from './CarouselWrapper';
import styles from './HoldingBanner.module.css';
import { BannerType } from './slides';
import { useHoldingBanner } from './useHoldingBanner';

export interface HoldingBannerHandle {
  /** Asks for the offers anew; rejects when they cannot be had. */
  refresh: () => Promise<unknown>;
}

interface HoldingBannerProps {
  /** Otherwise the slides take neither swipes nor taps. */
  swipeable: boolean;
  /** The kind of the skeleton, and of the slide that stands in when there are no offers. */
  fallbackType: BannerType;
  /** "Y" where the phone app covers the screen with its splash until the banner tells it to go. */
  splashLoading: FlagValue;
  reportLog?: ReportLog;
  ref?: Ref<HoldingBannerHandle>;
}

const containerClassOf = (type: BannerType) =>
  type === BannerType.BENTO ? styles.bentoContainer : styles.heroContainer;

function OfferBanner({ swipeable, fallbackType, splashLoading, reportLog, ref }: HoldingBannerProps) {
  const { isLoading, delayBento, refreshHoldingOffers, ...banner } = useHoldingBanner(
    fallbackType,
    splashLoading,
    reportLog,
  );
  const containerRef = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({ refresh: refreshHoldingOffers }));

  if (isLoading) {
    return (
      <div key="skeleton" className={containerClassOf(fallbackType)} aria-busy>
        <Skeleton containerClassName={styles.skeleton} height="100%" borderRadius={20} />
      </div>
    );
  }
  return (
    <div ref={containerRef} className={containerClassOf(banner.bannerType)}>
      {(splashLoading !== 'Y' || delayBento) && (
        <CarouselWrapper disable={!swipeable} banner={banner} containerRef={containerRef} />
      )}
    </div>
  );
}

/** The offers for the holdings home, as a carousel of bento or hero slides. */
export const HoldingBanner = memo(withPrefixProvider(OfferBanner));
HoldingBanner.displayName = 'HoldingBanner';
