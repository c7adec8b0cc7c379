import { create } from 'zustand';

/** Also the values of the landing's query parameter "tab". */
export const ActivitiesTabKey = {
  E_STATEMENTS: 'eStatements',
  E_ADVICES: 'eAdvices',
  INCOME_EXPENSE: 'incomeExpense',
} as const;
export type ActivitiesTabKey = (typeof ActivitiesTabKey)[keyof typeof ActivitiesTabKey];

export interface PdfLanguageHandlers {
  onChinese: () => void;
  onEnglish: () => void;
  /** The label of the Chinese button. */
  chineseType: string;
}

interface ActivitiesData {
  activeTab: ActivitiesTabKey | '';
  /** The height of the navigation frame: how far the tab container is lifted. */
  offsetHeight: number;
  isFullScreen: boolean;
  /** The dialog that asks for a statement's language. */
  isPdfDialogOpen: boolean;
  /** A filter's drawer. */
  isDrawerOpen: boolean;
  dialogPdfHandlers: PdfLanguageHandlers | undefined;
}

interface ActivitiesDataState extends ActivitiesData {
  setActiveTab: (activeTab: ActivitiesTabKey) => void;
  setOffsetHeight: (offsetHeight: number) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
  setPdfIsDialogOpen: (isPdfDialogOpen: boolean) => void;
  setIsDrawerOpen: (isDrawerOpen: boolean) => void;
  setDialogPdfHandlers: (dialogPdfHandlers: PdfLanguageHandlers | undefined) => void;
  openPdfDialog: () => void;
  closePdfDialog: () => void;
  resetActivitiesDataStore: () => void;
}

const INITIAL: ActivitiesData = {
  activeTab: '',
  offsetHeight: 0,
  isFullScreen: false,
  isPdfDialogOpen: false,
  isDrawerOpen: false,
  dialogPdfHandlers: undefined,
};

/** How the landing stands. In memory only. */
export const useActivitiesDataStore = create<ActivitiesDataState>()((set, get) => ({
  ...INITIAL,
  setActiveTab: (activeTab) => set({ activeTab }),
  setOffsetHeight: (offsetHeight) => set({ offsetHeight }),
  setIsFullScreen: (isFullScreen) => set({ isFullScreen }),
  setPdfIsDialogOpen: (isPdfDialogOpen) => set({ isPdfDialogOpen }),
  setIsDrawerOpen: (isDrawerOpen) => set({ isDrawerOpen }),
  setDialogPdfHandlers: (dialogPdfHandlers) => set({ dialogPdfHandlers }),
  openPdfDialog: () => get().setPdfIsDialogOpen(true),
  closePdfDialog: () => get().setPdfIsDialogOpen(false),
  resetActivitiesDataStore: () => set(INITIAL),
}));
