import type { DiscoverProduct } from '../../records/postLoginRecords';

/** A value also begins the analytics id of a card. */
export const ProductCardMode = {
  Benefit: 'benefitCard',
  BenefitWithImg: 'benefitImageCard',
  Describe: 'describeCard',
  Default: 'defaultCard',
} as const;
export type ProductCardMode = (typeof ProductCardMode)[keyof typeof ProductCardMode];

/** The look that suits what a product has to tell. */
export function handleCardMode({ benefits, 'product-image': picture }: DiscoverProduct): ProductCardMode {
  if (benefits.length >= 2) return picture ? ProductCardMode.BenefitWithImg : ProductCardMode.Benefit;
  return benefits[0]?.label ? ProductCardMode.Default : ProductCardMode.Describe;
}

/** The tags to show, each once. */
export const formatTags = (tags: DiscoverProduct['tags']) =>
  [...new Set(tags.map(({ label }) => label))].filter(Boolean);

export const NUMBER_REGEX = /(\d+(?:[.,]\d+)*)/;

/** Cuts a value such as "up to 7.25%" into its numbers and the texts between them. */
export const formatNumber = (value: string) => value.split(NUMBER_REGEX).filter(Boolean);
