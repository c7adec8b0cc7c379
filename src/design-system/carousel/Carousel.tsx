/*
 * Draws records as slides and lets the Embla engine move them. Carousel sorts out the empty case;
 * FilledCarousel sets up the engine and draws the section, arrows, list and dots. Arrows, dots and
 * keys send commands to the engine; the selected index comes back through `useEngineState`, and
 * the marks and disabled arrows are drawn from that state. The engine is missing on the first
 * render, so commands to it are optional calls.
 */
import useEmblaCarousel from 'embla-carousel-react';
import {
  type ComponentProps,
  type ComponentType,
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useId,
} from 'react';
import { REDUCED_MOTION } from '@/design-system/responsive/reducedMotion';
import { useKeyboardNavigation } from '../keyboard/useKeyboardNavigation';
import { useWindowWidth } from '../responsive/useWindowWidth';
import { joinClasses } from '../styles/joinClasses';
import styles from './Carousel.module.css';
import type { CarouselEngine, EngineOptions, EnginePlugins } from './CarouselEngine';
import { createSlideStyle, type SlideLayout } from './slideStyle';
import { useAutoplay } from './useAutoplay';
import { useEngineState } from './useEngineState';

/**
 * `onSelect` of the section is left out because the name here reports the engine's selection.
 */
export interface CarouselProps<Slide extends object>
  extends Omit<ComponentProps<'section'>, 'onSelect'>,
    SlideLayout {
  /** One record a slide. */
  carouselData: readonly Slide[] | undefined;
  /** Draws a slide from its record and its `index`. */
  carouselComponent: ComponentType<Slide & { index: number }>;
  autoplay?: boolean;
  /** In ms. */
  autoplayInterval?: number;
  pauseOnHidden?: boolean;
  showDotIndicator?: boolean;
  showArrowIndicators?: boolean;
  /**
   * Spread over the computed size of each slide, so it can replace `flex` and the margin.
   */
  customSlidesStyle?: CSSProperties;
  /** Whether the last slide is followed by the first. */
  loop?: boolean;
  /** Whether slides may come to rest anywhere. */
  dragFree?: boolean;
  /**
   * Counted from 0, as is `currentIndex` in `onSelect`.
   */
  startIndex?: number;
  align?: EngineOptions['align'];
  plugins?: EnginePlugins;
  onInit?: (engine: CarouselEngine) => void;
  /**
   * Called on a new selection and also when the engine initialises again.
   */
  onSelect?: (engine: CarouselEngine, state: { currentIndex: number; totalSlides: number }) => void;
  /** Drawn when there are no slides. */
  fallback?: ReactNode;
  /** Lets the arrow keys move between the slides. */
  enableKeyboardNavigation?: boolean;
}

/** Clients who prefer reduced motion get the next slide without its way there. */
const CALM = { [REDUCED_MOTION]: { duration: 0 } };

/** A row of slides to drag, which can also advance by itself. */
export function Carousel<Slide extends object>({ fallback = null, ...others }: CarouselProps<Slide>) {
  // This stands before the engine's hooks, which live in FilledCarousel; so the engine first
  // exists with slides, and it is set up anew when an emptied carousel fills again.
  if (!others.carouselData?.length) return fallback;
  return <FilledCarousel {...others} carouselData={others.carouselData} />;
}

type FilledCarouselProps<Slide extends object> = Omit<CarouselProps<Slide>, 'carouselData' | 'fallback'> & {
  carouselData: readonly Slide[];
};

function FilledCarousel<Slide extends object>({
  carouselData,
  carouselComponent: SlideContent,
  autoplay = true,
  autoplayInterval = 4000,
  pauseOnHidden = false,
  showDotIndicator = true,
  showArrowIndicators = false,
  previewNextSlideByPercentage,
  autoArrangeSlidesByWidth,
  maxWidthOfContainer,
  autoWidthByContent,
  slideGap,
  showMargin,
  customSlidesStyle,
  loop = false,
  dragFree = false,
  startIndex = 0,
  align = 'start',
  plugins = [],
  onInit,
  onSelect,
  className,
  enableKeyboardNavigation = false,
  onKeyDown,
  ...others
}: FilledCarouselProps<Slide>) {
  // Keeps `aria-controls` of the dots on their own list when a page has several carousels.
  const listId = `carousel-list-${useId()}`;
  const windowWidth = useWindowWidth();
  const layout = {
    previewNextSlideByPercentage,
    autoArrangeSlidesByWidth,
    maxWidthOfContainer,
    autoWidthByContent,
    slideGap,
    showMargin,
  };

  // The hook compares options by content, so this new object per render does not restart the
  // engine, while a changed value does. With `loop` a hard drag may pass several slides at once.
  const options = {
    loop,
    align,
    slidesToScroll: 1,
    dragFree,
    skipSnaps: loop,
    startIndex,
    breakpoints: CALM,
  };
  const [viewportRef, engine] = useEmblaCarousel(options, plugins);
  const { selectedIndex, canScrollPrev, canScrollNext } = useEngineState(
    engine,
    startIndex,
    carouselData.length,
  );
  useAutoplay(engine, { autoplay, autoplayInterval, pauseOnHidden });
  useEngineReports(engine, onInit, onSelect);

  const scrollTo = (index: number) => engine?.scrollTo(index);
  // The current place is the engine's selection, not a second state, so keys go on from wherever a
  // drag, a dot or the timer has led. From the last of three slides ArrowRight leads to the first
  // only with `loop`.
  const navigation = useKeyboardNavigation({
    items: carouselData.map((_, index) => ({ id: `carousel-slide-${index}` })),
    currentIndex: selectedIndex,
    enableKeyboardNavigation,
    direction: 'horizontal',
    wrap: loop,
    enabledKeys: ['ArrowLeft', 'ArrowRight', 'Home', 'End', 'Enter', ' '],
    onFocusChange: (_, index) => scrollTo(index),
    onActivate: (_, index) => scrollTo(index),
  });
  // The caller hears keys from inside slides too, because they bubble to the list. Arrows and dots
  // stand outside the list, so keys pressed on them do not come here.
  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    onKeyDown?.(event);
    // Keys pressed on what stands in a slide belong to that.
    if (event.target === event.currentTarget) navigation.handleKeyDown(event);
  };

  // A caller's `style` or `aria-label` replaces the one above the spread; `className` comes after
  // it and is joined instead.
  return (
    <section
      aria-label="Carousel"
      style={createContainerStyle(showArrowIndicators, showDotIndicator)}
      {...others}
      className={joinClasses(styles.carouselContainer, className)}
    >
      {showArrowIndicators && (
        <button
          type="button"
          className={styles.arrowIndicatorPrev}
          aria-label="Previous slide"
          disabled={!canScrollPrev}
          onClick={() => engine?.scrollPrev()}
        >
          ❮
        </button>
      )}
      {/* biome-ignore lint/a11y/useSemanticElements: slides may hold anything, and screens restyle these elements */}
      <div
        ref={viewportRef}
        id={listId}
        className={styles.glisa}
        role="list"
        tabIndex={enableKeyboardNavigation ? 0 : -1}
        style={showArrowIndicators ? { padding: '0 60px' } : undefined}
        onKeyDown={handleKeyDown}
      >
        <div className={joinClasses(styles.glisaContainer, styles.slideTrack)}>
          {carouselData.map((slide, index) => (
            // biome-ignore lint/a11y/useSemanticElements: see above
            <div
              // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
              key={index}
              className={styles.glisaSlide}
              role="listitem"
              aria-current={index === selectedIndex || undefined}
              style={{
                ...createSlideStyle(layout, windowWidth, index === carouselData.length - 1),
                ...customSlidesStyle,
              }}
            >
              <SlideContent {...{ index, ...slide }} />
            </div>
          ))}
        </div>
      </div>
      {showArrowIndicators && (
        <button
          type="button"
          className={styles.arrowIndicatorNext}
          aria-label="Next slide"
          disabled={!canScrollNext}
          onClick={() => engine?.scrollNext()}
        >
          ❯
        </button>
      )}
      {showDotIndicator && (
        <div className={styles.dotsContainer}>
          {carouselData.map((_, index) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={index}
              type="button"
              className={joinClasses(styles.dot, index === selectedIndex && styles.dotActive)}
              aria-label={`Go to slide ${index + 1}`}
              aria-controls={listId}
              onClick={() => scrollTo(index)}
            />
          ))}
        </div>
      )}
    </section>
  );
}

/** Tells the caller about the engine and its selection; a new callback restarts nothing. */
function useEngineReports(
  engine: CarouselEngine | undefined,
  onInit: CarouselProps<object>['onInit'],
  onSelect: CarouselProps<object>['onSelect'],
): void {
  // Effect events call the callbacks of the latest render, so these need not be dependencies of
  // the effect below.
  const reportInit = useEffectEvent((handle: CarouselEngine) => onInit?.(handle));
  const reportSelection = useEffectEvent((handle: CarouselEngine) =>
    onSelect?.(handle, {
      currentIndex: handle.selectedScrollSnap(),
      totalSlides: handle.slideNodes().length,
    }),
  );

  // Runs again for another engine. `reInit` is reported as well, since it may follow a change in
  // the number of slides. The cleanup needs the same `handleChange`, or the old listeners would
  // stay.
  useEffect(() => {
    if (!engine) return;
    reportInit(engine);
    const handleChange = () => reportSelection(engine);
    engine.on('select', handleChange).on('reInit', handleChange);
    return () => void engine.off('select', handleChange).off('reInit', handleChange);
  }, [engine]);
}

/**
 * Dots decide first: with dots and arrows together the direction is a column, and arrows alone
 * give a row. With neither, no inline style is set.
 */
function createContainerStyle(hasArrows: boolean, hasDots: boolean): CSSProperties | undefined {
  if (hasDots) return { flexDirection: 'column', justifyContent: 'center' };
  return hasArrows ? { flexDirection: 'row', justifyContent: 'space-between' } : undefined;
}
