import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeLocalStorage } from '@/services/browserStorage';
import { createLatestRequest } from '@/services/session/latestRequest';
import { onSessionEnd } from '@/services/session/sessionNumber';
import {
  catalogueSchema,
  type PreLoginCatalogue,
  type PreLoginCategory,
  type PreLoginCategorySummary,
  type PreLoginLinkGroup,
  type PreLoginOfferGroup,
} from '../records/preLoginRecords';
import { getProductCategories } from '../records/productLookup';
import { checkNonEmptyArr, readFields } from '../records/wireFields';

/** What is kept in local storage, so that the next visit has something to fall back on. */
interface StoredLists {
  productsData: readonly PreLoginCategory[];
  categoriesData: readonly PreLoginCategorySummary[];
  offersData: readonly PreLoginOfferGroup[];
  linksData: readonly PreLoginLinkGroup[];
}

interface CatalogueState extends StoredLists {
  productsDataLoaded: boolean;
  offersDataLoaded: boolean;
  linksDataLoaded: boolean;
  /** Who asked for the request under way: a screen that waits for it, or the phone app. */
  pendingFor: 'screen' | 'host' | undefined;
  errorMsg: string;
}

interface PreLoginDiscoverState extends CatalogueState {
  /** Whether a drawer of promotions is open. */
  isDrawerOpen: boolean;
  setIsDrawerOpen: (isDrawerOpen: boolean) => void;
  /** An answer without products keeps the stored ones. */
  setCatalogue: (catalogue: PreLoginCatalogue) => void;
  /** After a failure, what is stored counts as loaded. */
  fallBackOnStored: (errorMsg: string) => void;
  resetPreLoginDiscoverStore: () => void;
}

const NO_CATALOGUE: CatalogueState = {
  productsData: [],
  categoriesData: [],
  offersData: [],
  linksData: [],
  productsDataLoaded: false,
  offersDataLoaded: false,
  linksDataLoaded: false,
  pendingFor: undefined,
  errorMsg: '',
};

const toLists = ({ products, offers, links }: PreLoginCatalogue): StoredLists => ({
  productsData: products,
  categoriesData: getProductCategories(products),
  offersData: offers,
  linksData: links,
});

const toLoadedFlags = ({ productsData, offersData, linksData }: StoredLists) => ({
  productsDataLoaded: checkNonEmptyArr(productsData),
  offersDataLoaded: checkNonEmptyArr(offersData),
  linksDataLoaded: checkNonEmptyArr(linksData),
});

function readStored(stored: unknown): StoredLists {
  const { productsData: products, offersData: offers, linksData: links } = readFields(stored);
  return toLists(catalogueSchema.parse({ products, offers, links }));
}

export const preLoginRequest = createLatestRequest();

export const usePreLoginDiscoverDataStore = create<PreLoginDiscoverState>()(
  persist(
    (set, get, store) => ({
      ...NO_CATALOGUE,
      isDrawerOpen: false,
      setIsDrawerOpen: (isDrawerOpen) => set({ isDrawerOpen }),
      setCatalogue: (catalogue) => {
        const products = checkNonEmptyArr(catalogue.products) ? catalogue.products : [...get().productsData];
        const lists = toLists({ ...catalogue, products });
        set({ ...lists, ...toLoadedFlags(lists) });
      },
      fallBackOnStored: (errorMsg) => set({ ...toLoadedFlags(get()), errorMsg }),
      resetPreLoginDiscoverStore: () => {
        preLoginRequest.reset();
        set(NO_CATALOGUE);
        store.persist.clearStorage();
      },
    }),
    {
      name: 'pre-login-discover-data-store',
      storage: createJSONStorage(() => safeLocalStorage),
      partialize: ({ offersData, linksData, categoriesData, productsData }): StoredLists => ({
        offersData,
        linksData,
        categoriesData,
        productsData,
      }),
      merge: (stored, current) => ({ ...current, ...readStored(stored) }),
    },
  ),
);

// The store outlives a session, but an answer under way does not: nobody may go on waiting for it.
onSessionEnd(() => {
  const { getState, setState } = usePreLoginDiscoverDataStore;
  if (getState().pendingFor) setState({ pendingFor: undefined });
});
