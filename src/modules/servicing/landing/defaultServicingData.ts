/*
 * Holds the built-in groups of the landing: the round buttons and the list of links. Texts are
 * translation keys, not words, and are resolved when the groups are drawn. The ids are more than
 * labels, as other modules choose components and click behaviour by them.
 */
import { bankPages } from '../bankPages';
import type { Service, ServiceCategory, ServiceItem } from '../stores/serviceRecords';

/** The ids of the groups; the landing draws the last two. */
export const LandingSection = {
  POPULAR_LINKS: 'popularLinks',
  DIGITAL_SERVICES: 'digitalServices',
  OTHER_LINKS: 'otherlinks',
} as const;

const DIGITAL = 'pages.landing.sections.digitalServices';
/**
 * Exported because DigitalServicesSection builds the key of the biometric item from it to
 * recognise that item. A change of the name deactivateFaceId has to be made in both places.
 */
export const ITEM_LABELS = `${DIGITAL}.serviceItemsLabel`;
const LINKS = 'pages.landing.sections.otherlinks';

/**
 * The label is the last part of a key: "language" becomes
 * pages.landing.sections.digitalServices.serviceItemsLabel.language. Items are closed to managers
 * unless rmEnable is added, as it is below for the language and the biometric item.
 */
const item = (iconName: string, url: string, label: string): ServiceItem => ({
  iconName,
  url,
  label: `${ITEM_LABELS}.${label}`,
});

/**
 * The id also names the translation, so "fxRates" gives
 * pages.landing.sections.otherlinks.fxRates.title. Renaming one changes its title, and for
 * onlineGuide, disclosure and sorvik also what ServiceCategoryList does with it. The link is
 * either a path of the application or an outside address.
 */
const link = (id: string, leftIcon: string, link: string): ServiceCategory => ({
  id,
  leftIcon,
  link,
  rightIcon: 'CaretRight',
  title: `${LINKS}.${id}.title`,
});

/** The groups of the landing, unless the back end is asked for them. */
export const defaultServicingData: readonly Service[] = [
  {
    id: LandingSection.DIGITAL_SERVICES,
    title: `${DIGITAL}.title`,
    innerTitle: `${DIGITAL}.innerTitle`,
    innerTitleIconName: 'HeroPortfolio3DXA',
    serviceItems: [
      { ...item('TranslateDXA', '/choose-language', 'language'), rmEnable: true },
      item('ShieldCheckDXA', '/login-history', 'loginSecurityReview'),
      item('NoteScrollDXA', '/statement-language', 'changeStatementLanguage'),
      item('UserSquareDXA', '/manage-cif', 'manageCIFs'),
      item('ChatCircleTextDXA', '/manage-subscriptions', 'manageSubscriptions'),
      item('BellSimpleDXA', '/alerts/manage', 'manageAlerts'),
      item('LockKeyDXA', '/change-password', 'changeMima'),
      { ...item('FaceIDDXA', '/deactivate-biometric', 'deactivateFaceId'), rmEnable: true },
    ],
  },
  {
    id: LandingSection.OTHER_LINKS,
    title: `${LINKS}.sectionTitle`,
    leftIcon: 'UsefulLinks',
    categories: [
      link('onlineGuide', 'OnlineGuide', bankPages.mobileGuide),
      link('fxRates', 'FXRates', '/fxRates'),
      link('sorvik', 'SorvikTransfer', '/sorvik'),
      link('termOfUse', 'TermOfUse', bankPages.userAgreement),
      link('securityTips', 'SecurityTips', bankPages.securityTips),
      link('fightingFraud', 'FightingFraud', bankPages.fightingFraud),
      link('contactUs', 'ContactUs', bankPages.contact),
      link('disclosure', 'Disclosure', bankPages.resources),
      link('sustainability', 'ESG', bankPages.sustainability),
      link('privateBanking', 'HouseLine', bankPages.home),
    ],
  },
];
