import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

/** A broken bar, crossed out: what was asked for could not be done. */
export const DxaErrorIllustration = /*#__PURE__*/ createIcon({
  name: 'DxaErrorIllustration',
  size: 240,
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'login_error_disc')}
      <g strokeWidth="8" strokeLinecap="round" strokeLinejoin="round">
        <path d="M84 108h24l-7 12 7 12H84a6 6 0 0 1-6-6v-12a6 6 0 0 1 6-6Z" stroke="white" />
        <path d="M124 108h32a6 6 0 0 1 6 6v12a6 6 0 0 1-6 6h-32l7-12-7-12Z" stroke="white" />
        <path d="m104 88 32 64" stroke="#92E773" />
      </g>
    </>
  ),
});
