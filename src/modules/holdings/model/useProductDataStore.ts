import type { ReactNode } from 'react';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeLocalStorage } from '@/services/browserStorage';
import { ModuleName } from '@/services/configuration/moduleName';
import { resolveConfigEntry } from '@/services/environment/configEntry';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';
import type { InvestmentRecord, RmCifViewResponse, TransactionRecord } from '../api';
import type { AccountDetail, InvestmentProduct, ProductData, ProductGroupItem } from './ProductData';

/** The page that lies over the home. */
export const L2Page = { NONE: '', DETAIL: 'detail', INVEST_DETAIL: 'invest-detail' } as const;
export type L2Page = (typeof L2Page)[keyof typeof L2Page];

/** The load of the holdings, whoever began it. */
export const productDataRequest = createLatestRequest();

/** What a dialog of the module tells; without any text there is none. */
export interface DialogData {
  icon?: ReactNode;
  title?: ReactNode;
  content?: ReactNode;
}

/** A short word at the foot of the page; without a text there is none. */
export interface ToastContent {
  text?: string;
  icon?: 'CopySimple';
}

/** The instruments of the class that was asked for last. */
interface InvestProductGroupDetail {
  investList?: readonly InvestmentRecord[];
}

/** The lists of the selected portfolio. */
interface GroupDetails {
  investProductGroupDetail: InvestProductGroupDetail;
  cashGroupDetail: readonly AccountDetail[];
  loanGroupDetail: readonly AccountDetail[];
  mortgageGroupDetail: readonly AccountDetail[];
  letterOfCreditGuaranteesGroupDetail: readonly AccountDetail[];
  /** By holding group or investment class. */
  groupDetailStatus: Readonly<Record<string, LoadStatus | undefined>>;
}

interface ClientData extends GroupDetails {
  /** The figures are masked. */
  isPrivacyMode: boolean;
  /** Without any field until the holdings are loaded. */
  productData: Partial<ProductData>;
  productDataLoaded: boolean;
  /** Of the newest load; holdings that are there stay in view while it runs. */
  productDataStatus: LoadStatus | undefined;
  /** The back end's code or text for a failed load; often empty. */
  productDataError: string;
  /** Of relationship managers alone. */
  rmCifView: RmCifViewResponse;
  /** What the page over the home is about: an account or an investment class. */
  selectProduct: Partial<AccountDetail> & Partial<InvestmentProduct>;
  selectProductGroup: Partial<ProductGroupItem>;
  /** The transaction that was pressed last. */
  selectHistory: Partial<TransactionRecord>;
  l2Page: L2Page;
  /** By holding group, and "portfolioPerformance". */
  groupExpanded: Readonly<Record<string, boolean | undefined>>;
  tooltipData: DialogData;
  toastContent: ToastContent;
  /** Until the phone app says that the client has seen the introduction to multi-currency accounts. */
  shallShowMCAIntro: boolean;
}

interface ProductDataState extends ClientData {
  /** Outlives the client's session. */
  dialogData: DialogData;
  setPrivacyMode: (isPrivacyMode: boolean) => void;
  /** The lists of another portfolio go with it, and so does the page over the home. */
  setProductData: (productData: Partial<ProductData>) => void;
  setProductDataLoaded: (productDataLoaded: boolean) => void;
  setProductDataStatus: (status: LoadStatus | undefined, error?: string) => void;
  setRmCifView: (rmCifView: RmCifViewResponse) => void;
  setInvestProductGroupDetail: (detail: InvestProductGroupDetail) => void;
  setCashGroupDetail: (cashGroupDetail: readonly AccountDetail[]) => void;
  setLoanGroupDetail: (loanGroupDetail: readonly AccountDetail[]) => void;
  setMortgageGroupDetail: (mortgageGroupDetail: readonly AccountDetail[]) => void;
  setLetterOfCreditGuaranteesGroupDetail: (detail: readonly AccountDetail[]) => void;
  setGroupDetailStatus: (group: string, status: LoadStatus) => void;
  setSelectProduct: (selectProduct: ClientData['selectProduct']) => void;
  setProductGroup: (selectProductGroup: ClientData['selectProductGroup']) => void;
  setSelectHistory: (selectHistory: TransactionRecord) => void;
  setL2Page: (l2Page: L2Page) => void;
  /** Without a choice the home decides. */
  setGroupExpanded: (group: string, expanded: boolean | undefined) => void;
  setTooltipData: (tooltipData: DialogData) => void;
  setToastContent: (toastContent: ToastContent) => void;
  setShallShowMCAIntro: (shallShowMCAIntro: boolean) => void;
  setDialogData: (dialogData: DialogData) => void;
  resetProductStore: () => void;
}

const noDetails: GroupDetails = {
  investProductGroupDetail: {},
  cashGroupDetail: [],
  loanGroupDetail: [],
  mortgageGroupDetail: [],
  letterOfCreditGuaranteesGroupDetail: [],
  groupDetailStatus: {},
};

const initialData: ClientData = {
  ...noDetails,
  isPrivacyMode: false,
  productData: {},
  productDataLoaded: false,
  productDataStatus: undefined,
  productDataError: '',
  rmCifView: {},
  selectProduct: {},
  selectProductGroup: {},
  selectHistory: {},
  l2Page: L2Page.NONE,
  groupExpanded: {},
  tooltipData: {},
  toastContent: {},
  shallShowMCAIntro: true,
};

/**
 * The client's holdings and how he looks at them. Of all this, local storage keeps the fields that the configuration
 * lists, and nothing before the configuration is known.
 */
export const useProductDataStore = create<ProductDataState>()(
  persist(
    (set) => ({
      ...initialData,
      dialogData: {},
      setPrivacyMode: (isPrivacyMode) => set({ isPrivacyMode }),
      setProductData: (productData) =>
        set(({ productData: { selectedPortfolioKey } }) =>
          productData.selectedPortfolioKey === selectedPortfolioKey
            ? { productData }
            : { productData, ...noDetails, l2Page: L2Page.NONE },
        ),
      setProductDataLoaded: (productDataLoaded) => set({ productDataLoaded }),
      setProductDataStatus: (productDataStatus, productDataError = '') =>
        set({ productDataStatus, productDataError }),
      setRmCifView: (rmCifView) => set({ rmCifView }),
      setInvestProductGroupDetail: (investProductGroupDetail) => set({ investProductGroupDetail }),
      setCashGroupDetail: (cashGroupDetail) => set({ cashGroupDetail }),
      setLoanGroupDetail: (loanGroupDetail) => set({ loanGroupDetail }),
      setMortgageGroupDetail: (mortgageGroupDetail) => set({ mortgageGroupDetail }),
      setLetterOfCreditGuaranteesGroupDetail: (letterOfCreditGuaranteesGroupDetail) =>
        set({ letterOfCreditGuaranteesGroupDetail }),
      setGroupDetailStatus: (group, status) =>
        set(({ groupDetailStatus }) => ({ groupDetailStatus: { ...groupDetailStatus, [group]: status } })),
      setSelectProduct: (selectProduct) => set({ selectProduct }),
      setProductGroup: (selectProductGroup) => set({ selectProductGroup }),
      setSelectHistory: (selectHistory) => set({ selectHistory }),
      setL2Page: (l2Page) => set({ l2Page }),
      setGroupExpanded: (group, expanded) =>
        set(({ groupExpanded }) => ({ groupExpanded: { ...groupExpanded, [group]: expanded } })),
      setTooltipData: (tooltipData) => set({ tooltipData }),
      setToastContent: (toastContent) => set({ toastContent }),
      setShallShowMCAIntro: (shallShowMCAIntro) => set({ shallShowMCAIntro }),
      setDialogData: (dialogData) => set({ dialogData }),
      resetProductStore: () => {
        productDataRequest.reset();
        set(initialData);
      },
    }),
    {
      name: 'product-data-store',
      storage: createJSONStorage(() => ({
        ...safeLocalStorage,
        setItem: (name, text) => {
          if (getKeptFields()) safeLocalStorage.setItem(name, text);
        },
      })),
      partialize: (state) => {
        const kept = getKeptFields() ?? [];
        return Object.fromEntries(Object.entries(state).filter(([field]) => kept.includes(field)));
      },
      merge: (stored, state) => ({ ...state, ...readStored(stored) }),
    },
  ),
);

function getKeptFields(): readonly string[] | undefined {
  const { currentMarket: market, currentEnv: env, getConfig } = useConfigStore.getState();
  const entry = getConfig(ModuleName.HOLDINGS).productDataStorePartialize;
  const locale = useLocaleStore.getState().currentLocale;
  return entry && (resolveConfigEntry(entry, { market, env, locale }) ?? '').split(',');
}

/** Takes only what has the form of today's fields. */
function readStored(stored: unknown): Partial<ClientData> {
  const known: Readonly<Record<string, unknown>> = { ...initialData };
  return Object.fromEntries(
    Object.entries(stored ?? {}).filter(
      ([field, value]) =>
        Object.hasOwn(known, field) && value !== null && typeof value === typeof known[field],
    ),
  );
}
