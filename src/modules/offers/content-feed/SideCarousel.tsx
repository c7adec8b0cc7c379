import { Carousel, type CarouselProps } from '@/design-system/carousel/Carousel';
import styles from './SideCarousel.module.css';

type SideCarouselProps<Slide extends object> = Pick<
  CarouselProps<Slide>,
  'carouselData' | 'carouselComponent' | 'slideGap'
>;

/** Slides across a card, each leaving room for a glimpse of the next. Fingers, mouse and arrow keys move them. */
export function SideCarousel<Slide extends object>(props: SideCarouselProps<Slide>) {
  return (
    <Carousel
      {...props}
      className={styles.carousel}
      autoplay={false}
      showDotIndicator={false}
      previewNextSlideByPercentage={14}
      enableKeyboardNavigation
    />
  );
}
