import { createIcon } from './createIcon';

export const Twitter = /*#__PURE__*/ createIcon({
  name: 'Twitter',
  size: 45,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M0 22.5a22.5 22.5 0 1 0 45 0a22.5 22.5 0 1 0-45 0Z"
        fill="black"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M8 18.5C13.5 15 19.5 16 22.5 21.5 25.5 16 31.5 15 37 18.5c-5.5.5-9.5 3.5-11 8L22.5 31 19 26.5c-1.5-4.5-5.5-7.5-11-8Z"
        fill="white"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
