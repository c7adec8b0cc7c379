import type { DiscoverCategory, DiscoverProduct } from '../records/postLoginRecords';

export interface SubTab {
  name: string;
  code: string;
}

export interface ProductGroup {
  /** Absent in a category that is not divided. */
  label?: string;
  products: DiscoverProduct[];
}

/** No sub-category has this code. */
const ALL_CODE = '*all*';

/** All, the sub-categories, Others; none for a category that is not divided. */
export function listSubTabs(
  category: DiscoverCategory | undefined,
  names: { all: string; others: string },
): SubTab[] {
  const subCategories = category?.['sub-categories'] ?? [];
  if (subCategories.length === 0) return [];
  return [{ name: names.all, code: ALL_CODE }, ...subCategories, { name: names.others, code: '' }];
}

export const productsOfCategory = (
  products: readonly DiscoverProduct[],
  category: DiscoverCategory | undefined,
) => products.filter((product) => product['product-category'] === category?.code);

const productsOfSubTab = (products: readonly DiscoverProduct[], { code }: SubTab) =>
  products.filter((product) => product['product-sub-category'] === code);

/** Of a category's sub-tabs, All and those that have products. */
export const filterSubCategoryForTabBar = (
  products: readonly DiscoverProduct[],
  subTabs: readonly SubTab[],
) => subTabs.filter((tab) => tab.code === ALL_CODE || productsOfSubTab(products, tab).length > 0);

/** A category's products as the list shows them under one sub-tab; no group is empty. */
export function groupProducts(
  products: readonly DiscoverProduct[],
  subTabs: readonly SubTab[],
  selected: SubTab | undefined,
): ProductGroup[] {
  const groups = selected
    ? subTabs
        .filter(({ code }) => selected.code === ALL_CODE || code === selected.code)
        .map((tab) => ({ label: tab.name, products: productsOfSubTab(products, tab) }))
    : [{ products: [...products] }];
  return groups.filter((group) => group.products.length > 0);
}
