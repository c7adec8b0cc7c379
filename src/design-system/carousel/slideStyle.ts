import type { CSSProperties } from 'react';

export interface SlideLayout {
  /** Slides take their content's width. */
  autoWidthByContent?: boolean;
  /** How much of the viewport is left to the next slide, in percent. */
  previewNextSlideByPercentage?: number;
  /** Each slide's width in px, of which the container's width makes a percentage. */
  autoArrangeSlidesByWidth?: number;
  /** The widest container, in px, that `autoArrangeSlidesByWidth` reckons with. */
  maxWidthOfContainer?: number;
  /** Space between slides, in px. */
  slideGap?: number;
  /** Gives the last slide the gap too. */
  showMargin?: boolean;
}

/** The width and spacing of one slide. */
export function createSlideStyle(layout: SlideLayout, windowWidth: number, isLast: boolean): CSSProperties {
  const { slideGap = 0, showMargin = false } = layout;
  return {
    marginRight: `${isLast && !showMargin ? 0 : slideGap}px`,
    flex: chooseFlex(layout, windowWidth),
  };
}

function chooseFlex(layout: SlideLayout, windowWidth: number): string {
  const {
    autoWidthByContent,
    previewNextSlideByPercentage: preview = 0,
    autoArrangeSlidesByWidth: width = 0,
    maxWidthOfContainer = 834,
  } = layout;
  if (autoWidthByContent) return '0 0 auto';
  if (preview > 0) return `0 0 ${100 - preview}%`;
  if (width > 0) return `0 0 ${(width / Math.min(windowWidth, maxWidthOfContainer)) * 100}%`;
  return '0 0 100%';
}
