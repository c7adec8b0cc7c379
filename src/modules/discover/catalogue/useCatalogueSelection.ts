import { useState } from 'react';
import { useSearchParams } from 'react-router';
import { ALL_SUB_CATEGORY_KEY_CODE } from '../records/preLoginRecords';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';

/** The category and sub-category that the catalogue shows: first those of the address, then what the visitor taps. */
export function useCatalogueSelection() {
  const { categoriesData, productsData } = usePreLoginDiscoverDataStore();
  const askedKey = useSearchParams()[0].get('category');
  const [chosen, setChosen] = useState<{ key: string | null; subKey?: string }>({ key: askedKey });

  const tabs = categoriesData
    .filter(({ subCategoriesExists }) => subCategoriesExists)
    .map(({ category, title }) => ({ key: category, name: title }));
  const tab = tabs.find(({ key }) => key === chosen.key) ?? tabs[0];
  const { subCategories: subTabs = [], items = [] } =
    productsData.find(({ category }) => category === tab?.key) ?? {};
  const subKey = (subTabs.find(({ key }) => key === chosen.subKey) ?? subTabs[0])?.key ?? '';

  return {
    tabs,
    tab,
    subTabs,
    subKey,
    items: items.filter(({ subCategory }) => subKey === ALL_SUB_CATEGORY_KEY_CODE || subCategory === subKey),
    selectTab: (key: string) => {
      if (key !== tab?.key) setChosen({ key });
    },
    selectSubTab: (next: string) => setChosen({ ...chosen, subKey: next }),
  };
}
