/*
 * Draws a cross over the shared disc: the white diagonal is split in two, leaving a gap where the
 * green one passes through, and a green leaf tops its left end.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

export const SvgBiometricError = /*#__PURE__*/ createIcon({
  name: 'SvgBiometricError',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'biometric_error_disc')}
      <g strokeWidth="11" strokeLinecap="round">
        <path d="m98 147 13-13M131 114l13-13" stroke="white" />
        <path d="m98 101 46 46" stroke="#92E773" />
      </g>
      <path
        d="M93 95.5c-5-.2-10.3 1-13.8-2.5a7.5 7.5 0 0 1 10.6-10.6c3.5 3.5 2.9 8.3 3.2 13.1Z"
        fill="#92E773"
      />
    </>
  ),
});
