/*
 * Holds the sample records that the sections page hands to the invest sections. The records share
 * one item type, and their style, link and drawer fields vary so that one list brings several
 * layouts on the page. Actions, insurance and help are constants, while the wealth needs are built
 * on each call.
 */
import { locatePicture } from '@/modules/invest/mockCatalogue';
import type { WealthNeedsEntry } from '@/modules/invest/sections/WealthNeedsEntryList';
import type { InvestSectionItem } from '@/modules/invest/stores/InvestSectionItem';

/**
 * Counted from the module's path /landing/invest, this leads to /landing/invest/sections/tavn, the
 * route on which the invest page shows the waiting partner.
 */
const PARTNER = '/sections/tavn';

/**
 * The insurance action has the word "drawer" in place of a path and brings the drawer's rows with
 * it. The last record alone has a header and no icon.
 */
export const ACTIONS: readonly InvestSectionItem[] = [
  { title: 'Mutual Funds', icon: 'MutualFunds', link: '/tarsel-content-list' },
  { title: 'Equities', icon: 'Equities', link: '/landing/invest' },
  { title: 'Bonds', icon: 'HeroBond', link: '/tarsel-content-list' },
  {
    title: 'Insurance',
    icon: 'Insurance',
    link: 'drawer',
    drawer: [
      { style: 'header', title: 'What would you like to do?' },
      { style: 'link', title: 'See my policies', icon: 'HeroInsurance', link: PARTNER },
      {
        style: 'link',
        title: 'Read about protection',
        icon: 'HeroHome',
        link: '/wealth-needs-content-list?filterType=protect',
      },
      {
        style: 'text',
        description: 'Policies are underwritten by our <b>insurance partner</b>.\nTerms apply.',
      },
    ],
  },
  {
    header: 'Your Wealth Profile',
    title: 'Balanced',
    description: 'View your profile',
    link: '/wealth-needs-content-list',
  },
];

export const INSURANCE: readonly InvestSectionItem[] = [
  { style: 'header', title: 'Your insurance' },
  {
    style: 'card',
    title: 'Whole life plan',
    status: 'In force',
    description: 'Next premium on 1 March',
    icon: 'Insurance',
    link: PARTNER,
  },
  { style: 'link', title: 'Looking for more cover?', description: 'Apply now', link: PARTNER },
  { style: 'button', title: 'Home cover', icon: 'HeroHome', link: PARTNER },
  { style: 'button', title: 'Savings plans', icon: 'HeroGrowth3', link: PARTNER },
];

/**
 * These texts contain markup and a line break, so they show how a section treats both.
 */
export const HELP: readonly InvestSectionItem[] = [
  { style: 'header', title: 'Need help?' },
  { style: 'icon', icon: 'HeroContactcentre' },
  {
    style: 'text',
    description: 'Call us on <a href="tel:+85255550100">+852 5555 0100</a>.\nWe answer day and night.',
  },
  { style: 'text', description: 'Or ask your <b>Private Banker</b> to call you back.' },
];

/**
 * Being a function, it looks up the pictures when the sections page renders and not on import.
 * Each call returns a new array, so callers can't change one another's records.
 */
export const createWealthNeeds = (): WealthNeedsEntry[] => [
  { name: 'Grow your wealth', type: 'grow', image: locatePicture('chart'), 'tile-type': 'Long' },
  { name: 'Protect', type: 'protect', image: locatePicture('sail') },
  { name: 'Pass on', type: 'pass-on', image: locatePicture('tree') },
];
