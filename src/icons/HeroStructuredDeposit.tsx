/*
 * Draws a blue three-quarter ring whose open quarter holds three green bars, growing downwards
 * from 7 to 15 to 23 units wide.
 */
import { createIcon } from './createIcon';

export const HeroStructuredDeposit = /*#__PURE__*/ createIcon({
  name: 'HeroStructuredDeposit',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M29 11a24 24 0 1 0 24 24H41.5a12.5 12.5 0 1 1-12.5-12.5Z" fill="#0F7AED" />
      <path d="M35 8h5a2 2 0 0 1 2 2v4h-7Z" fill="#38D200" />
      <path d="M35 16h13a2 2 0 0 1 2 2v4H35Z" fill="#38D200" />
      <path d="M35 24h21a2 2 0 0 1 2 2v4H35Z" fill="#38D200" />
    </>
  ),
});
