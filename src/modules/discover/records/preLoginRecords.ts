import { z } from 'zod';
import type { OfferFeedback } from '@/modules/shared/offer-feedback/offerRecords';
import { isFields } from '@/services/unknownValues';
import { entriesOf, listOf, optional, optionalText, text } from './wireFields';

// The catalogue for visitors, as it is answered and stored. Fields that no screen reads stay as they came.

/** The key of the tab that shows everything. A list of tabs need not have it. */
export const ALL_SUB_CATEGORY_KEY_CODE = '*';

export const ProductModule = { Default: 'default', Mortgage: 'mortgage' } as const;

export const OFFER_LINK_MODULE = {
  BENEFIT_CARD: 'benefit-card',
  PRIVILEGE_CARD: 'privileges-promotions',
} as const;

const tabSchema = z.looseObject({ key: text, name: text });
const ctaSchema = optional(z.looseObject({ title: text, link: text }));

const benefitSchema = z.looseObject({
  topText: text,
  /** The note is markup. */
  middleItem: optional(
    z.looseObject({ prefix: text, primary: text, suffix: text, secondary: text, note: text }),
  ),
  bottomText: text,
});

const productSchema = z.looseObject({
  title: text,
  titleImage: text,
  subCategory: text,
  /** A `ProductModule`. */
  module: text,
  /** The card's button, and the product page. */
  cardLevelCta: ctaSchema,
  /** The button of the product page. */
  pageLevelCta: ctaSchema,
  tags: listOf(z.looseObject({ label: text })),
  benefits: listOf(benefitSchema),
  /** The message is markup. */
  offer: optional(z.looseObject({ image: optionalText, title: optionalText, message: optionalText })),
  productCode: optionalText,
});

const categorySchema = z.looseObject({
  title: text,
  icon: text,
  /** Names it in the address of the catalogue. */
  category: text,
  categoryRedirectRoute: text,
  subCategories: listOf(tabSchema),
  items: listOf(productSchema),
});

const bannerSchema = z.looseObject({
  image: text,
  link: text,
  feedback: optional(z.custom<OfferFeedback>(isFields)),
});

const promotionSchema = z.looseObject({
  image: text,
  title: text,
  description: text,
  activityTime: text,
  category: optionalText,
  tag: optional(z.looseObject({ text, color: optionalText })),
  cardLevelCta: ctaSchema,
  pageLevelCta: ctaSchema,
});

/** Groups of other kinds are not shown. */
const offerGroupSchema = z.discriminatedUnion('module', [
  z.looseObject({
    module: z.literal(OFFER_LINK_MODULE.BENEFIT_CARD),
    title: text,
    items: listOf(bannerSchema),
  }),
  z.looseObject({
    module: z.literal(OFFER_LINK_MODULE.PRIVILEGE_CARD),
    title: text,
    items: listOf(promotionSchema),
    displayCount: optional(z.number()),
    categories: optional(entriesOf(tabSchema)),
  }),
]);

const linkGroupSchema = z.looseObject({
  title: text,
  items: listOf(z.looseObject({ title: text, leadingIcon: text, link: text })),
});

export const catalogueSchema = z.object({
  products: listOf(categorySchema),
  offers: listOf(offerGroupSchema),
  links: listOf(linkGroupSchema),
});

export type PreLoginCatalogue = z.output<typeof catalogueSchema>;
export type PreLoginTab = z.output<typeof tabSchema>;
export type PreLoginBenefit = z.output<typeof benefitSchema>;
export type PreLoginProduct = z.output<typeof productSchema>;
export type PreLoginCategory = z.output<typeof categorySchema>;
export type Banner = z.output<typeof bannerSchema>;
export type Promotion = z.output<typeof promotionSchema>;
export type PreLoginOfferGroup = z.output<typeof offerGroupSchema>;
export type PromotionGroup = Extract<PreLoginOfferGroup, { module: typeof OFFER_LINK_MODULE.PRIVILEGE_CARD }>;
export type PreLoginLinkGroup = z.output<typeof linkGroupSchema>;

export interface PreLoginCategorySummary
  extends Pick<PreLoginCategory, 'category' | 'categoryRedirectRoute' | 'icon' | 'title' | 'subCategories'> {
  subCategoriesExists: boolean;
}
