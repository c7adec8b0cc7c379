/*
 * Drives the carousel with the real engine in a DOM without layout, so widths and offsets are
 * faked before each test. The selection is read from `aria-current`, the mark that the carousel
 * puts on its selected slide. Tests of autoplay run on a fake clock; those that press keys or
 * buttons turn autoplay off, so that no timer moves the slides meanwhile.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Carousel, type CarouselProps } from './Carousel';
import { createSlideStyle } from './slideStyle';

/**
 * A button, so that a slide holds something that can take focus and keys.
 */
const Slide = ({ text, index }: { text: string; index: number }) => (
  <button type="button">{`${index} ${text}`}</button>
);
const DATA = [{ text: 'Plan' }, { text: 'Invest' }, { text: 'Protect' }];

const draw = (props: Partial<CarouselProps<{ text: string }>> = {}) => (
  <Carousel carouselData={DATA} carouselComponent={Slide} {...props} />
);
const getSelected = () =>
  screen.getAllByRole('listitem').findIndex((slide) => slide.getAttribute('aria-current') === 'true');

/** The engine measures elements, which have no size here: each slide is as wide as the viewport. */
beforeEach(() => {
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(400);
  // A regular function, because the getter needs the element as `this`; the slide at place 2 then
  // lies at 800 px.
  vi.spyOn(HTMLElement.prototype, 'offsetLeft', 'get').mockImplementation(function (this: HTMLElement) {
    return this.role === 'listitem' ? [...(this.parentElement?.children ?? [])].indexOf(this) * 400 : 0;
  });
});

afterEach(() => void vi.useRealTimers());

// The long percentages are 180 / 402 and 180 / 834, so in the wide window the base is smaller than
// the window. The margins are those of a slide before the last and of the last, whose gap stays 0
// unless `showMargin` is set.
it.each([
  [{}, 402, '0 0 100%', '0px 0px'],
  [{ previewNextSlideByPercentage: 14, slideGap: 10 }, 402, '0 0 86%', '10px 0px'],
  [{ previewNextSlideByPercentage: 14, autoWidthByContent: true }, 402, '0 0 auto', '0px 0px'],
  [
    { autoArrangeSlidesByWidth: 180, slideGap: 10, showMargin: true },
    402,
    '0 0 44.776119402985074%',
    '10px 10px',
  ],
  [{ autoArrangeSlidesByWidth: 180 }, 1200, '0 0 21.58273381294964%', '0px 0px'],
])('sizes slides for %j in a window of %i px', (layout, windowWidth, flex, margins) => {
  const slides = [false, true].map((isLast) => createSlideStyle(layout, windowWidth, isLast));
  expect(slides[0]?.flex).toBe(flex);
  expect(slides.map(({ marginRight }) => marginRight).join(' ')).toBe(margins);
});

it('starts at the asked slide, and reports each choice of a dot or an arrow', async () => {
  const onSelect = vi.fn();
  render(draw({ startIndex: 1, autoplay: false, showArrowIndicators: true, onSelect }));
  expect(getSelected()).toBe(1);

  await userEvent.click(screen.getByRole('button', { name: 'Go to slide 3' }));
  expect(getSelected()).toBe(2);
  expect(onSelect).toHaveBeenLastCalledWith(expect.anything(), { currentIndex: 2, totalSlides: 3 });
  // Without `loop` the third of three slides is the end.
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Next slide' }).disabled).toBe(true);

  await userEvent.click(screen.getByRole('button', { name: 'Previous slide' }));
  expect(getSelected()).toBe(1);
});

it('advances by itself and returns to the start; a new callback does not delay it', () => {
  vi.useFakeTimers();
  const onInit = vi.fn();
  const { rerender } = render(draw({ onInit, onSelect: () => {} }));
  // Each round lasts 3000 + 1000 ms, one default period, with new callbacks in between; a timer
  // restarted by them would still have 3000 ms to go.
  const seen = Array.from({ length: 4 }, () => {
    act(() => vi.advanceTimersByTime(3000));
    rerender(draw({ onInit, onSelect: () => {} }));
    act(() => vi.advanceTimersByTime(1000));
    return getSelected();
  });
  expect(seen).toEqual([1, 2, 0, 1]);
  expect(onInit).toHaveBeenCalledTimes(1);
});

it('stands still while the page is hidden, and then starts a full period', () => {
  vi.useFakeTimers();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(false);
  const setHidden = (isHidden: boolean) => {
    hidden.mockReturnValue(isHidden);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  render(draw({ pauseOnHidden: true }));
  act(() => vi.advanceTimersByTime(3000));
  setHidden(true);
  act(() => vi.advanceTimersByTime(20_000));
  setHidden(false);
  // The 3000 ms before hiding do not count: 3999 ms after the return nothing has moved, and one
  // more completes the period.
  act(() => vi.advanceTimersByTime(3999));
  expect(getSelected()).toBe(0);
  act(() => vi.advanceTimersByTime(1));
  expect(getSelected()).toBe(1);
});

it('moves with the arrow keys, but leaves keys to what stands in a slide', async () => {
  const onKeyDown = vi.fn();
  render(draw({ autoplay: false, showDotIndicator: false, enableKeyboardNavigation: true, onKeyDown }));
  await userEvent.tab();
  // ArrowRight goes to 1, End to 2, and the second ArrowRight stays there because `loop` is off.
  await userEvent.keyboard('{ArrowRight}{End}{ArrowRight}');
  expect(getSelected()).toBe(2);
  expect(document.activeElement).toBe(screen.getByRole('list'));

  await userEvent.tab();
  // Read after the Tab, so that the arrow key alone stands between the two readings.
  const selected = getSelected();
  await userEvent.keyboard('{ArrowRight}');
  expect(getSelected()).toBe(selected);
  // Three keys on the list, the Tab that leaves it, and the arrow pressed in the slide; the first
  // Tab was pressed outside.
  expect(onKeyDown).toHaveBeenCalledTimes(5);
});

it('draws the fallback without slides', () => {
  render(draw({ carouselData: [], fallback: 'No offers today' }));
  expect(screen.getByText('No offers today')).toBeTruthy();
  expect(screen.queryByRole('region')).toBeNull();
});
