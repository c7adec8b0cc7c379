/*
 * Draws a pale yellow padlock with a tick cut out of its body. The tick winds against the body's
 * outline, which makes it a hole under the default nonzero fill rule.
 */
import { createIcon } from './createIcon';

export const LockIconColored = /*#__PURE__*/ createIcon({
  name: 'LockIconColored',
  size: [30, 41],
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M4.5 15v-5a10 10 0 0 1 20 0v5h-6v-5a4 4 0 0 0-8 0v5Z"
        fill="#F7ECB5"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M4 19h22a4 4 0 0 1 4 4v14a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V23a4 4 0 0 1 4-4ZM8.29 31.27L13.58 36.25L22.04 26.94L19.96 25.06L13.42 32.25L10.21 29.23Z"
        fill="#F7ECB5"
      />
    </>
  ),
});
