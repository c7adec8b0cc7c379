/*
 * Draws the bars and the clock and passes them to popupFrame, together with the brush and a name
 * for this picture.
 */
import { createIcon } from '@/icons/createIcon';
import { popupFrame } from '@/icons/popupFrame';

/** Rising bars behind a clock. */
export const EquityMaintenanceIllustration = /*#__PURE__*/ createIcon({
  name: 'EquityMaintenanceIllustration',
  size: 240,
  kind: 'fixed',
  // The bars share the foot at y = 152. The clock comes later so that it covers the foot of the
  // tallest bar.
  draw: (brush) =>
    popupFrame(
      brush,
      'equityMaintenance',
      <>
        <path d="M82 152v-26h16v26zm24 0v-44h16v44zm24 0V88h16v64z" fill="white" />
        <circle cx="148" cy="140" r="23" fill="#1C39BB" />
        <circle cx="148" cy="140" r="18" fill="#92E773" />
        <path
          d="M148 129v11l7 6"
          stroke="#1C39BB"
          strokeWidth="4"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </>,
    ),
});
