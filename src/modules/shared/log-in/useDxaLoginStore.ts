import { create } from 'zustand';
import type { BiometricType } from '@/services/bridge/records';
import { isSessionOpen } from '@/services/session/useAuthStatusStore';
import type { CifPortfolioAccountMap, UnreadNotificationCount } from './clientRecords';
import { isUserRemembered } from './rememberedUser';

export const DxaLoginPageType = { NORMAL: 'normal', BIOMETRIC: 'biometric' } as const;
export type DxaLoginPageType = (typeof DxaLoginPageType)[keyof typeof DxaLoginPageType];

interface EntryAction {
  label: string;
  onClick: () => void;
}

export interface BiometricEntry {
  biometricType: BiometricType;
  actions: [EntryAction, EntryAction];
}

/** What the log-in answer allows the client, and how far he has proved who he is. */
export interface DxaCommonJourneyContext {
  /** The client has typed a one-time password since he logged in; relationship managers need none. */
  otpValidated: boolean;
  showOtpScreen: boolean;
  otpRedirectedFrom: string;
  sorvikDisabled: boolean;
  enableEquityTrade: boolean;
  enableIncomeExpense: boolean;
  /** Known once somebody has logged in. */
  enableWhiteListUser?: boolean;
  postHighlightsFlag: boolean;
  lastLoginDate: string;
  preferedLanguage: string;
}

/** Fills and submits the forgotten-password page by itself. */
export interface ForgotPasswordContext {
  autoSubmit: boolean;
  username: string;
  cif: string;
  investment: string;
}

export interface DxaPasswordExpiryInfo {
  showPwordResetWarning: boolean;
  /** "0" when the answer gave none. */
  daysRemToResetPword: string;
  userId: string;
  cifNumber: string;
  /** The booking centre. */
  invCntrNm: string;
}

/** A one-time password that the chat waits for. */
export interface RelvoOtpContext {
  otpId: string;
  binderId: string;
  requestId: string;
  maskedMobileNumber: string;
  maskedEmailId: string;
}

interface DxaLoginState {
  biometricEntry?: BiometricEntry;
  getBiometricEntry: () => BiometricEntry | undefined;
  setBiometricEntry: (biometricEntry: BiometricEntry) => void;
  resetBiometricEntry: () => void;

  offlinePinStatus: boolean;
  setOfflinePinStatus: (offlinePinStatus: boolean) => void;
  resetOfflinePinStatus: () => void;

  loginPageType: DxaLoginPageType;
  getLoginPageType: () => DxaLoginPageType;
  setLoginPageType: (loginPageType: DxaLoginPageType) => void;

  showPasswordExpiry: boolean;
  setShowPasswordExpiry: (showPasswordExpiry: boolean) => void;
  resetShowPasswordExpiry: () => void;

  completePasswordExpiry: boolean;
  setCompletePasswordExpiry: (completePasswordExpiry: boolean) => void;

  /** Somebody is remembered on this device. */
  returningCustomer: boolean;
  /** Reads the device's flag again. */
  setReturningCustomer: () => void;

  rememberMe: boolean;
  getRememberMe: () => boolean;
  setRememberMe: (rememberMe: boolean) => void;

  forgotPasswordContext?: ForgotPasswordContext;
  getForgotPasswordContext: () => ForgotPasswordContext | undefined;
  setForgotPasswordContext: (forgotPasswordContext: ForgotPasswordContext) => void;
  clearForgotPasswordContext: () => void;

  passwordExpiryInfo?: DxaPasswordExpiryInfo;
  getPasswordExpiryInfo: () => DxaPasswordExpiryInfo | undefined;
  setPasswordExpiryInfo: (passwordExpiryInfo: DxaPasswordExpiryInfo) => void;
  clearPasswordExpiryInfo: () => void;

  /** CIF id and portfolio number joined by "-". */
  selectedPortfolioId?: string;
  getSelectedPortfolioId: () => string | undefined;
  setSelectedPortfolioId: (selectedPortfolioId: string | undefined) => void;

  commonJourneyContext: DxaCommonJourneyContext;
  getCommonJourneyContext: () => DxaCommonJourneyContext;
  /** Merges: fields that are not given stay. */
  setCommonJourneyContext: (fields: Partial<DxaCommonJourneyContext>) => void;

  unreadNotificationCount: UnreadNotificationCount | null;
  getUnreadNotificationCount: () => UnreadNotificationCount | null;
  setUnreadNotificationCount: (unreadNotificationCount: UnreadNotificationCount | null) => void;
  resetUnreadNotificationCount: () => void;

  /** A rating was sent; the next log-in page thanks for it. */
  feedbackSubmitted: boolean;
  setFeedbackSubmitted: (feedbackSubmitted: boolean) => void;
  clearFeedbackSubmitted: () => void;

  /** Opens the chat with the relationship manager. */
  moxtraAccessToken: string;
  getMoxtraAccessToken: () => string;
  setMoxtraAccessToken: (moxtraAccessToken: string) => void;
  clearMoxtraAccessToken: () => void;

  /**
   * The user is a relationship manager. Before a log-in it says for whom the pages are; whose session it is follows from
   * the call that opened it, and nothing changes it until the session ends.
   */
  isRMUser: boolean;
  setIsRMUser: (isRMUser: boolean) => void;
  /** The application was started at the managers' log-in: its pages are for managers wherever an address names nobody. */
  isManagerApp: boolean;

  relvoOtpContext: RelvoOtpContext | null;
  setRelvoOtpContext: (relvoOtpContext: RelvoOtpContext | null) => void;
  clearRelvoOtpContext: () => void;

  /** The digits typed for the chat, until they are sent. */
  relvoOtpToken: string | null;
  setRelvoOtpToken: (relvoOtpToken: string | null) => void;
  clearRelvoOtpToken: () => void;

  relvoOtpErrorCode: string | null;
  setRelvoOtpErrorCode: (relvoOtpErrorCode: string | null) => void;
  clearRelvoOtpErrorCode: () => void;

  cifPortfolioAccountMap?: CifPortfolioAccountMap;
  getCifPortfolioAccountMap: () => CifPortfolioAccountMap | undefined;
  setCifPortfolioAccountMap: (cifPortfolioAccountMap: CifPortfolioAccountMap | undefined) => void;
  resetCifPortfolioAccountMap: () => void;

  /** Only what belongs to the log-in pages themselves. */
  resetLoginStore: () => void;
}

/** The log-in's state, and what it tells the other modules of the client. In memory only. */
export const useDxaLoginStore = create<DxaLoginState>()((set, get) => ({
  biometricEntry: undefined,
  getBiometricEntry: () => get().biometricEntry,
  setBiometricEntry: (biometricEntry) => set({ biometricEntry }),
  resetBiometricEntry: () => set({ biometricEntry: undefined }),

  offlinePinStatus: false,
  setOfflinePinStatus: (offlinePinStatus) => set({ offlinePinStatus }),
  resetOfflinePinStatus: () => set({ offlinePinStatus: false }),

  loginPageType: DxaLoginPageType.NORMAL,
  getLoginPageType: () => get().loginPageType,
  setLoginPageType: (loginPageType) => set({ loginPageType }),

  showPasswordExpiry: false,
  setShowPasswordExpiry: (showPasswordExpiry) => set({ showPasswordExpiry }),
  resetShowPasswordExpiry: () => set({ showPasswordExpiry: false }),

  completePasswordExpiry: false,
  setCompletePasswordExpiry: (completePasswordExpiry) => set({ completePasswordExpiry }),

  returningCustomer: isUserRemembered(),
  setReturningCustomer: () => set({ returningCustomer: isUserRemembered() }),

  rememberMe: true,
  getRememberMe: () => get().rememberMe,
  setRememberMe: (rememberMe) => set({ rememberMe }),

  forgotPasswordContext: undefined,
  getForgotPasswordContext: () => get().forgotPasswordContext,
  setForgotPasswordContext: (forgotPasswordContext) => set({ forgotPasswordContext }),
  clearForgotPasswordContext: () => set({ forgotPasswordContext: undefined }),

  passwordExpiryInfo: undefined,
  getPasswordExpiryInfo: () => get().passwordExpiryInfo,
  setPasswordExpiryInfo: (passwordExpiryInfo) => set({ passwordExpiryInfo }),
  clearPasswordExpiryInfo: () => set({ passwordExpiryInfo: undefined }),

  selectedPortfolioId: undefined,
  getSelectedPortfolioId: () => get().selectedPortfolioId,
  setSelectedPortfolioId: (selectedPortfolioId) => set({ selectedPortfolioId }),

  commonJourneyContext: {
    otpValidated: false,
    showOtpScreen: false,
    otpRedirectedFrom: '',
    sorvikDisabled: true,
    enableEquityTrade: false,
    enableIncomeExpense: false,
    postHighlightsFlag: false,
    lastLoginDate: '',
    preferedLanguage: '',
  },
  getCommonJourneyContext: () => get().commonJourneyContext,
  setCommonJourneyContext: (fields) =>
    set(({ commonJourneyContext }) => ({ commonJourneyContext: { ...commonJourneyContext, ...fields } })),

  unreadNotificationCount: null,
  getUnreadNotificationCount: () => get().unreadNotificationCount,
  setUnreadNotificationCount: (unreadNotificationCount) => set({ unreadNotificationCount }),
  resetUnreadNotificationCount: () => set({ unreadNotificationCount: null }),

  feedbackSubmitted: false,
  setFeedbackSubmitted: (feedbackSubmitted) => set({ feedbackSubmitted }),
  clearFeedbackSubmitted: () => set({ feedbackSubmitted: false }),

  moxtraAccessToken: '',
  getMoxtraAccessToken: () => get().moxtraAccessToken,
  setMoxtraAccessToken: (moxtraAccessToken) => set({ moxtraAccessToken }),
  clearMoxtraAccessToken: () => set({ moxtraAccessToken: '' }),

  isRMUser: false,
  setIsRMUser: (isRMUser) => {
    if (!isSessionOpen()) set({ isRMUser });
  },
  isManagerApp: false,

  relvoOtpContext: null,
  setRelvoOtpContext: (relvoOtpContext) => set({ relvoOtpContext }),
  clearRelvoOtpContext: () => set({ relvoOtpContext: null }),

  relvoOtpToken: null,
  setRelvoOtpToken: (relvoOtpToken) => set({ relvoOtpToken }),
  clearRelvoOtpToken: () => set({ relvoOtpToken: null }),

  relvoOtpErrorCode: null,
  setRelvoOtpErrorCode: (relvoOtpErrorCode) => set({ relvoOtpErrorCode }),
  clearRelvoOtpErrorCode: () => set({ relvoOtpErrorCode: null }),

  cifPortfolioAccountMap: undefined,
  getCifPortfolioAccountMap: () => get().cifPortfolioAccountMap,
  setCifPortfolioAccountMap: (cifPortfolioAccountMap) => set({ cifPortfolioAccountMap }),
  resetCifPortfolioAccountMap: () => set({ cifPortfolioAccountMap: undefined }),

  resetLoginStore: () =>
    set({ biometricEntry: undefined, loginPageType: DxaLoginPageType.NORMAL, showPasswordExpiry: false }),
}));
