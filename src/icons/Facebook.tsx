/*
 * A black disc filling the 45-unit box, with a white rounded square on top that has a letter f cut
 * out.
 */
import { createIcon } from './createIcon';

export const Facebook = /*#__PURE__*/ createIcon({
  name: 'Facebook',
  size: 45,
  kind: 'fixed',
  // The letter is a second subpath; evenodd turns it into a hole, so the black disc shows through.
  draw: () => (
    <>
      <path
        d="M0 22.5a22.5 22.5 0 1 0 45 0a22.5 22.5 0 1 0-45 0Z"
        fill="black"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M16 12h13a4 4 0 0 1 4 4v13a4 4 0 0 1-4 4H16a4 4 0 0 1-4-4V16a4 4 0 0 1 4-4Zm5 18.25h3.25v-6.5H27v-3h-2.75v-1a1.5 1.5 0 0 1 1.5-1.5H27v-3h-1.5A4.25 4.25 0 0 0 21 19.5v1.25h-2.25v3H21Z"
        fill="white"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
