/*
 * Draws two round slide buttons that differ only in the chevron passed to drawButton.
 */
import { createIcon } from '@/icons/createIcon';

/**
 * The two faint circles are larger and sit lower than the white one, so they show as a soft shadow
 * beneath it. A chevron has to be centred on (22, 20), the middle of the white circle.
 */
const drawButton = (chevron: string) => (
  <>
    <circle cx="22" cy="21.5" r="19.5" fill="#0C3A64" opacity="0.05" />
    <circle cx="22" cy="21" r="18.5" fill="#0C3A64" opacity="0.08" />
    <circle cx="22" cy="20" r="18" fill="white" />
    <path d={chevron} stroke="#0C3A66" strokeWidth="1.5" strokeLinecap="round" strokeLinejoin="round" />
  </>
);

export const SlideArrowLeftIcon = /*#__PURE__*/ createIcon({
  name: 'SlideArrowLeftIcon',
  size: [44, 42],
  kind: 'fixed',
  draw: () => drawButton('m24 14-6 6 6 6'),
});

export const SlideArrowRightIcon = /*#__PURE__*/ createIcon({
  name: 'SlideArrowRightIcon',
  size: [44, 42],
  kind: 'fixed',
  draw: () => drawButton('m20 14 6 6-6 6'),
});
