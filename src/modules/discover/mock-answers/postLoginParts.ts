/*
 * Builds the pieces that post-login answers are put together from: categories, a group of service
 * links, and the fields of widgets. The builders take short arguments and fill in the constant
 * parts, so that a catalogue states just what differs.
 */
import { WIDGET_TEMPLATE } from '../records/postLoginRecords';
import { toSlug, webPage } from './links';
import { type Glyph, icon } from './pictures';

/** `subCategories` gives each one's name by its code. */
export function category(
  name: string,
  type: string,
  code: string,
  glyph: Glyph,
  subCategories?: Record<string, string>,
) {
  // Sub-categories of the type inv get an empty icon, while the category itself keeps its own.
  const subIcon = type === 'inv' ? '' : icon(glyph);
  // Without sub-categories the key is left out altogether, since spreading undefined adds nothing.
  // A code such as SAV also gives the type, as sav.
  return {
    name,
    type,
    code,
    icon: icon(glyph),
    ...(subCategories && {
      'sub-categories': Object.entries(subCategories).map(([subCode, subName]) => ({
        name: subName,
        type: subCode.toLowerCase(),
        code: subCode,
        icon: subIcon,
      })),
    }),
  };
}

export function offerLinks(
  title: string,
  links: [tileTitle: string, firstIcon: string, taggingId: string][],
) {
  // The tagging id serves twice, as the id and as the last part of the address.
  const offers = links.map(([tileTitle, firstIcon, taggingId]) => ({
    enabled: true,
    jumpFlag: 'webview',
    firstIcon,
    tileTitle,
    endIcon: 'arrowRightUp',
    link: webPage(`services/${toSlug(taggingId)}`),
    taggingId,
  }));
  return { discover: { dataFromQJD: true, details: [{ title, enabled: true, type: 'recommend', offers }] } };
}

const toFields = (values: Record<string, string>) =>
  Object.entries(values).map(([name, value]) => ({ name, value }));

/**
 * The spread at the end adds Variable1 to Variable6, all empty.
 */
export const singleActionFields = (message: string) =>
  toFields({
    TemplateMessage: message,
    TemplateName: WIDGET_TEMPLATE.SINGLE_ACTION,
    Disclaimer: '',
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((number) => [`Variable${number}`, ''])),
  });

export const bannerFields = (message: string) =>
  toFields({
    TemplateMessage: message,
    Rate: '0.',
    assetclassname: '',
    currenthouseview: '',
    houseviewchangetype: '',
    Tenure: '0.',
    Promo_cd: '',
    AccType: '',
    AccountCode: '',
    productCode: 'N',
    productCategory: 'CASA',
    content: 'CRM',
    TemplateName: WIDGET_TEMPLATE.BANNER,
  });
