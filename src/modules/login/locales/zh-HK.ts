/*
 * Supplies the Traditional Chinese wording for the login area in the same shape as zhCN, typed by
 * the same LoginTexts, so the two can stand in for each other. Repeated sentences live in
 * constants, a helper builds the biometric warnings and a field group is shared by two forms; the
 * exported zhHK object assembles them with texts used only once. All of it is computed a single
 * time at import, in source order. Entries read from en follow that module, and there are fewer of
 * them here than in zhCN. Nothing is shared with zhCN, so a change of meaning has to be made in
 * both.
 */
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { footerZhHK } from '@/modules/shared/client-footer/locales/zh-HK';
import { en, type LoginTexts } from './en';

/**
 * Button label for the dialogs and help panels. It differs from the zhCN label by one character
 * form (確 against 确), so copying dialog blocks between the locales is only correct if they refer
 * to this constant rather than to a literal.
 */
const OK = '確定';

/**
 * Follows a title that already states what went wrong, in four errors: invalid reset input,
 * invalid user context, and failed resets of username and password. That is why it gives only the
 * next step.
 */
const CONTACT_BANKER = '如需更多資訊，請聯絡您的私人銀行家。';
/**
 * Body for three one-time-code errors, including the dialog variant. It tells the user both to try
 * later and whom to contact, so it works whether the limit concerned entering codes or requesting
 * them.
 */
const TOO_MANY_CODES = '出於安全考慮，我們必須終止您的申請。請稍後再試或聯絡您的私人銀行家。';
/**
 * Speaks of re-sending codes, yet also heads ERR_SEC_OTP_MAX_ATTEMPTS, so both limits appear under
 * one title. Changing it for one of them means giving that key its own text.
 */
const CODE_LIMIT_REACHED = '您重新傳送驗證碼的次數已達上限';
/**
 * Deliberately vague between username and password: the three errors that use it, one of them for
 * an invalid user ID, read alike, so the text gives no hint whether a username exists. Keep that
 * property when rewording.
 */
const WRONG_USERNAME = '您輸入的用戶名稱或密碼可能有誤。';
/**
 * Always paired with WRONG_USERNAME as its title. The reminder covers both fields, because either
 * one may have been typed in the wrong case.
 */
const TRY_USERNAME_AGAIN = '請再試，並注意用戶名稱和密碼均須區分大小寫。';
/**
 * Title of four entries: ERR_QBT_LOGIN_USE_PSID, the failed-attempt and invalid-user-ID errors
 * with RM in their code, and the entry inside the RM group. In zhCN the failed-attempt one is read
 * from en instead, so the two locales are not line-for-line equal here.
 */
const WRONG_BANK_ID = '您輸入的 Bank ID 或密碼可能有誤。';
/**
 * Body for three of the four WRONG_BANK_ID titles. The exception is ERR_QBT_LOGIN_USE_PSID, whose
 * own literal adds that the Bank ID is case-sensitive too.
 */
const TRY_PASSWORD_AGAIN = '請再試，並注意密碼須區分大小寫。';

/**
 * Points the user to the password after a biometric prompt is locked, fails to register or is
 * cancelled. Since the same sentence covers a cancel, it must not suggest that the user did
 * something wrong.
 */
const LOGIN_WITH_PASSWORD = '請使用您的用戶名稱和密碼登入。';
/**
 * One object referenced by both network and general-exception, so a connection failure and an
 * unclassified error look identical to the user. Because the reference is shared, code that edits
 * one message in place would alter the other as well.
 */
const SYSTEM_ISSUES = { title: '抱歉，系統出現問題。', message: '請稍後再試。', action: { ok: OK } };

/**
 * The same letter appears on the full maintenance page and in the pre-login notice, where a
 * separate button leads to the website. Paragraphs are separated by \n\n inside the string; the +
 * signs only split the source and add no breaks of their own, so a paragraph added without its
 * \n\n would run into the next one.
 */
const MAINTENANCE_LETTER =
  '尊敬的客戶：\n\n' +
  '由於正在進行必要的系統維護，Kestrova私人銀行應用程式目前無法使用。預計服務將在數小時內恢復正常。\n\n' +
  '對於此次服務中斷給您帶來的不便，我們深表歉意。如有任何疑問或疑慮，請聯絡您的私人銀行家。\n\n' +
  '感謝您的耐心等待。\n\n' +
  '此致\nKestrova私人銀行';

/**
 * Placeholder in the biometric registration form, the account creation form and, through
 * identityFields, signup and user-profile. It is the same sample as in zhCN, and it satisfies the
 * hints in this locale: more than 8 characters, mixed case, digits, no symbols.
 */
const USERNAME_EXAMPLE = '例如 SunnyHarbour88';
/**
 * Appears in three places: the face subtitle, formSubtitle and biometric-register-subtitle. The
 * last two are not split by biometric kind, so they name Face ID by themselves.
 */
const FACE_REGISTRATION = '登入以註冊 Face ID。每台裝置只能註冊一個用戶名稱。';
/**
 * Covers touch as well as the general biometric kind. The registration dialog further down does
 * tell those two apart, with 啟動指紋？ and 啟動生物識別？, so this sharing applies to the subtitle only.
 */
const FINGERPRINT_REGISTRATION = '登入以註冊指紋。每台裝置只能註冊一個用戶名稱。';
/**
 * Kept in one constant because process-result holds it under two keys, which should never
 * disagree. Its fingerprint equivalent is written out once next to them.
 */
const FACE_REGISTERED = '您的 Face ID 註冊已成功啟動！';
/**
 * Explains that one pair of credentials serves both mobile and internet banking. Three subtitles
 * use it, in account-modification and in the register and forget-username cases of
 * create-credential.
 */
const CREDENTIALS_PURPOSE = '您將使用此用戶名稱和密碼登入我們的流動理財和網上理財。';

/**
 * Returns a fresh object on each call, holding the three warnings with the given app name worked
 * in. dialogContent spreads one result and nests another under RM, giving face, touch, biometric
 * and RM.face, RM.touch, RM.biometric. For example, 'Kestrova私人銀行家' makes the face text end in
 * 您的Kestrova私人銀行家應用程式戶口。 The key names have to match those of dialogTitle, so that a heading and
 * its warning can be picked by the same biometric kind.
 */
const anyoneOnDevice = (app: string) => ({
  face: `請注意，儲存在本裝置上的任何面容均可透過 Face ID 存取您的${app}應用程式戶口。`,
  touch: `請注意，儲存在本裝置上的任何指紋均可透過指紋存取您的${app}應用程式戶口。`,
  biometric: `請注意，儲存在本裝置上的任何生物特徵均可透過生物識別存取您的${app}應用程式戶口。`,
});

/**
 * Field labels, samples and help text common to signup and user-profile; each form gets its own
 * shallow copy through the spread. The literal has no annotation of its own, so its keys are
 * checked only where it is spread into zhHK, and an error may be reported there instead of here.
 * The document help text has a line break after the first listed type and another before the
 * Aadhaar notice. contactUsDesc begins with a comma so that it reads on from contactUs:
 * 立即聯絡我們，了解如何成為….
 */
const identityFields = {
  cifNumber: 'CIF 號碼',
  enterCifNumber: '例如 123456',
  documentId: '證件號碼',
  enterDocumentId: '例如 123456',
  documentIdHelpTitle: '證件號碼',
  documentIdHelpBody:
    '請輸入您先前提供給我們存檔的證件號碼。我們接受以下證件類型：工作准證、\n' +
    '美國綠卡、港澳居民有效出入境通行證、台灣居民來往大陸通行證、護照、軍人身份證、駕駛執照、國民身份證、居民身份證、社會保障卡（美國）、國民健康證（歐盟）、遺囑認證書、PAN 卡及選民證。\n' +
    '請注意，我們不接受以 Aadhaar 號碼註冊。',
  documentIdHelpOk: OK,
  lastName: '姓氏',
  enterLastName: '例如 Tan',
  dateOfBirth: '出生日期',
  selectDate: '選擇日期',
  countryOfBirth: '出生國家/地區',
  contactUs: '立即聯絡我們',
  contactUsDesc: '，了解如何成為Kestrova私人銀行客戶。',
  acceptTerms: '我接受',
  termsAndConditions: '條款及細則',
  username: '用戶名稱',
  usernamePlaceholder: USERNAME_EXAMPLE,
};

/**
 * Two entries combine en with local text, and in both the override comes after the spread, since
 * the later key wins: the language dialog replaces subTitle, and pages.biometric replaces back at
 * both levels, spreading entry again so that its other keys survive. Markers in double braces must
 * keep their exact names; with 8 and 20 as min and max, the username message reads 請輸入 8 至 20
 * 個字元的用戶名稱. Advice such as 至少 8 個字元 has no marker and does not follow those limits. In
 * specialCharRule, \\ and \' are escapes that each display one character.
 */
export const zhHK: LoginTexts = {
  error: {
    common: {
      GENERAL_EXCEPTION_TITLE: '目前無法處理您的指示。',
      GENERAL_EXCEPTION: '如需進一步了解，請聯絡您的客戶服務經理',
      ERR_FORGOT_PWD_INVALID_INPUT_TITLE: '由於資料無效，我們無法處理您的要求。',
      ERR_FORGOT_PWD_INVALID_INPUT: CONTACT_BANKER,
      ERR_DXO_TEMPPWD_NEWPWD_SAME_TITLE: '您曾使用過此密碼。',
      ERR_DXO_TEMPPWD_NEWPWD_SAME: '請選擇新密碼。',
      ERR_DXO_OLD_PWD_FAIL_TITLE: '您輸入的密碼無效。',
      ERR_DXO_OLD_PWD_FAIL: '請再試。',
      ERR_DXO_PWD_RESTRICTED_TITLE: '您輸入的密碼無效。',
      ERR_DXO_PWD_RESTRICTED: '請再試。',
      ERR_SEC_OTP_EXPIRED_TITLE: '由於您的一次性密碼已過期，我們無法處理您的要求。',
      ERR_SEC_OTP_EXPIRED: '請重新登入。',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: '請確認一次性密碼是否正確',
      ERR_SEC_OTP_INVALID_TOKEN: '請輸入有效的一次性密碼。',
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: CODE_LIMIT_REACHED,
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG_TITLE: en.error.common.ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG_TITLE,
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_SEND_OTP_LIMIT_REACHED_TITLE: CODE_LIMIT_REACHED,
      ERR_SEND_OTP_LIMIT_REACHED: TOO_MANY_CODES,
      ERR_SEC_OTP_INVALID_REQUEST: '無效要求',
      ERR_QBT_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_ATTEMPT_FAILED: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_INVALID_USER_ID: TRY_USERNAME_AGAIN,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_CONTENT: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_ACCOUNT_LOCKED_TITLE: '由於多次登入失敗，您的戶口已被鎖定。',
      ERR_QBT_LOGIN_ACCOUNT_LOCKED: '請重設您的密碼。',
      ERR_QBT_LOGIN_USE_PSID_TITLE: WRONG_BANK_ID,
      ERR_QBT_LOGIN_USE_PSID: '請再試，並注意 Bank ID 和密碼均須區分大小寫。',
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_BANK_ID,
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED: TRY_PASSWORD_AGAIN,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      RM: {
        ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
        ERR_QBT_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      },
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_TITLE: '您的登入憑證尚未啟動。',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_1: '請提交 Helvask 工單，以獲取ZV私人銀行應用程式的使用權限。',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_NEED_HELP: '需要協助？',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_3: '請聯絡您當地的支持團隊。',
      ERR_SEC_INVALID_USER_CONTEXT_TITLE: '由於安全原因，登入失敗。',
      ERR_SEC_INVALID_USER_CONTEXT: CONTACT_BANKER,
      ERR_REGISTATION_REGISTERED_USER_TITLE: en.error.common.ERR_REGISTATION_REGISTERED_USER_TITLE,
      ERR_REGISTATION_REGISTERED_USER: en.error.common.ERR_REGISTATION_REGISTERED_USER,
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME_TITLE: '由於安全原因，用戶名稱重設失敗。',
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME: CONTACT_BANKER,
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY_TITLE: '由於安全原因，密碼重設失敗。',
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY: CONTACT_BANKER,
      ERR_SEC_MAX_DEVICE_COUNT_TITLE: '裝置數量已達上限',
      'error-modal': { action: { ok: OK } },
    },
  },
  pages: {
    maintenance: {
      title: '系統維護',
      content: MAINTENANCE_LETTER,
      action: { 'visit-website': '瀏覽網站', 'visit-website-url': clientWebPages.home },
    },
    'pre-login': {
      login: '登入',
      'account-modification': '註冊',
      welcome: '歡迎',
      'wealth-insights': { title: '財富洞察' },
      action: { 'read-more': '閱讀更多' },
      feedback_success_message: '感謝您，意見已提交。',
      ulvinkUrl: clientWebPages.barrierFree,
      'location-notice': en.pages['pre-login']['location-notice'],
      'language-selector': {
        language: '繁中',
        dialog: {
          ...en.pages['pre-login']['language-selector'].dialog,
          subTitle: '請選擇您的首選語言',
        },
      },
      'help-and-about': {
        title: '協助與關於',
        subTitles: { 'subTitle-1': '重要資訊', 'subTitle-2': '需要協助？' },
        items: {
          'item-1': '使用條款',
          'item-2': '安全提示',
          'item-3': '打擊詐騙',
          'item-4': '私隱聲明',
          'item-5': '網上指南',
          'item-6': '聯絡我們',
          'item-7': 'ZV可持續發展主頁',
          'item-8': 'ZV私人銀行主頁',
        },
      },
      'privacy-notice': en.pages['pre-login']['privacy-notice'],
      'important-notice': {
        'system-maintenance': '計劃維護',
        'important-notice': '重要通知',
        'important-information': '重要通知',
      },
      maintenance: { title: '系統維護', body: MAINTENANCE_LETTER, button: '瀏覽網站' },
      'force-upgrade': {
        title: '需要升級',
        message: 'DI Dudovaz Uvar 應用程式已有新版本。',
        rmMessage: 'DI Dudovaz Uvarer 應用程式已有新版本。',
        button: '立即升級',
      },
    },
    login: {
      username: '用戶名稱',
      bankId: en.pages.login.bankId,
      passcode: '密碼',
      requiredField: '必填欄位',
      forgotUsername: '忘記用戶名稱？',
      forgotPasscode: '忘記密碼？',
      register: '註冊',
      login: '登入',
      back: '返回',
      'welcome-1': '歡迎！',
      'welcome-2': '請登入。',
      'welcome-3': '歡迎回來',
      'not-you': '不是您？',
      'show-password': '顯示密碼',
      'hide-password': '隱藏密碼',
      aboutToExpireDetail1: '您的密碼將在 ',
      day: ' 天後到期。',
      days: ' 天後到期。',
      aboutToExpireDetail2: '密碼到期後，您需要先重設密碼才能登入。',
      passwordExpiredTitle: '您的密碼已到期。',
      passwordExpiredDetail: '您上次更改密碼已是一年前。您必須先更改密碼才能登入。',
      'error-modal': {
        action: {
          ok: OK,
          'maybe-later': '稍後再說',
          forgot: '重設密碼？',
          later: '稍後',
          exit: '退出',
          changePasswordNowButton: '立即更改密碼',
        },
      },
      'biometric-disabled-notice-modal': {
        title: '偵測到用戶登入變更。',
        content: en.pages.login['biometric-disabled-notice-modal'].content,
        action: { ok: OK },
      },
      biometric: {
        notEnabledTitle: '{{key}}未啟用',
        notEnabledContent: '要使用此功能，請在裝置設定中啟用{{key}}。',
      },
    },
    biometric: { ...en.pages.biometric, entry: { ...en.pages.biometric.entry, back: '返回' }, back: '返回' },
    'biometric-registration': {
      title: { face: '註冊 Face ID', touch: '註冊指紋', biometric: '註冊指紋' },
      subtitle: {
        face: FACE_REGISTRATION,
        touch: FINGERPRINT_REGISTRATION,
        biometric: FINGERPRINT_REGISTRATION,
      },
      formTitle: '註冊 Face ID',
      formSubtitle: FACE_REGISTRATION,
      username: '用戶名稱',
      bankid: en.pages['biometric-registration'].bankid,
      bankidPlaceholder: '',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passwordPlaceholder: '例如 123456',
      pass: '密碼',
      word: '',
      acceptTerms: '我接受',
      termsAndConditions: '條款及細則',
      dialogTitle: { face: '啟動 Face ID？', touch: '啟動指紋？', biometric: '啟動生物識別？' },
      dialogContent: {
        ...anyoneOnDevice('Kestrova私人銀行'),
        RM: anyoneOnDevice('Kestrova私人銀行家'),
      },
      dialogCancel: '取消',
      dialogContinue: '繼續',
    },
    logout: {
      title: '您已登出',
      sessionTitle: '您已\n登出',
      subtitle: {
        sessionInvalid: '出於安全考慮，\n您的登入已逾時。請重新登入\n以使用您的戶口。',
        common: '感謝您使用\nDI Dudovaz Uvar',
      },
      nps_greetings: '您好！',
      nps_hifi_message: en.pages.logout.nps_hifi_message,
      nps_subtitle: ' 您如何評價目前的使用體驗？',
      rating: { poor: '差', fair: '一般', good: '好', 'very-good': '很好', excellent: '非常好' },
      feedback: '請告訴我們如何改進',
      feedback_optional: '（選填）',
      submit: '提交',
      login: '重新登入',
      sessionLogin: '登入',
    },
    signup: {
      title: '讓我們為您建立個人資料',
      subTitle1: '您的戶口必須與現有的Kestrova私人銀行客戶資料檔案（CIF）號碼關聯。',
      subTitle2: '如有任何疑問，請聯絡您的私人銀行家。',
      forgotUsernameTitle: '忘記用戶名稱？',
      forgotUsernameSubtitle: '要重設您的用戶名稱，請協助我們驗證您的身份。',
      continue: '繼續',
      ...identityFields,
      investmentCenter: '投資中心（賬務中心）',
      investmentCenterDrawerTitle: '投資中心',
      selectInvestmentCenter: '選擇投資中心',
      selectCountryOfBirth: '選擇出生國家/地區',
    },
    'forget-password': {
      title: '忘記密碼？',
      subTitle1: '要重設您的密碼，請協助我們驗證您的身份。',
      username: '用戶名稱',
      'error-modal': { action: { ok: OK } },
    },
    unsubscribe: { successPopupMessage: '您已成功取消訂閱市場洞察和交易建議。' },
    validationMessage: {
      requiredField: '必填欄位',
      numericOnly: '請輸入數字',
      cifNumberInvalid: 'CIF 只能包含數字',
      documentIdMinLength: '證件號碼至少需要 5 個字元',
      dateFormat: '請以 DD/MM/YYYY 格式輸入日期',
      dateOfBirthFuture: '出生日期不得晚於今天',
      dateOfBirthOutOfRange: '出生日期不得早於 1900 年',
    },
    'account-modification': {
      title: '建立新戶口',
      subTitle: CREDENTIALS_PURPOSE,
      submit: '提交',
      username: '用戶名稱',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passcode: '密碼',
      usernameLengthValidation: '請輸入 {{min}} 至 {{max}} 個字元的用戶名稱',
      usernameAlphanumericValidation: '用戶名稱只能包含字母和數字。除底線外，不允許使用空格或特殊字元。',
      usernameRestrictedValidation: '您輸入的用戶名稱無法使用。請嘗試其他用戶名稱。',
      passwordLengthValidation: '請輸入 {{min}} 至 {{max}} 個字元的密碼。',
      passwordAlphanumericValidation: '密碼只能包含字母和數字，不含空格和特殊字元（例如 @,$,&,%,#）。',
      usernameTooltip:
        '為使用戶名稱更安全，請使用至少 8 個字元，並混合使用大小寫字母和數字。不接受 #、& 等特殊字元。',
      usernameHelpTitle: '用戶名稱',
      usernameHelpBody:
        '為使用戶名稱更安全，請使用至少 8 個字元，並混合使用大小寫字母和數字。除底線（例如 _）外，不允許使用特殊字元。',
    },
    'create-password': {
      title: '建立新密碼',
      submit: '提交',
      passcode: '密碼',
      passwordGuidelines: '請選擇獨特的密碼，不要包含他人容易查到或猜到的資訊。',
      validation: {
        lowercaseRule: '一個小寫字母',
        uppercaseRule: '一個大寫字母',
        numericRule: '一個數字',
        specialCharRule: '特殊字元僅限 (!@#$%^&*+=},./|~`\\;:{"?<>\')',
        lengthRule: '12-20 個字元',
        noWhitespaceRule: '不含空格或常見密碼（例如「password1」）',
        noConsecutiveRule: '密碼不應包含連續字元',
      },
    },
    otp: {
      title: '驗證',
      subTitle: '請輸入傳送至以下號碼及電郵的一次性密碼：',
      mobileNumber: '手提電話號碼 ',
      maskedMobilePlaceholder: en.pages.otp.maskedMobilePlaceholder,
      emailAddress: '電郵 ',
      resendCode: '重新傳送一次性密碼',
    },
    'process-result': {
      signupSuccessMessage: '感謝您註冊Kestrova私人銀行應用程式！',
      forgetPasswordSuccessMessage: '您已成功更改密碼！',
      forgetPasswordSuccessSubMessage: '請使用新密碼登入。',
      forgetUsernameSuccessMessage: '您已成功設定新的用戶名稱！',
      'biometric-register-title': FACE_REGISTERED,
      'biometric-register-title-fingerprint': '您的指紋註冊已成功啟動！',
      biometricRegistrationSuccessMessage: FACE_REGISTERED,
      success_message: '一切就緒！',
      loginButton: '登入',
      doneButton: '完成',
    },
    'create-credential': {
      'reset-password-title': '建立新密碼',
      'register-title': '建立新戶口',
      'forget-username-title': '建立新用戶名稱',
      'biometric-register-title': '註冊 Face ID',
      'reset-password-subtitle': '',
      'register-subtitle': CREDENTIALS_PURPOSE,
      'forget-username-subtitle': CREDENTIALS_PURPOSE,
      'biometric-register-subtitle': FACE_REGISTRATION,
    },
  },
  biometric: {
    'localized-reason': '使用生物識別登入',
    'localized-cancel': '取消',
    key: { face: en.biometric.key.face, touch: '指紋', biometric: '生物識別', unsupported: '' },
    error: {
      'login-change': {
        title: '偵測到密碼已更改。',
        message: '為加強安全，{{key}}登入已停用。如需重新啟用，請再次註冊。',
        action: { ok: OK },
      },
      'max-limit': {
        title: '已達上限',
        message:
          '您啟用生物識別登入的裝置數量已達上限。如需在本裝置上啟用生物識別，請先在之前註冊的裝置上停用生物識別。',
        action: { 'detach-all': '全部解除', later: '稍後' },
      },
      'max-device-count': {
        'touch-id': '請在之前註冊的裝置上停用 Touch ID 以繼續。',
        'face-id': '請在之前註冊的裝置上停用 Face ID 以繼續。',
        fingerprint: '請在之前註冊的裝置上停用指紋以繼續。',
      },
      're-enrol': '為加強安全，請重新註冊生物識別以繼續使用應用程式。',
      unavailable: { action: { 'enable-later': '稍後啟用', settings: '前往設定' } },
      'not-enroll': {
        title: '抱歉',
        message: '請在裝置設定中啟用生物識別驗證。',
        action: { ok: OK },
      },
      'enrollment-change': {
        title: '偵測到{{key}}已更改。',
        message: '為加強安全，{{key}}登入已停用。如需重新啟用，請再次註冊。',
        action: { ok: OK },
      },
      'register-change': {
        title: '偵測到用戶登入變更。',
        message: '為加強安全，Kestrova私人銀行應用程式的{{key}}已停用。',
        RM: { message: '為加強安全，Kestrova私人銀行家應用程式的{{key}}已停用。' },
      },
      'identify-fail': {
        title: '您的{{key}}驗證失敗次數過多。',
        message: '請再試，或使用正確的用戶名稱和密碼登入。',
        action: { ok: OK },
      },
      lock: { title: '{{key}}失敗', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      'register-fail': { title: '{{key}}失敗', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      cancel: { title: '{{key}}失敗', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      network: SYSTEM_ISSUES,
      'general-exception': SYSTEM_ISSUES,
    },
  },
  components: {
    'generic-loader': {
      messages: { processing: '正在處理您的資訊...' },
      tips: {},
      overlay: { title: '所需時間比預期更長' },
    },
    'dxa-form-layout': { submit: '提交', continue: '繼續', close: '關閉' },
    'field-help': '{{field}}說明',
    'date-input': { day: '日', month: '月', year: '年', open: '打開日期選擇器' },
    'user-profile': {
      ...identityFields,
      investmentCenter: '投資中心（賬務中心）',
      investmentCenterDrawerTitle: '投資中心（賬務中心）',
      selectInvestmentCenter: '選擇',
      investmentCenterOptions: { SN: '新加坡', HK: '香港', JE: '澤西島' },
      cifNumberHelpTitle: 'CIF 號碼',
      cifNumberHelpBody:
        '請輸入您的投資組合號碼。只需輸入數字，無需輸入任何後綴。\n' +
        '例如，如果您的投資組合號碼是 123456-1，請只輸入 123456。',
      cifNumberHelpOk: OK,
      done: '完成',
      selectMonth: '選擇月份',
      selectCountryOfBirth: '選擇',
      search: '搜尋',
    },
  },
  landing: { footer: footerZhHK },
};
