/*
 * A yuan sign between two circling arrows.
 */
import { createIcon } from './createIcon';

export const HeroCNYConversion = /*#__PURE__*/ createIcon({
  name: 'HeroCNYConversion',
  size: 64,
  kind: 'fixed',
  // The lower arrow is the upper one turned half round about (32, 32): its start (9.5, 36) becomes
  // (54.5, 28), so change both together.
  draw: () => (
    <>
      <path d="m24 20 8 11 8-11M32 31v16M24 33h16M24 40.5h16" stroke="#0F7AED" strokeWidth="5" />
      <path d="M9.5 36A23 23 0 0 1 45 13" stroke="#38D200" strokeWidth="6" />
      <path d="M54.5 28A23 23 0 0 1 19 51" stroke="#38D200" strokeWidth="6" />
      <path d="m44 5 11 9.5L42 21Z" fill="#38D200" />
      <path d="M20 59 9 49.5 22 43Z" fill="#38D200" />
    </>
  ),
});
