import { z } from 'zod';
import { listOf, optional, optionalText, text } from './wireFields';

// What the back end answers after the log-in. Fields that no screen reads stay in the records as they came.

const subCategorySchema = z.looseObject({ name: text, code: text });

export const categorySchema = z.looseObject({
  name: text,
  /** Names it in the address of the product list. */
  type: text,
  /** What its products call it, or an app link that takes the place of its list. */
  code: text,
  icon: text,
  'sub-categories': listOf(subCategorySchema),
});

export const productSchema = z.looseObject({
  /** Its name in analytics. */
  product: text,
  title: text,
  description: text,
  benefits: listOf(z.looseObject({ label: text, value: text })),
  tags: listOf(z.looseObject({ label: text })),
  /** The button of the product page. */
  cta: optional(z.looseObject({ title: optionalText, url: optionalText })),
  'product-category': text,
  'product-sub-category': text,
  'product-code': text,
  'product-url': text,
  'product-image': text,
});

const offerLinkSchema = z.looseObject({
  tileTitle: text,
  description: text,
  link: text,
  /** A key of `offerLinkIconMap`, or the address of a picture. */
  firstIcon: text,
});

export const offerLinkGroupSchema = z.looseObject({ title: text, offers: listOf(offerLinkSchema) });

export const widgetSchema = z.looseObject({
  title: text,
  imageURL: text,
  clickThroughURL: text,
  fields: listOf(z.looseObject({ name: text, value: text })),
});

export type DiscoverCategory = z.output<typeof categorySchema>;
export type DiscoverProduct = z.output<typeof productSchema>;
export type OfferLinkData = z.output<typeof offerLinkSchema>;
export type OfferLinkGroupData = z.output<typeof offerLinkGroupSchema>;
export type DiscoverWidget = z.output<typeof widgetSchema>;

/** The value of a widget's field "TemplateName". */
export const WIDGET_TEMPLATE = {
  BANNER: 'template-sustainability-with-solid-bg',
  SINGLE_ACTION: 'template-single-row-with-solid-bg',
} as const;
