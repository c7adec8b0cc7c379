/*
 * An umbrella with a green canopy and a blue handle.
 */
import { createIcon } from './createIcon';

export const HeroInsurance = /*#__PURE__*/ createIcon({
  name: 'HeroInsurance',
  size: 64,
  kind: 'fixed',
  // Hook, tip and shaft overlap by 0.2 units, for example y 46.5 against 46.7, which hides the
  // seams.
  draw: () => (
    <>
      <path
        d="M5.77 29.21a26.5 26.5 0 0 1 52.46 0c.18 1.25-1.04 2.18-2.25 1.82a83.3 83.3 0 0 0-47.96 0c-1.2.36-2.43-.57-2.25-1.82"
        fill="#38D200"
      />
      <path d="M35 46.5a12 12 0 0 1-12 12 3 3 0 1 1 0-6 6 6 0 0 0 6-6 3 3 0 1 1 6 0" fill="#0473EA" />
      <path d="M29 35.2a3 3 0 1 1 6 0z" fill="#0473EA" />
      <path d="M29 35h6v11.7h-6z" fill="#0473EA" />
    </>
  ),
});
