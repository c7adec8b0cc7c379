import { createIcon } from './createIcon';
import { discFrame } from './discFrame';

export const Search = /*#__PURE__*/ createIcon({
  name: 'Search',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1170_62315', { dimmed: true })}
      <path
        d="M129 128.5a5.5 5.5 0 0 0 0 7.77l18.23 18.23a5.5 5.5 0 0 0 7.78-7.78l-18.24-18.22a5.5 5.5 0 0 0-7.77 0Z"
        fill="#92E773"
      />
      <path
        d="M123.04 143.4a32.5 32.5 0 1 1 20.87-20.86 5.5 5.5 0 1 1-10.46-3.4 21.5 21.5 0 1 0-13.8 13.8 5.5 5.5 0 1 1 3.4 10.47Z"
        fill="white"
      />
    </>
  ),
});
