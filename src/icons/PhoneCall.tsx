/*
 * Outlines a telephone handset with two sound waves spreading to the upper right. The handset is
 * one closed path, and all three shapes share the stroke width of 1.5 set here.
 */
import { createIcon } from './createIcon';

export const PhoneCall = /*#__PURE__*/ createIcon({
  name: 'PhoneCall',
  size: 24,
  kind: 'line',
  strokeWidth: 1.5,
  draw: ({ line }) => (
    <>
      <path
        d="M8.6 4.1l1.7 3.6a1.2 1.2 0 0 1-.3 1.4L8.6 10.4a11.5 11.5 0 0 0 5 5l1.3-1.4a1.2 1.2 0 0 1 1.4-.3l3.6 1.7a1.2 1.2 0 0 1 .7 1.2c-.2 2-1.9 3.6-4 3.6C9.6 20.2 3.8 14.4 3.8 7.4c0-2.1 1.6-3.8 3.6-4a1.2 1.2 0 0 1 1.2.7Z"
        {...line}
      />
      <path d="M14.5 6.5a4.2 4.2 0 0 1 3 3" {...line} />
      <path d="M15 3.25A7.5 7.5 0 0 1 20.75 9" {...line} />
    </>
  ),
});
