/*
 * Shows message boxes in place, buttons that raise toasts, four carousels over the same slides and
 * a page transition. The boxes are elements of this page, whereas a toast is raised by a call on
 * click and has no element here. Autoplay is off in each carousel, so slides wait for the user.
 * The page counter is the only state held here, and it drives the transition.
 */
import { useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { Carousel } from '@/design-system/carousel/Carousel';
import { VariantTransition } from '@/design-system/carousel/VariantTransition';
import { MessageBox } from '@/design-system/toast/MessageBox';
import { toast } from '@/design-system/toast/toast';

export const title = 'Notices, carousels and transitions';

const SLIDES = ['Plan', 'Invest', 'Protect', 'Pass on'].map((text) => ({ text }));

/**
 * The text comes from an entry of SLIDES, but the entries hold no index, so the carousel has to
 * supply it. Counting from 0, index 0 gives 1. Plan.
 */
function Slide({ text, index }: { text: string; index: number }) {
  return (
    <div style={{ height: 120, padding: 20, borderRadius: 16, background: '#0474ec', color: 'white' }}>
      {index + 1}. {text}
    </div>
  );
}

export function Section() {
  // Each click gives the transition a new animationKey, 1 and then 2, together with a move from x
  // 200 to x 0. With a fixed key it could not tell one page from the next.
  const [page, setPage] = useState(1);
  // The zero minimum keeps a wide row of slides from stretching the column, which plain 1fr would
  // allow.
  return (
    <div style={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 24 }}>
      <div>
        <MessageBox id={1} content="Your feedback was sent" showAnimation={false} />
        <MessageBox id={2} type="error" content="That didn’t work" showAnimation={false} />
        <MessageBox
          id={3}
          content="A line that is much too long for one notice ends in three dots"
          showAnimation={false}
        />
      </div>
      <div>
        <Button onClick={() => toast.success('Saved')}>Show success</Button>{' '}
        <Button onClick={() => toast.error('Not saved', { bottom: 40 })}>Show error</Button>
      </div>

      <div style={{ background: '#020b43' }}>
        <Carousel carouselData={SLIDES} carouselComponent={Slide} autoplay={false} startIndex={1} />
      </div>
      <Carousel
        aria-label="With arrows"
        carouselData={SLIDES}
        carouselComponent={Slide}
        autoplay={false}
        showDotIndicator={false}
        showArrowIndicators
        enableKeyboardNavigation
      />
      <Carousel
        aria-label="With a look at the next slide"
        carouselData={SLIDES}
        carouselComponent={Slide}
        autoplay={false}
        showDotIndicator={false}
        previewNextSlideByPercentage={14}
        slideGap={15}
      />
      <Carousel
        aria-label="Slides of one width"
        carouselData={SLIDES}
        carouselComponent={Slide}
        autoplay={false}
        showDotIndicator={false}
        autoArrangeSlidesByWidth={180}
        slideGap={10}
        showMargin
        loop
      />

      <div>
        <Button onClick={() => setPage(page + 1)}>Next page</Button>
        <VariantTransition animationKey={String(page)} initialStyle={{ x: 200 }} animateStyle={{ x: 0 }}>
          Page {page}
        </VariantTransition>
      </div>
    </div>
  );
}
