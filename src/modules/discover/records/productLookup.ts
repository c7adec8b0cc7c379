/*
 * Shortens visitor categories to summaries and finds single products by their code. The lookups
 * return the first match, or undefined when there is none.
 */
import type { DiscoverProduct } from './postLoginRecords';
import type { PreLoginCategory, PreLoginCategorySummary, PreLoginProduct } from './preLoginRecords';
import { checkNonEmptyArr } from './wireFields';

export function getProductCategories(list: readonly PreLoginCategory[]): PreLoginCategorySummary[] {
  // Leaves out the items; subCategoriesExists is false for an empty list.
  return list.map(({ category, categoryRedirectRoute, icon, title, subCategories }) => ({
    category,
    categoryRedirectRoute,
    subCategoriesExists: checkNonEmptyArr(subCategories),
    icon,
    title,
    subCategories,
  }));
}

export const queryProductByCode = (products: readonly DiscoverProduct[], code: string) =>
  products.find((product) => product['product-code'] === code);

/**
 * A product whose productCode is undefined can never match.
 */
export const queryPreLoginProductByCode = (items: readonly PreLoginProduct[], code: string) =>
  items.find(({ productCode }) => productCode === code);
