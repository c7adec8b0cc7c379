/*
 * A pie chart with a blue three-quarter ring and a detached green quarter.
 */
import { createIcon } from './createIcon';

export const HeroPortfolio = /*#__PURE__*/ createIcon({
  name: 'HeroPortfolio',
  size: 64,
  kind: 'fixed',
  // The ring is centred on (30, 34), the quarter on (34, 30), which pulls it 4 units out each way.
  draw: () => (
    <>
      <path
        d="M53.97 35.2A24 24 0 1 1 28.8 10.03c.66-.03 1.2.5 1.2 1.17v8.6c0 .66-.54 1.2-1.2 1.25A13 13 0 1 0 42.95 35.2c.06-.66.59-1.2 1.25-1.2h8.6c.66 0 1.2.54 1.17 1.2"
        fill="#0F7AED"
      />
      <path
        d="M35.5 6.05A24 24 0 0 1 57.95 28.5c.05.83-.62 1.5-1.45 1.5h-21a1.5 1.5 0 0 1-1.5-1.5v-21c0-.83.67-1.5 1.5-1.45"
        fill="#38D200"
      />
    </>
  ),
});
