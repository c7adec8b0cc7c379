/*
 * Checks how buildBanner turns offers into slides: which type wins, which offer fills which tile,
 * and what stands in when there are no offers.
 */
import { expect, it } from 'vitest';
import type { HoldingOffersData } from '../../api';
import { ENGLISH_TEXTS } from '../../locales/offersLocales';
import { type BannerType, buildBanner } from './slides';

const build = (offers: Partial<HoldingOffersData>, fallbackType: BannerType) =>
  buildBanner(offers, { fallbackType, texts: ENGLISH_TEXTS.holdingBanner, introAnimation: false });

/**
 * Three offers in two groups. The last has no fields at all and still becomes a slide, with an
 * empty title.
 */
const hero = [{ offers: [{ title: 'A' }, { title: 'B', primaryCta: { link: '/b' } }] }, { offers: [{}] }];

it('fills each tile with the first offer of its placement, and leaves the hero offers out', () => {
  const place = (title: string, placement: string) => ({ title, feedback: { placement } });
  const offers = [place('1', 'content_bento'), place('2', 'content_bento'), place('3', 'engagement_bento')];
  const { bannerType, carouselData } = build({ bento: [{ type: 'vertical_bento', offers }], hero }, 'hero');
  expect(bannerType).toBe('bento');
  // Tiles follow the order sales, engagement, content, whatever the order of the offers. No offer
  // is for sales; "1" comes before "2" and takes the content tile.
  expect(carouselData).toMatchObject([{ bentoCards: [{}, { title: '3', link: '' }, { title: '1' }] }]);
});

it.each([
  ['a slide of each hero offer', hero, 'bento', [{ title: 'A' }, { ctaLink: '/b' }, { title: '' }]],
  ['no slide of empty groups', [{ offers: [] }], 'hero', []],
  ['the default hero slide', [], 'hero', [{ title: 'Welcome to our DE Dazuvi App' }]],
  ['the default tiles', [], 'bento', [{ bentoCards: [{ link: 'duradaze://discover' }, {}, {}] }]],
] as const)('makes %s', (_, groups, fallbackType, slides) => {
  // The fallback type counts only without any groups: the first case passes "bento" and still gets
  // hero slides. A group without offers is still a group, so it yields no slides and no default.
  expect(build({ bento: [], hero: groups }, fallbackType).carouselData).toMatchObject(slides);
});
