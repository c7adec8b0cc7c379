/*
 * Shows a list of exactly one banner in a plain wrapper and a list of another length in a
 * carousel, with BannerItem drawing the pictures either way.
 */
import { Carousel } from '@/design-system/carousel/Carousel';
import type { Banner } from '../../records/preLoginRecords';
import { BannerItem } from './BannerItem';
import styles from './ImageBanner.module.css';

/** One banner across the page, or several to swipe through. */
export function ImageBanner({ data }: { data: readonly Banner[] }) {
  const [first] = data;
  // An empty list has no first entry and falls through to a carousel without slides.
  if (first && data.length === 1) {
    return (
      <div className={styles.singleBannerWrapper}>
        <BannerItem content={first} index={0} />
      </div>
    );
  }
  return (
    <Carousel
      className={styles.carousel}
      carouselData={data.map((content) => ({ content }))}
      carouselComponent={BannerItem}
      align="center"
      autoplay={false}
      showDotIndicator={false}
      autoWidthByContent
      slideGap={10}
      startIndex={0}
    />
  );
}
