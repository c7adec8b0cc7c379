/*
 * Draws three candlesticks, blue, green and blue. Each is one closed outline holding wick and
 * body, with wicks 4 units wide, bodies 14 wide and 18 units from one candle to the next.
 */
import { createIcon } from './createIcon';

export const HeroTrading = /*#__PURE__*/ createIcon({
  name: 'HeroTrading',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M12 22h4v7h3a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2h-3v8h-4v-8h-3a2 2 0 0 1-2-2v-16a2 2 0 0 1 2-2h3Z"
        fill="#0F7AED"
      />
      <path
        d="M30 8h4v9h3a2 2 0 0 1 2 2v18a2 2 0 0 1-2 2h-3v8h-4v-8h-3a2 2 0 0 1-2-2v-18a2 2 0 0 1 2-2h3Z"
        fill="#38D200"
      />
      <path
        d="M48 6h4v7h3a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2h-3v9h-4v-9h-3a2 2 0 0 1-2-2v-16a2 2 0 0 1 2-2h3Z"
        fill="#0F7AED"
      />
    </>
  ),
});
