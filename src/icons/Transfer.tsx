import { createIcon } from './createIcon';
import { discFrame } from './discFrame';

export const Transfer = /*#__PURE__*/ createIcon({
  name: 'Transfer',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1170_62302', { center: [120.515, 120.015], dimmed: true })}
      <path
        d="M88 111a5 5 0 0 0 5 5h57.59a6 6 0 0 0 4.24-10.24L137.07 88a5 5 0 1 0-7.07 7.07L140.93 106H93a5 5 0 0 0-5 5Z"
        fill="white"
      />
      <path
        d="M153 129a5 5 0 0 0-5-5H90.42a6 6 0 0 0-4.24 10.24L103.93 152a5 5 0 1 0 7.07-7.07L100.07 134H148a5 5 0 0 0 5-5Z"
        fill="#92E773"
      />
    </>
  ),
});
