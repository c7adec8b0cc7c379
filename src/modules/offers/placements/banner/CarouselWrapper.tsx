/*
 * Picks the carousel that suits the banner's type and sets it up for the screen. The bento
 * carousel tunes the engine's movement when a slide is selected. The hero carousel reports through
 * containerRef whether the last slide is showing, as an attribute on an element that the parent
 * owns.
 */
import type { RefObject } from 'react';
import { Carousel } from '@/design-system/carousel/Carousel';
import { usePrefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BentoCard } from './BentoCard';
import { HeroCard } from './HeroCard';
import styles from './HoldingBanner.module.css';
import { keepSidewaysMoves } from './keepSidewaysMoves';
import { type Banner, BannerType, type BentoSlide, type HeroSlide } from './slides';

interface CarouselWrapperProps {
  /**
   * Adds the disabledWrapper class only; the carousel stays mounted and the listeners for sideways
   * moves stay attached.
   */
  disable: boolean;
  banner: Banner;
  /** The element around the banner, whose margins follow the hero slides. */
  containerRef: RefObject<HTMLElement | null>;
}

export function CarouselWrapper({ disable, banner, containerRef }: CarouselWrapperProps) {
  // The ref is a function of the module, the same at every render, so React attaches the touch
  // listeners once and runs the returned cleanup when the element goes. An inline arrow here would
  // detach and attach them at each render.
  return (
    <div ref={keepSidewaysMoves} className={joinClasses(styles.wrapper, disable && styles.disabledWrapper)}>
      {banner.bannerType === BannerType.BENTO ? (
        <BentoCarousel slides={banner.carouselData} />
      ) : (
        <HeroCarousel slides={banner.carouselData} containerRef={containerRef} />
      )}
    </div>
  );
}

function BentoCarousel({ slides }: { slides: readonly BentoSlide[] }) {
  const isTablet = useIsTablet();
  // With reduced motion preferred, the engine keeps its own friction and duration.
  const prefersStill = usePrefersReducedMotion();
  return (
    <Carousel
      carouselData={slides}
      carouselComponent={BentoCard}
      autoplay={false}
      showArrowIndicators={isTablet}
      onSelect={(engine) => {
        // biome-ignore lint/correctness/useHookAtTopLevel: the engine's setters are no hooks
        if (!prefersStill) engine.internalEngine().scrollBody.useFriction(0.58).useDuration(20);
      }}
    />
  );
}

function HeroCarousel({
  slides,
  containerRef,
}: { slides: readonly HeroSlide[] } & Pick<CarouselWrapperProps, 'containerRef'>) {
  const isTablet = useIsTablet();
  // The next slide peeks in only below tablet size and with two slides or more. A single slide, or
  // a tablet, gets the wholeHero class, no gap and no preview.
  const showsNext = slides.length > 1 && !isTablet;
  return (
    <div className={showsNext ? undefined : styles.wholeHero}>
      <Carousel
        carouselData={slides}
        carouselComponent={HeroCard}
        autoplay={false}
        slideGap={showsNext ? 15 : 0}
        previewNextSlideByPercentage={showsNext ? 7 : 0}
        showDotIndicator={false}
        showArrowIndicators={isTablet}
        onSelect={(_, { currentIndex, totalSlides }) =>
          containerRef.current?.toggleAttribute(
            'data-last-slide',
            showsNext && currentIndex === totalSlides - 1,
          )
        }
      />
    </div>
  );
}
