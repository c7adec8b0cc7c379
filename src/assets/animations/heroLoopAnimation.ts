import { createHeroCardRecord } from './heroCardRecord';
import { loopPictures } from './heroPictures';

/** Follows `heroIntroAnimation` for as long as the card is shown. */
export const heroLoopAnimation = createHeroCardRecord({
  pictures: loopPictures,
  centre: [801, 518],
  offset: [-850, -540],
});
