/*
 * Draws the bars and the padlock and passes them to popupFrame, together with the brush and a name
 * for this picture.
 */
import { createIcon } from '@/icons/createIcon';
import { popupFrame } from '@/icons/popupFrame';

/** Rising bars behind a padlock. */
export const EquityNotEnabledIllustration = /*#__PURE__*/ createIcon({
  name: 'EquityNotEnabledIllustration',
  size: 240,
  kind: 'fixed',
  // The lock is painted twice, first wide in blue and then narrower in green, which leaves a blue
  // outline about five units wide around shackle and body.
  draw: (brush) =>
    popupFrame(
      brush,
      'equityNotEnabled',
      <>
        <path d="M82 152v-26h16v26zm24 0v-44h16v44zm24 0V88h16v64z" fill="white" />
        <path d="M139 128v-7a9 9 0 0 1 18 0v7" stroke="#1C39BB" strokeWidth="14" />
        <rect x="127" y="122" width="42" height="36" rx="9" fill="#1C39BB" />
        <path d="M139 130v-9a9 9 0 0 1 18 0v9" stroke="#92E773" strokeWidth="5" />
        <rect x="132" y="127" width="32" height="26" rx="6" fill="#92E773" />
      </>,
    ),
});
