/*
 * A blue mailbox on a green post, with an arched door and a flag cut out.
 */
import { createIcon } from './createIcon';

export const HeroMail = /*#__PURE__*/ createIcon({
  name: 'HeroMail',
  size: 64,
  kind: 'fixed',
  // Both cutouts are wound against the body's outline, which keeps them open under the default
  // nonzero fill.
  draw: () => (
    <>
      <path d="M31 48a1 1 0 0 1 1-1h7a1 1 0 0 1 1 1v8.5a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2z" fill="#38D200" />
      <rect x="5.5" y="37" width="12" height="7" rx="3.5" fill="#0F7AED" />
      <path
        d="M14 23.5a18 18 0 0 1 18-18h7a18 18 0 0 1 18 18V40a4 4 0 0 1-4 4H14zM27.75 16A6.75 6.75 0 0 0 21 22.75V33a1 1 0 0 0 1 1h11.5a1 1 0 0 0 1-1V22.75A6.75 6.75 0 0 0 27.75 16M43 15.5a2 2 0 0 0-2 2V32a2 2 0 1 0 4 0v-9h4a2 2 0 0 0 2-2v-3.5a2 2 0 0 0-2-2z"
        fill="#0F7AED"
      />
    </>
  ),
});
