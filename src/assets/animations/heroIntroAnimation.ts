import { createHeroCardRecord } from './heroCardRecord';
import { introPictures } from './heroPictures';

/** Played once when the net-worth card is first drawn. */
export const heroIntroAnimation = createHeroCardRecord({
  pictures: introPictures,
  centre: [771, 518],
  offset: [-816, -530],
});
