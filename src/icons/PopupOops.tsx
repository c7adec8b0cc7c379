/*
 * Passes a white exclamation mark with a green dot to popupFrame, along with centres of its own
 * that PopupError and PopupGoodbye leave out.
 */
import { createIcon } from './createIcon';
import { popupFrame } from './popupFrame';

const CENTERS = {
  mask: { cx: 120.235, cy: 120.008 },
  disc: { cx: 119.545, cy: 119 },
  ring: { cx: 120.515, cy: 120.289 },
};

export const PopupOops = /*#__PURE__*/ createIcon({
  name: 'PopupOops',
  size: 240,
  kind: 'fixed',
  // The quarter turn about 113.5,133 stands the 50 by 12 bar upright, covering x 113.5 to 125.5
  // and y 83 to 133, above the dot.
  draw: (brush) =>
    popupFrame(
      brush,
      'mask0_4782_21091',
      <>
        <rect
          x="113.5"
          y="133"
          width="50"
          height="12"
          rx="6"
          transform="rotate(-90 113.5 133)"
          fill="white"
        />
        <circle cx="119.9" cy="148.88" r="7.46888" fill="#92E773" />
      </>,
      CENTERS,
    ),
});
