import { DISCOVER_CALLS } from '../api';
import {
  categorySchema,
  offerLinkGroupSchema,
  productSchema,
  widgetSchema,
} from '../records/postLoginRecords';
import { listOf, readFields } from '../records/wireFields';
import { offerLinkRequest, useOfferLinkStore } from '../stores/useOfferLinkStore';
import { productRequest, useProductStore } from '../stores/useProductStore';
import { useWidgetStore, widgetRequest } from '../stores/useWidgetStore';
import { type ListSource, useDiscoverList } from './useDiscoverList';

function keepUnlessEmpty<Entry>(list: Entry[], keep: (list: Entry[]) => void): boolean {
  if (list.length > 0) keep(list);
  return list.length > 0;
}

const PRODUCTS: ListSource = {
  call: DISCOVER_CALLS.products,
  store: useProductStore,
  request: productRequest,
  keep: ({ products, categories }) =>
    keepUnlessEmpty(listOf(categorySchema).parse(categories), (categoryData) =>
      useProductStore.getState().setProductData(listOf(productSchema).parse(products), categoryData),
    ),
  failureLine: 'Error fetching Discover products & categories:',
};

const OFFER_LINKS: ListSource = {
  call: DISCOVER_CALLS.offerLinks,
  store: useOfferLinkStore,
  request: offerLinkRequest,
  keep: ({ discover }) =>
    keepUnlessEmpty(
      listOf(offerLinkGroupSchema).parse(readFields(discover).details),
      useOfferLinkStore.getState().setOfferLinkData,
    ),
  failureLine: 'Error fetching Discover offer links:',
};

const WIDGETS: ListSource = {
  call: DISCOVER_CALLS.widgets,
  store: useWidgetStore,
  request: widgetRequest,
  keep: ({ offers }) =>
    keepUnlessEmpty(listOf(widgetSchema).parse(offers), useWidgetStore.getState().setWidgetData),
  failureLine: 'Error fetching Discover widget data:',
};

export function useGetProductsCategories() {
  const { fetchList: getProductsCategories, ...state } = useDiscoverList(PRODUCTS);
  return { ...state, getProductsCategories };
}

export function useGetOfferLinks() {
  const { fetchList: getOfferLinks, ...state } = useDiscoverList(OFFER_LINKS);
  return { ...state, getOfferLinks };
}

export function useGetWidgetData() {
  const { fetchList: getWidgetData, ...state } = useDiscoverList(WIDGETS);
  return { ...state, getWidgetData };
}
