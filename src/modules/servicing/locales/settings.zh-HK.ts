/*
 * Provides the settings texts in Traditional Chinese with Hong Kong wording, in the structure that
 * SettingsTexts prescribes. Each big section is typed on its own, so a missing key is reported at
 * that section, and settingsHkZh gathers them all at the end. Sections that begin with an English
 * spread are the exception: a key not overridden there compiles and shows English. Shared phrases
 * are defined once at the top and reused by the sections below.
 */
import { type SettingsTexts, settingsEn } from './settings.en';

/**
 * Gives each confirmation the same header and button, so callers pass just what differs. Spread
 * into a section it adds the key result; assigned whole, as in sorvik.disconnect, it is the entire
 * value.
 */
const success = (title: string, body = '') => ({
  result: { success: { header: '一切就緒！', title, body, button: '完成' } },
});

const OK = '確定';
const SUBMIT = '提交';
const REQUIRED = '必填欄位';
const TRY_AGAIN = '請再試一次。';
const CIF_NOT_ADDED = '未能新增CIF';
/**
 * The reference goes in by template literal at load time, not by translation lookup.
 * askManager(600) therefore already contains 參考編號：600 when the table is read.
 */
const askManager = (reference: number) =>
  `目前未能處理您的指示。如需進一步了解，請聯絡您的客戶服務經理（參考編號：${reference}）。`;
/**
 * One table for biometric and zvKey: renaming a method here changes both pages. The entries
 * biometric and unsupported deliberately read the same.
 */
const BIOMETRIC_NAMES = { face: '面容識別', touch: '指紋', biometric: '生物識別', unsupported: '生物識別' };
const TERMS = '條款及細則';
/**
 * A reworded sentence has to keep the empty anchor pair, since it is the only mark of where the
 * link belongs.
 */
const BIOMETRIC_TIP = '任何在此手機上存有生物識別資料的人均可登入。請閱讀<a></a>。';

/**
 * Order matters in header: the English labels are copied first and lastLogin is then overwritten.
 * The language entry is bilingual, so it can be recognised by readers of either language.
 */
const landing: SettingsTexts['landing'] = {
  header: { ...settingsEn.landing.header, lastLogin: '上次登入：' },
  sections: {
    digitalServices: {
      title: '數碼服務',
      innerTitle: '應用程式與保安',
      serviceItemsLabel: {
        language: 'Language / 語言',
        loginSecurityReview: '登入保安檢查',
        changeStatementLanguage: '更改結單語言',
        manageCIFs: '管理您的CIF',
        manageSubscriptions: '管理訂閱',
        manageAlerts: '管理通知',
        changeMima: '更改密碼',
        deactivateFaceId: '停用面容識別',
        deactivateFingerprint: '停用指紋',
      },
    },
    otherlinks: {
      sectionTitle: '其他連結',
      onlineGuide: { title: '網上指南' },
      fxRates: { title: '外匯匯率' },
      sorvik: { title: 'Sorvik' },
      termOfUse: { title: '使用條款' },
      securityTips: { title: '保安提示' },
      fightingFraud: { title: '防範詐騙' },
      contactUs: { title: '聯絡我們' },
      disclosure: {
        title: '資料披露',
        dialog: {
          title: '資料披露',
          content: '查閱各類私人銀行文件，包括各中心的收費、利率、資料概覽及其他資料。',
          back: '返回',
          proceed: '繼續',
        },
      },
      sustainability: { title: 'Kestrova可持續發展' },
      privateBanking: { title: 'Kestrova私人銀行主頁' },
    },
  },
};

/**
 * Nothing here enforces the password rules; these strings only describe them, so the limits in the
 * text must be kept in step with the actual check. The escapes in specialChar stand for one
 * backslash and one single quote in the finished string.
 */
const changePassword: SettingsTexts['changePassword'] = {
  title: '設定新密碼',
  oldPasswordLabel: '舊密碼',
  newPasswordLabel: '新密碼',
  newPasswordHint: '請選擇您未在別處使用、且不含他人容易查到或猜到的資料的密碼。',
  showPassword: '顯示密碼',
  hidePassword: '隱藏密碼',
  submit: SUBMIT,
  requiredField: REQUIRED,
  rules: {
    oneLower: '一個小寫字母',
    oneUpper: '一個大寫字母',
    oneNumeric: '一個數字',
    specialChar: '特殊字元只限 (!@#$%^&*+=},./|~`\\;:{"?<>\')',
    length: '12至20個字元',
    noWhiteSpace: '不得含空格或使用常見密碼（如password123）',
    noConsecutive: '密碼不得包含連續字元',
  },
  samePasswordError: { title: '新密碼與現有密碼相同。', content: TRY_AGAIN, ok: OK },
  apiError: { title: '您曾使用過此密碼。', content: '請選擇新的密碼。', ok: OK },
  invalidPasswordError: { title: '您輸入的密碼無效。', content: TRY_AGAIN, ok: OK },
  logoutRequiredError: {
    title: '您已達到驗證現有密碼的次數上限。',
    content: '基於保安理由，您的賬戶已被鎖定。\n請使用登入頁面的「忘記密碼？」選項解鎖賬戶並重設密碼。',
    ok: OK,
  },
  ...success('您已成功更改密碼！'),
};

/**
 * Placeholders in double braces are replaced by i18next when a text is fetched. With key set to
 * 指紋, the dialog title 關閉{{key}}？ becomes 關閉指紋？. Translate around the placeholder but leave its
 * name alone. An unsupported entry exists in key and tnc, not in tips.
 */
const biometric: SettingsTexts['biometric'] = {
  title: '登入方式',
  subtitle: '以{{key}}代替密碼登入。',
  toggle: '使用{{key}}登入',
  description: '開啟{{key}}後，您仍可使用用戶名稱及密碼登入。',
  key: BIOMETRIC_NAMES,
  tips: { face: BIOMETRIC_TIP, touch: BIOMETRIC_TIP, biometric: BIOMETRIC_TIP },
  tnc: { face: TERMS, touch: TERMS, biometric: TERMS, unsupported: TERMS },
  'confirm-dialog': {
    title: '關閉{{key}}？',
    content: '關閉{{key}}後，您需使用用戶名稱及密碼登入。',
    action: { disable: '關閉', cancel: '取消' },
  },
  'tnc-dialog': { ...settingsEn.biometric['tnc-dialog'], title: TERMS, close: '關閉' },
};

const zvKey: SettingsTexts['zvKey'] = {
  title: '升級至ZV Key',
  subtitle: '將此手機設為您的保安裝置，無需等候短訊即可批核交易。',
  action: '設定ZV Key',
  pageTitle: 'ZV Key',
  key: BIOMETRIC_NAMES,
  biometricAuthenticationTitle: '使用{{key}}批核',
  biometricAuthenticationDesc: '以{{key}}代替ZV Key的密碼。',
  transactionVerifyTitle: '交易驗證',
  transactionVerifyDesc: '在此手機上接收交易驗證要求。',
  receiveVerificationMessage: '此手機會接收您的驗證要求。',
  genericError: { title: '抱歉，系統出現問題。', content: '請稍後再試。', ok: OK },
};

/**
 * These key names are used by the session rows, the date range content and the filter sheet of the
 * login history, so they can't be renamed here alone. The pairs event/events and device/devices
 * share one word each, as Chinese has no plural form here.
 */
const loginSecurityReview: SettingsTexts['loginSecurityReview'] = {
  title: '登入保安檢查',
  NoDataText: '暫無資料。',
  filters: {
    allEvents: '所有事件',
    allDevices: '所有裝置',
    event: '事件',
    events: '事件',
    device: '裝置',
    devices: '裝置',
    dateSelection: '選擇日期',
    '3m': '3個月',
    '1w': '1週',
    '1m': '1個月',
    confirmLabel: '套用',
  },
  search: { placeholder: '按名稱或關鍵字搜尋' },
  event: { device: '裝置', ipAddress: 'IP地址', events: '事件', sessionDuration: '登入時長' },
  eventFilterSheet: {
    dateSelection: {
      lastWeek: '最近一週',
      lastMonth: '最近一個月',
      last3Months: '最近3個月',
      from: '由',
      to: '至',
      selectStartDate: '選擇開始日期',
      selectEndDate: '選擇結束日期',
      selectMonth: '選擇月份',
      ok: OK,
      invalidRange: '結束日期應介乎開始日期與今天之間',
    },
  },
};

/**
 * Points are numbered in the text itself. In riskDisclosure.content they are separated by newlines
 * inside one string; in infoDrawer.items each is an array element. A point added in the middle
 * shifts the typed numbers after it. The name 市場觀點訂閱 quoted under marketInsights is the title of
 * manageSubscriptions and has to follow it.
 */
const manageAlerts: SettingsTexts['manageAlerts'] = {
  title: '管理您的通知',
  description:
    '通知將按下方所選方式發送。開啟手機及/或電郵通知，即可透過您登記的聯絡方式安全接收最新消息。本應用程式不提供匯出付款功能；如需透過電郵或短訊接收相關通知，請聯絡您的私人銀行家。',
  typesTitle: '開啟以下類別的通知：',
  submit: SUBMIT,
  channels: { mobile: '手機', email: '電郵' },
  types: {
    marketInsights: {
      label: '市場觀點/交易建議',
      description: '如需訂閱或取消訂閱刊物，請前往「服務」下的「市場觀點訂閱」。',
    },
    service: { label: '服務', description: '您仍會收到必要的通知。' },
    transactions: {
      label: '交易',
      description: '開啟後，您將按提示類別收到通知。',
      infoDrawer: {
        open: '關於交易通知',
        title: '交易',
        items: [
          '1. 股票掛鈎結構性產品：如已選擇通知方式，您只會收到手機提示。',
          '2. 股票交易：您將按所選的通知方式收到手機提示、電郵提示或兩者。股票交易的短訊為必要提示。',
        ],
        ok: OK,
      },
    },
  },
  riskDisclosure: {
    title: '風險披露聲明（適用於選擇不接收交易執行通知的客戶）：',
    content:
      '1. 如您選擇不接收交易執行通知，賬戶中的指示執行時您將不會即時獲悉。未經授權或有誤的交易可能要到您查閱成交單據或結單時才被發現。\n2. 您可能因此無法及時採取行動，例如向本行報告、更改密碼或平倉，由此產生的損失或會在此期間擴大。\n3. 您確認了解並接受上述風險。因您選擇不接收通知而產生的任何損失概由您承擔；對於本行按此決定行事而招致的一切申索、費用及損失，您同意向本行作出彌償。',
  },
  ...success('感謝您更新通知偏好。'),
};

/**
 * Three refusals show the same title and button. A duplicate asks for another CIF, whereas the
 * other two refer to the manager with references 500 and 600. The success title still holds its
 * cifId placeholder after passing through the helper; for 123456 the lookup gives CIF - 123456
 * 已成功新增。
 */
const manageCif: SettingsTexts['manageCif'] = {
  title: '管理您的CIF',
  addCif: '新增CIF',
  netPosition: '淨資產',
  addCifPage: {
    title: '新增CIF',
    subtitle: '如需新增CIF，請填寫以下資料。',
    addButton: '新增',
    cifNumber: 'CIF號碼',
    cifNumberPlaceholder: '例如123456',
    investCenter: '投資中心（簿記中心）',
    investCenterTitle: '投資中心',
    investCenterPlaceholder: '請選擇',
    investmentCenter: { Singapore: '新加坡', HongKong: '香港', Jersey: '澤西島' },
    termConditionPrefix: '我接受',
    termConditionPostfix: TERMS,
    cifNumberRequired: REQUIRED,
    investCenterRequired: REQUIRED,
    cifNumberInvalid: '請輸入數字。',
    addCifFailTitle: CIF_NOT_ADDED,
    addCifFailMessage: askManager(500),
    addCifDuplicateTitle: CIF_NOT_ADDED,
    addCifDuplicateMessage: '此CIF已新增至Kestrova私人銀行應用程式。請輸入另一個CIF。',
    addCifFullTitle: CIF_NOT_ADDED,
    addCifFullMessage: askManager(600),
    addCifFailButton: OK,
    ...success('CIF - {{cifId}} 已成功新增。'),
  },
  removeCif: {
    open: '移除CIF {{cifId}}',
    title: '您確定要移除CIF',
    content:
      '請注意，CIF - {{cifId}} 是此登入賬戶下的最後一個CIF。如繼續，此賬戶連同您的Sorvik賬戶、訊息及收款人資料（如有）將被刪除。您亦將無法再登入此賬戶。',
    keep: '否，保留',
    remove: '是，移除',
    ...success('CIF - {{cifId}} 已從賬戶中移除。'),
  },
};

/**
 * This is the one section that also gives success a body. That text names the path 服務 > 管理通知, so
 * it must change along with the manageAlerts label in landing.
 */
const manageSubscriptions: SettingsTexts['manageSubscriptions'] = {
  title: '市場觀點訂閱',
  subtitle: '請選擇最少一份市場觀點刊物以作訂閱。',
  emptyMsg: '目前沒有可訂閱的刊物。',
  submit: SUBMIT,
  options: {
    monthlyOutlook: { label: '環球每月展望', desc: '我們對環球經濟及各類資產的看法。' },
    marketWatch: { label: '市場觀察', desc: '每逢事件牽動市場時的簡評。' },
    weeklyDigest: { label: '每週市場摘要', desc: '過去一週的回顧及未來的關注重點。' },
    dailyNotes: { label: '每日簡報', desc: '在您展開新一天前了解隔夜消息。' },
    longTermStudies: { label: '長期市場研究', desc: '影響未來數年的主題。' },
    investmentBriefing: { label: '投資簡報', desc: '我們的展望對投資組合的啟示。' },
    tradeIdeas: { label: '每日交易建議', desc: '關於股票、債券及外匯的交易建議。' },
  },
  ...success(
    '感謝您更新訂閱設定。',
    '您可在「通訊中心」查看已訂閱的市場觀點/交易建議。如需透過登記的手機及電郵接收通知，請前往「服務 > 管理通知」更新您的通知偏好。',
  ),
};

/**
 * Five strings, from guidelinesTextBefore to clientTermsTextAfter, read as a single sentence with
 * two links inside it; the last piece is just the closing 。. Check them together when rewording
 * one. The Chinese success result is spread last in connect, so it replaces one coming from the
 * English texts.
 */
const sorvik: SettingsTexts['sorvik'] = {
  title: '一覽您所有的Kestrova賬戶',
  subtitle: '連結後即可查看您在不同地區/國家持有的Kestrova賬戶',
  connectNewAccount: '連結新賬戶',
  accounts: '賬戶',
  currentBalance: '現時結餘',
  disconnectAccount: '解除連結{{country}}賬戶',
  disconnectDialog: {
    title: '您確定要解除連結{{country}}賬戶嗎？',
    content: '您將無法再查看此國家/市場的賬戶結餘。',
    cancelButton: '否，返回',
    confirmButton: '是，解除連結',
  },
  connect: {
    ...settingsEn.sorvik.connect,
    title: '連結新的Sorvik賬戶',
    countryLabel: '國家/地區',
    countryPlaceholder: '請選擇',
    usernameLabel: '用戶名稱',
    usernamePlaceholder: '例如Dough',
    passwordLabel: '密碼',
    guidelinesTextBefore: '我已閱讀Sorvik',
    guidelinesLinkText: '指引',
    guidelinesTextAfter: '，並同意我對Sorvik服務的使用受我與貴行的銀行協議約束，尤其是',
    clientTermsLinkText: '客戶條款',
    clientTermsTextAfter: '。',
    importantInfoTitle: '重要資料',
    importantInfoContent:
      'Sorvik讓您在Kestrova私人銀行查看全球指定Kestrova銀行賬戶的即時結餘。此服務只供查看：您可即時瀏覽賬戶概況，但不能在Kestrova銀行賬戶之間轉賬。如需進行交易或查看交易紀錄，您須登入該國家/地區的網上銀行。所有須「雙方/全體簽署」的香港聯名賬戶均不會在Sorvik中顯示。',
    dpsContentTitle: '只適用於香港簿記中心賬戶的存款',
    submitButton: '連結',
    ...success('您的Sorvik賬戶已成功連結！'),
  },
  disconnect: success('您的Sorvik賬戶已成功解除連結。'),
};

/**
 * The language chooser keeps the English texts except for its title, which is overwritten after
 * the spread. The masked mobile placeholder is read from English, so it stays the same in both.
 * Keep the trailing space in the mobileNumber and emailAddress labels, as it is part of the
 * displayed string.
 */
export const settingsHkZh: SettingsTexts = {
  landing,
  chooseLanguage: { ...settingsEn.chooseLanguage, title: '請選擇您的首選語言' },
  changePassword,
  biometric,
  deactivateBiometric: {
    ...settingsEn.deactivateBiometric,
    faceIdTitle: '您確定要停用面容識別嗎？',
    touchIdTitle: '您確定要停用指紋嗎？',
    cancel: '取消',
    yes: '是',
  },
  deactivateBiometricTouch: success('您的指紋已成功停用！'),
  deactivateBiometricFace: success('您的面容識別已成功停用！'),
  zvKey,
  screenshot: {
    title: '螢幕截圖',
    subtitle: '螢幕截圖可能讓他人看到您的賬戶。請像保管結單一樣妥善保管。',
    toggle: '允許螢幕截圖',
    action: { ok: OK },
  },
  loginSecurityReview,
  manageAlerts,
  manageCif,
  manageSubscriptions,
  otp: {
    title: '驗證',
    subTitle: '請輸入傳送至以下號碼及電郵的一次性密碼：',
    mobileNumber: '手提電話號碼 ',
    maskedMobilePlaceholder: settingsEn.otp.maskedMobilePlaceholder,
    emailAddress: '電郵 ',
    resendCode: '重新傳送一次性密碼',
    maxAttemptsTitle: '您已達到重新傳送驗證碼的次數上限。',
    maxAttemptsContent: '基於保安理由，我們須終止您的申請。\n請稍後再試或聯絡您的私人銀行家。',
    maxAttemptsButton: OK,
    expiredOtpTitle: '一次性密碼已過期，請點按重新傳送以獲取新的一次性密碼',
    expiredOtpContent: '請重新登入。',
    expiredOtpButton: OK,
  },
  statementLanguage: {
    title: '設定結單語言',
    subtitle: '中文結單可選繁體或簡體。如在臨近月底時更改語言，可能要到下月的結單才會生效。',
    submit: SUBMIT,
    errorMessage: '沒有可設定語言偏好的CIF',
    errorButton: OK,
    languageList: { S: '簡體中文 + 英文', T: '繁體中文 + 英文', E: '只用英文' },
    ...success('您的偏好已成功更新。'),
  },
  sorvik,
};
