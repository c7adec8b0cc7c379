import { createIcon } from './createIcon';

export const SorvikTransfer = /*#__PURE__*/ createIcon({
  name: 'SorvikTransfer',
  size: 30,
  kind: 'fixed',
  draw: ({ id }) => (
    <>
      <g id={id('Sorvik Transfer')}>
        <path
          id={id('Rectangle 709 (Stroke)')}
          d="M14.5 19H15a4 4 0 0 0 4-4V7a4 4 0 0 0-4-4H7a4 4 0 0 0-4 4v8a4 4 0 0 0 4 4h3v-2.5H7A1.5 1.5 0 0 1 5.5 15V7A1.5 1.5 0 0 1 7 5.5h8A1.5 1.5 0 0 1 16.5 7v8a1.5 1.5 0 0 1-1.5 1.5h-.5Z"
          fill="#38D200"
          fillRule="evenodd"
          clipRule="evenodd"
        />
        <path
          id={id('Rectangle 710 (Stroke)')}
          d="M15.5 11H15a4 4 0 0 0-4 4v8a4 4 0 0 0 4 4h8a4 4 0 0 0 4-4v-8a4 4 0 0 0-4-4h-3v2.5h3a1.5 1.5 0 0 1 1.5 1.5v8a1.5 1.5 0 0 1-1.5 1.5h-8a1.5 1.5 0 0 1-1.5-1.5v-8a1.5 1.5 0 0 1 1.5-1.5h.5Z"
          fill="#0F7AED"
          fillRule="evenodd"
          clipRule="evenodd"
        />
      </g>
    </>
  ),
});
