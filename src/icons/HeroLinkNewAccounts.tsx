/*
 * A blue person with a green plus sign, on a box of 49 by 48.
 */
import { createIcon } from './createIcon';

export const HeroLinkNewAccounts = /*#__PURE__*/ createIcon({
  name: 'HeroLinkNewAccounts',
  size: [49, 48],
  kind: 'fixed',
  // The plus is 12 units across and centred on (34.5, 33.5); the shoulders curve inwards on that
  // side to leave it room.
  draw: () => (
    <>
      <path
        d="M14 15a7 7 0 1 1 14 0 7 7 0 0 1-14 0M8.06 38.2C8.63 29.28 13.49 24 21 24q3.42.01 6.04 1.4c.47.25.51.89.15 1.28a10 10 0 0 0-1.3 11.9c.35.6-.04 1.42-.73 1.42H9.8c-1 0-1.8-.8-1.74-1.8"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M30.5 35.5a2 2 0 1 1 0-4h2v-2a2 2 0 1 1 4 0v2h2a2 2 0 1 1 0 4h-2v2a2 2 0 1 1-4 0v-2z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
