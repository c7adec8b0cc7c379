/*
 * Works out which category, sub-tab and product groups the list shows. Only the taps are state;
 * the rest is derived on each render from the taps, the address and the product store, so late
 * data needs no syncing. A selected category whose code is an app link is followed instead of
 * listed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate, useSearchParams } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { usePageView } from '../analytics/usePageView';
import { isAppLink } from '../common/appLink';
import type { DiscoverCategory } from '../records/postLoginRecords';
import { useProductStore } from '../stores/useProductStore';
import {
  filterSubCategoryForTabBar,
  groupProducts,
  listSubTabs,
  productsOfCategory,
  type SubTab,
} from './groupProducts';

/** The category and sub-tab that the list shows: first those of the address, then what the client taps. */
export function useProductSelection() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.product-list-in' });
  const { goto } = useRouterDirection(useNavigate());
  const askedType = useSearchParams()[0].get('category');
  const { categoryData, productData } = useProductStore();
  const [tapped, setTapped] = useState<{ category?: DiscoverCategory | undefined; subCode?: string }>({});

  // Stays undefined while the store has no categories; the sub-tabs and the page view allow for
  // that.
  const category = tapped.category ?? categoryData.find(({ type }) => type === askedType) ?? categoryData[0];
  const subTabs = listSubTabs(category, { all: t('filter-all'), others: t('filter-others') });
  // A subCode of undefined matches no tab and falls to the first, All, whereas '' is a real
  // choice: Others.
  const subTab = subTabs.find(({ code }) => code === tapped.subCode) ?? subTabs[0];
  const products = productsOfCategory(productData, category);

  // Remembers the category last handled, so an effect that runs again for it does not navigate
  // twice.
  const followed = useRef<DiscoverCategory>(undefined);
  const followLink = useEffectEvent((selected: DiscoverCategory | undefined) => {
    if (selected === followed.current) return;
    followed.current = selected;
    // An address that only leads on must not stay in the history, or the way back would end here again.
    if (selected && isAppLink(selected.code)) goto(selected.code, { replace: !tapped.category });
  });
  useEffect(() => followLink(category), [category]);

  usePageView(category && { primaryCategory: category.name, subCategory: subTab?.name });

  return {
    category,
    subTab,
    subTabs: filterSubCategoryForTabBar(products, subTabs),
    groups: groupProducts(products, subTabs, subTab),
    // Leaving out subCode puts a new category back on All; tapping the current one keeps its
    // sub-tab.
    selectCategory: (next: DiscoverCategory) => {
      if (next !== category) setTapped({ category: next });
    },
    // The category is stored too, because setTapped replaces the whole object.
    selectSubTab: ({ code }: SubTab) => setTapped({ category, subCode: code }),
  };
}
