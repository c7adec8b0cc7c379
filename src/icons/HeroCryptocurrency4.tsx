/*
 * A large blue coin with a hexagonal hole and a small green one with a diamond hole.
 */
import { createIcon } from './createIcon';

export const HeroCryptocurrency4 = /*#__PURE__*/ createIcon({
  name: 'HeroCryptocurrency4',
  size: 64,
  kind: 'fixed',
  // The bite has radius 15.5 around (46, 46), 3.5 more than the green coin.
  draw: () => (
    <>
      <path
        d="M47.69 30.59A15.5 15.5 0 0 0 30.59 47.69A21 21 0 1 1 47.69 30.59ZM25.0 16.0L32.8 20.5L32.8 29.5L25.0 34.0L17.2 29.5L17.2 20.5Z"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M34 46a12 12 0 1 0 24 0a12 12 0 1 0-24 0ZM46 40l6 6-6 6-6-6Z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
