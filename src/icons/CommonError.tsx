import { createIcon } from './createIcon';
import { discFrame } from './discFrame';

export const CommonError = /*#__PURE__*/ createIcon({
  name: 'CommonError',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1913_43560')}
      <path
        d="M104.5 104h21a20 20 0 0 1 20 20v22a10 10 0 0 1-10 10h-21a20 20 0 0 1-20-20v-22a10 10 0 0 1 10-10Z"
        fill="white"
      />
      <rect
        x="116.178"
        y="115.955"
        width="12.6695"
        height="6.33476"
        rx="3.16738"
        transform="rotate(90 116.178 115.955)"
        fill="#92E773"
      />
      <rect
        x="130.221"
        y="115.955"
        width="12.6695"
        height="6.33476"
        rx="3.16738"
        transform="rotate(90 130.221 115.955)"
        fill="#92E773"
      />
      <path
        d="M109.1 145.4a15.5 15.5 0 0 1 21.8 0 2.5 2.5 0 0 1-3.6 3.5 10.5 10.5 0 0 0-14.6 0 2.5 2.5 0 0 1-3.6-3.5Z"
        fill="#92E773"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M120 100.5c-2.8-4-7.5-7-7.5-12a7.5 7.5 0 0 1 15 0c0 5-4.7 8-7.5 12Z"
        fill="#92E773"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
