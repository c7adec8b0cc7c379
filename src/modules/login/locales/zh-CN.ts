/*
 * Supplies the Simplified Chinese wording for the login area as one object, zhCN, covering error
 * messages, page texts, biometric prompts, form components and the landing footer. Wording needed
 * in more than one place is held in constants, a small helper function and a shared field group,
 * which the final object pulls in by name or by spread. Everything is evaluated once, top to
 * bottom, as the module loads, so a constant has to be declared above any object literal that
 * reads it. Some entries are read straight from en, so an edit there changes this locale too.
 */
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { footerZhCN } from '@/modules/shared/client-footer/locales/zh-CN';
import { en, type LoginTexts } from './en';

/**
 * Declared first because SYSTEM_ISSUES and identityFields read it while the module is still
 * loading; moving it below them would throw a ReferenceError at import.
 */
const OK = '确定';

/**
 * Body text for four errors whose titles differ: invalid reset input, invalid user context, and
 * the failed username and password resets. It has to make sense under each of those titles, so
 * keep it free of any cause.
 */
const CONTACT_BANKER = '如需更多信息，请联系您的私人银行家。';
/**
 * Shared by the attempts-exceeded error, its dialog variant and the send-limit error. It says the
 * application has been ended, so it doesn't suit an error after which the user may simply carry
 * on.
 */
const TOO_MANY_CODES = '出于安全考虑，我们必须终止您的申请。请稍后再试或联系您的私人银行家。';
/**
 * Title for both ERR_SEC_OTP_MAX_ATTEMPTS and ERR_SEND_OTP_LIMIT_REACHED, so the two look the same
 * to the user. The dialog variant doesn't use it: its title is read from en while its body is
 * TOO_MANY_CODES.
 */
const CODE_LIMIT_REACHED = '您重新发送验证码的次数已达上限';
/**
 * Names username and password together, so the message doesn't reveal which one was wrong. The
 * failed-attempt, invalid-user-ID and biometric-registration errors share it, which keeps an
 * unknown username indistinguishable from a bad password in this text.
 */
const WRONG_USERNAME = '您输入的用户名或密码可能有误。';
/**
 * Partner of WRONG_USERNAME in all three places. In the biometric-registration pair the body key
 * ends in _CONTENT, whereas the other two bodies use the plain error code.
 */
const TRY_USERNAME_AGAIN = '请重试，并注意用户名和密码均区分大小写。';
/**
 * Counterpart of WRONG_USERNAME for sign-in by Bank ID. It is the title of ERR_QBT_LOGIN_USE_PSID,
 * of ERR_QBT_RM_LOGIN_INVALID_USER_ID and of the invalid-user-ID entry nested under RM, where the
 * same code as the top-level one gets Bank ID wording instead of username wording.
 */
const WRONG_BANK_ID = '您输入的 Bank ID 或密码可能有误。';
/**
 * Mentions case sensitivity for the password only. ERR_QBT_LOGIN_USE_PSID shares the WRONG_BANK_ID
 * title but keeps its own body, because that one says the Bank ID is case-sensitive as well.
 */
const TRY_PASSWORD_AGAIN = '请重试，并注意密码区分大小写。';

/**
 * Fallback advice for the lock, register-fail and cancel prompts, which also share the title
 * pattern '{{key}}失败'; with 指纹 filled in, that title reads 指纹失败. The identify-fail prompt has its
 * own sentence because it also offers another try.
 */
const LOGIN_WITH_PASSWORD = '请使用您的用户名和密码登录。';
/**
 * A whole message rather than a string: network and general-exception both point to this one
 * object, not to copies. Treat it as read-only, since changing a property through one key would
 * show up under the other. To word the two cases differently, give one of them its own object.
 */
const SYSTEM_ISSUES = { title: '抱歉，系统出现问题。', message: '请稍后再试。', action: { ok: OK } };

/**
 * Used as the content of the maintenance page and as the body of the pre-login maintenance notice,
 * so both change together. The double \n leaves a blank line between paragraphs, and the single \n
 * in the closing puts the signature directly under 此致. The layout therefore depends on the line
 * breaks being kept when the text is displayed. The letter promises recovery within hours without
 * giving a time.
 */
const MAINTENANCE_LETTER =
  '尊敬的客户：\n\n' +
  '由于正在进行必要的系统维护，Kestrova私人银行应用程序目前无法使用。预计服务将在数小时内恢复正常。\n\n' +
  '对于此次服务中断给您带来的不便，我们深表歉意。如有任何疑问或顾虑，请联系您的私人银行家。\n\n' +
  '感谢您的耐心等待。\n\n' +
  '此致\nKestrova私人银行';

/**
 * The sample follows the username advice given further down: 14 characters against the suggested
 * minimum of 8, with upper case, lower case and digits, and no special characters. Keep it that
 * way if it is replaced. It has to stay above identityFields, which reads it.
 */
const USERNAME_EXAMPLE = '例如 SunnyHarbour88';
/**
 * Serves as the face subtitle, the form subtitle and the biometric subtitle of the
 * create-credential page. It also states the limit of one username per device, so a change to that
 * limit has to be made here and in FINGERPRINT_REGISTRATION.
 */
const FACE_REGISTRATION = '登录以注册 Face ID。每台设备只能注册一个用户名。';
/**
 * Used for both the touch and the biometric subtitle, so a device reported under the general
 * biometric kind gets fingerprint wording on the registration page, matching the title there,
 * which is 注册指纹 for both.
 */
const FINGERPRINT_REGISTRATION = '登录以注册指纹。每台设备只能注册一个用户名。';
/**
 * Fills two keys of process-result, biometric-register-title and
 * biometricRegistrationSuccessMessage. The fingerprint version is a separate literal beside them,
 * so a rewording of the success message needs both edited.
 */
const FACE_REGISTERED = '您的 Face ID 注册已成功激活！';
/**
 * Subtitle shown when credentials are created: on the account page, and for registering or
 * choosing a new username on the create-credential page. The password reset subtitle is separate,
 * since this sentence speaks of a username as well.
 */
const CREDENTIALS_PURPOSE = '您将使用此用户名和密码登录我们的手机银行和网上银行。';

/**
 * Builds the warning that anyone enrolled on the device can open the account, once per biometric
 * kind. It is called twice for dialogContent: the first result is spread at the top level and the
 * second sits under RM, so both levels have the keys face, touch and biometric. The name is
 * inserted directly before 应用程序账户, so 'Kestrova私人银行' gives 您的Kestrova私人银行应用程序账户; pass it without
 * 应用程序 or the word appears twice. Unlike the {{key}} markers, ${app} is resolved while the module
 * loads.
 */
const anyoneOnDevice = (app: string) => ({
  face: `请注意，存储在本设备上的任何面容均可通过 Face ID 访问您的${app}应用程序账户。`,
  touch: `请注意，存储在本设备上的任何指纹均可通过指纹访问您的${app}应用程序账户。`,
  biometric: `请注意，存储在本设备上的任何生物特征均可通过生物识别访问您的${app}应用程序账户。`,
});

/**
 * Spread into both pages.signup and components 'user-profile', so an edit here reaches both forms.
 * Prompts whose wording differs stay outside: selectCountryOfBirth is 选择出生国家/地区 in signup but just
 * 选择 in user-profile. A key added here would be overridden by a same-named key written after the
 * spread. Some values are halves of one sentence: contactUsDesc starts with a comma because it
 * continues contactUs, giving 立即联系我们，了解如何成为…, and acceptTerms runs on into termsAndConditions.
 */
const identityFields = {
  cifNumber: 'CIF 号码',
  enterCifNumber: '例如 123456',
  documentId: '证件号码',
  enterDocumentId: '例如 123456',
  documentIdHelpTitle: '证件号码',
  documentIdHelpBody:
    '请输入您先前提供给我们存档的证件号码。我们接受以下证件类型：工作准证、\n' +
    '美国绿卡、港澳居民有效出入境通行证、台湾居民来往大陆通行证、护照、军人身份证、驾驶执照、国民身份证、居民身份证、社会保障卡（美国）、国民健康证（欧盟）、遗嘱认证书、PAN 卡及选民证。\n' +
    '请注意，我们不接受以 Aadhaar 号码注册。',
  documentIdHelpOk: OK,
  lastName: '姓氏',
  enterLastName: '例如 Tan',
  dateOfBirth: '出生日期',
  selectDate: '选择日期',
  countryOfBirth: '出生国家/地区',
  contactUs: '立即联系我们',
  contactUsDesc: '，了解如何成为Kestrova私人银行客户。',
  acceptTerms: '我接受',
  termsAndConditions: '条款及细则',
  username: '用户名',
  usernamePlaceholder: USERNAME_EXAMPLE,
};

/**
 * The LoginTexts annotation makes the compiler reject a missing required key. Keep {{key}},
 * {{min}}, {{max}} and {{field}} intact when translating; they are plain text here, to be filled
 * in later. Limits such as 12-20 characters, 5 characters and 1900 are written into the sentences
 * and must be edited by hand if the rules change. In pages.biometric, entry is spread again
 * because the outer spread is shallow: writing only back would drop its other keys. The spaces
 * around the expiry fragments leave room for a number: 您的密码将在 5 天后到期。
 */
export const zhCN: LoginTexts = {
  error: {
    common: {
      GENERAL_EXCEPTION_TITLE: '目前无法处理您的指示。',
      GENERAL_EXCEPTION: '如需进一步了解，请联系您的客户服务经理',
      ERR_FORGOT_PWD_INVALID_INPUT_TITLE: '由于资料无效，我们无法处理您的请求。',
      ERR_FORGOT_PWD_INVALID_INPUT: CONTACT_BANKER,
      ERR_DXO_TEMPPWD_NEWPWD_SAME_TITLE: '您曾使用过此密码。',
      ERR_DXO_TEMPPWD_NEWPWD_SAME: '请选择新密码。',
      ERR_DXO_OLD_PWD_FAIL_TITLE: '您输入的密码无效。',
      ERR_DXO_OLD_PWD_FAIL: '请重试。',
      ERR_DXO_PWD_RESTRICTED_TITLE: '您输入的密码无效。',
      ERR_DXO_PWD_RESTRICTED: '请重试。',
      ERR_SEC_OTP_EXPIRED_TITLE: '由于您的一次性密码已过期，我们无法处理您的请求。',
      ERR_SEC_OTP_EXPIRED: '请重新登录。',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: '请确认一次性密码是否正确',
      ERR_SEC_OTP_INVALID_TOKEN: '请输入有效的一次性密码。',
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: CODE_LIMIT_REACHED,
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG_TITLE: en.error.common.ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG_TITLE,
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_SEND_OTP_LIMIT_REACHED_TITLE: CODE_LIMIT_REACHED,
      ERR_SEND_OTP_LIMIT_REACHED: TOO_MANY_CODES,
      ERR_SEC_OTP_INVALID_REQUEST: '无效请求',
      ERR_QBT_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_ATTEMPT_FAILED: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_INVALID_USER_ID: TRY_USERNAME_AGAIN,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_CONTENT: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_ACCOUNT_LOCKED_TITLE: '由于多次登录失败，您的账户已被锁定。',
      ERR_QBT_LOGIN_ACCOUNT_LOCKED: '请重设您的密码。',
      ERR_QBT_LOGIN_USE_PSID_TITLE: WRONG_BANK_ID,
      ERR_QBT_LOGIN_USE_PSID: '请重试，并注意 Bank ID 和密码均区分大小写。',
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED_TITLE: en.error.common.ERR_QBT_RM_LOGIN_ATTEMPT_FAILED_TITLE,
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED: en.error.common.ERR_QBT_RM_LOGIN_ATTEMPT_FAILED,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      RM: {
        ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
        ERR_QBT_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      },
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_TITLE: '您的登录凭证尚未激活。',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_1: '请提交 Helvask 工单，以获取ZV私人银行应用程序的使用权限。',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_NEED_HELP: '需要帮助？',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_3: '请联系您当地的支持团队。',
      ERR_SEC_INVALID_USER_CONTEXT_TITLE: '由于安全原因，登录失败。',
      ERR_SEC_INVALID_USER_CONTEXT: CONTACT_BANKER,
      ERR_REGISTATION_REGISTERED_USER_TITLE: en.error.common.ERR_REGISTATION_REGISTERED_USER_TITLE,
      ERR_REGISTATION_REGISTERED_USER: en.error.common.ERR_REGISTATION_REGISTERED_USER,
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME_TITLE: '由于安全原因，用户名重设失败。',
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME: CONTACT_BANKER,
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY_TITLE: '由于安全原因，密码重设失败。',
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY: CONTACT_BANKER,
      ERR_SEC_MAX_DEVICE_COUNT_TITLE: '设备数量已达上限',
      'error-modal': { action: { ok: OK } },
    },
  },
  pages: {
    maintenance: {
      title: '系统维护',
      content: MAINTENANCE_LETTER,
      action: { 'visit-website': '浏览网站', 'visit-website-url': clientWebPages.home },
    },
    'pre-login': {
      login: '登录',
      'account-modification': '注册',
      welcome: '欢迎',
      'wealth-insights': { title: '财富洞察' },
      action: { 'read-more': '阅读更多' },
      feedback_success_message: '感谢您，反馈已提交。',
      ulvinkUrl: clientWebPages.barrierFree,
      'location-notice': en.pages['pre-login']['location-notice'],
      'language-selector': {
        language: '简中',
        dialog: en.pages['pre-login']['language-selector'].dialog,
      },
      'help-and-about': {
        title: '帮助与关于',
        subTitles: { 'subTitle-1': '重要信息', 'subTitle-2': '需要帮助？' },
        items: {
          'item-1': '使用条款',
          'item-2': '安全提示',
          'item-3': '打击诈骗',
          'item-4': '隐私声明',
          'item-5': '在线指南',
          'item-6': '联系我们',
          'item-7': 'ZV可持续发展主页',
          'item-8': 'ZV私人银行主页',
        },
      },
      'privacy-notice': en.pages['pre-login']['privacy-notice'],
      'important-notice': {
        'system-maintenance': '计划维护',
        'important-notice': '重要通知',
        'important-information': '重要通知',
      },
      maintenance: { title: '系统维护', body: MAINTENANCE_LETTER, button: '浏览网站' },
      'force-upgrade': {
        title: '需要升级',
        message: 'DI Dudovaz Uvar 应用程序已有新版本。',
        rmMessage: 'DI Dudovaz Uvarer 应用程序已有新版本。',
        button: '立即升级',
      },
    },
    login: {
      username: '用户名',
      bankId: en.pages.login.bankId,
      passcode: '密码',
      requiredField: '必填项',
      forgotUsername: '忘记用户名？',
      forgotPasscode: '忘记密码？',
      register: '注册',
      login: '登录',
      back: '返回',
      'welcome-1': '欢迎！',
      'welcome-2': '请登录。',
      'welcome-3': '欢迎回来',
      'not-you': '不是您？',
      'show-password': '显示密码',
      'hide-password': '隐藏密码',
      aboutToExpireDetail1: '您的密码将在 ',
      day: ' 天后到期。',
      days: ' 天后到期。',
      aboutToExpireDetail2: '密码到期后，您需要先重设密码才能登录。',
      passwordExpiredTitle: '您的密码已到期。',
      passwordExpiredDetail: '您上次更改密码已是一年前。您必须先更改密码才能登录。',
      'error-modal': {
        action: {
          ok: OK,
          'maybe-later': '稍后再说',
          forgot: '重设密码？',
          later: '稍后',
          exit: '退出',
          changePasswordNowButton: '立即更改密码',
        },
      },
      'biometric-disabled-notice-modal': {
        title: '检测到用户登录变更。',
        content: en.pages.login['biometric-disabled-notice-modal'].content,
        action: { ok: OK },
      },
      biometric: {
        notEnabledTitle: '{{key}}未启用',
        notEnabledContent: '要使用此功能，请在设备设置中启用{{key}}。',
      },
    },
    biometric: { ...en.pages.biometric, entry: { ...en.pages.biometric.entry, back: '返回' }, back: '返回' },
    'biometric-registration': {
      title: { face: '注册 Face ID', touch: '注册指纹', biometric: '注册指纹' },
      subtitle: {
        face: FACE_REGISTRATION,
        touch: FINGERPRINT_REGISTRATION,
        biometric: FINGERPRINT_REGISTRATION,
      },
      formTitle: '注册 Face ID',
      formSubtitle: FACE_REGISTRATION,
      username: '用户名',
      bankid: en.pages['biometric-registration'].bankid,
      bankidPlaceholder: '',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passwordPlaceholder: '例如 123456',
      pass: '密码',
      word: '',
      acceptTerms: '我接受',
      termsAndConditions: '条款及细则',
      dialogTitle: { face: '激活 Face ID？', touch: '激活指纹？', biometric: '激活生物识别？' },
      dialogContent: {
        ...anyoneOnDevice('Kestrova私人银行'),
        RM: anyoneOnDevice('Kestrova私人银行家'),
      },
      dialogCancel: '取消',
      dialogContinue: '继续',
    },
    logout: {
      title: '您已登出',
      sessionTitle: '您已\n登出',
      subtitle: {
        sessionInvalid: '出于安全考虑，\n您的会话已超时。请重新登录\n以访问您的账户。',
        common: en.pages.logout.subtitle.common,
      },
      nps_greetings: '您好！',
      nps_hifi_message: en.pages.logout.nps_hifi_message,
      nps_subtitle: ' 您如何评价目前的使用体验？',
      rating: { poor: '差', fair: '一般', good: '好', 'very-good': '很好', excellent: '非常好' },
      feedback: '请告诉我们如何改进',
      feedback_optional: '（选填）',
      submit: '提交',
      login: '重新登录',
      sessionLogin: '登录',
    },
    signup: {
      title: '让我们为您建立个人资料',
      subTitle1: '您的账户必须与现有的Kestrova私人银行客户信息档案（CIF）号码关联。',
      subTitle2: '如有任何疑问，请联系您的私人银行家。',
      forgotUsernameTitle: '忘记用户名？',
      forgotUsernameSubtitle: '要重设您的用户名，请协助我们验证您的身份。',
      continue: '继续',
      ...identityFields,
      investmentCenter: '投资中心（账务中心）',
      investmentCenterDrawerTitle: '投资中心',
      selectInvestmentCenter: '选择投资中心',
      selectCountryOfBirth: '选择出生国家/地区',
    },
    'forget-password': {
      title: '忘记密码？',
      subTitle1: '要重设您的密码，请协助我们验证您的身份。',
      username: '用户名',
      'error-modal': { action: { ok: OK } },
    },
    unsubscribe: { successPopupMessage: '您已成功取消订阅市场洞察和交易建议。' },
    validationMessage: {
      requiredField: '必填项',
      numericOnly: '请输入数字',
      cifNumberInvalid: 'CIF 只能包含数字',
      documentIdMinLength: '证件号码至少需要 5 个字符',
      dateFormat: '请以 DD/MM/YYYY 格式输入日期',
      dateOfBirthFuture: '出生日期不得晚于今天',
      dateOfBirthOutOfRange: '出生日期不得早于 1900 年',
    },
    'account-modification': {
      title: '创建新账户',
      subTitle: CREDENTIALS_PURPOSE,
      submit: '提交',
      username: '用户名',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passcode: '密码',
      usernameLengthValidation: '请输入 {{min}} 至 {{max}} 个字符的用户名',
      usernameAlphanumericValidation: '用户名只能包含字母和数字。除下划线外，不允许使用空格或特殊字符。',
      usernameRestrictedValidation: '您输入的用户名无法使用。请尝试其他用户名。',
      passwordLengthValidation: '请输入 {{min}} 至 {{max}} 个字符的密码。',
      passwordAlphanumericValidation: '密码只能包含字母和数字，不含空格和特殊字符（例如 @,$,&,%,#）。',
      usernameTooltip:
        '为使用户名更安全，请使用至少 8 个字符，并混合使用大小写字母和数字。不接受 #、& 等特殊字符。',
      usernameHelpTitle: '用户名',
      usernameHelpBody:
        '为使用户名更安全，请使用至少 8 个字符，并混合使用大小写字母和数字。除下划线（例如 _）外，不允许使用特殊字符。',
    },
    'create-password': {
      title: '创建新密码',
      submit: '提交',
      passcode: '密码',
      passwordGuidelines: '请选择独特的密码，不要包含他人容易查到或猜到的信息。',
      validation: {
        lowercaseRule: '一个小写字母',
        uppercaseRule: '一个大写字母',
        numericRule: '一个数字',
        specialCharRule: '特殊字符仅限 (!@#$%^&*+=},./|~`\\;:{"?<>\')',
        lengthRule: '12-20 个字符',
        noWhitespaceRule: '不含空格或常见密码（例如“password1”）',
        noConsecutiveRule: '密码不应包含连续字符',
      },
    },
    otp: {
      title: '验证',
      subTitle: '请输入发送至以下号码及邮箱的一次性密码：',
      mobileNumber: '手机号码 ',
      maskedMobilePlaceholder: en.pages.otp.maskedMobilePlaceholder,
      emailAddress: '电子邮箱 ',
      resendCode: '重新发送一次性密码',
    },
    'process-result': {
      signupSuccessMessage: '感谢您注册Kestrova私人银行应用程序！',
      forgetPasswordSuccessMessage: '您已成功更改密码！',
      forgetPasswordSuccessSubMessage: '请使用新密码登录。',
      forgetUsernameSuccessMessage: '您已成功设置新的用户名！',
      'biometric-register-title': FACE_REGISTERED,
      'biometric-register-title-fingerprint': '您的指纹注册已成功激活！',
      biometricRegistrationSuccessMessage: FACE_REGISTERED,
      success_message: '一切就绪！',
      loginButton: '登录',
      doneButton: '完成',
    },
    'create-credential': {
      'reset-password-title': '创建新密码',
      'register-title': '创建新账户',
      'forget-username-title': '创建新用户名',
      'biometric-register-title': '注册 Face ID',
      'reset-password-subtitle': '',
      'register-subtitle': CREDENTIALS_PURPOSE,
      'forget-username-subtitle': CREDENTIALS_PURPOSE,
      'biometric-register-subtitle': FACE_REGISTRATION,
    },
  },
  biometric: {
    'localized-reason': '使用生物识别登录',
    'localized-cancel': '取消',
    key: { face: en.biometric.key.face, touch: '指纹', biometric: '生物识别', unsupported: '' },
    error: {
      'login-change': {
        title: '检测到密码已更改。',
        message: '为加强安全，{{key}}登录已停用。如需重新启用，请再次注册。',
        action: { ok: OK },
      },
      'max-limit': {
        title: '已达上限',
        message:
          '您启用生物识别登录的设备数量已达上限。如需在本设备上启用生物识别，请先在之前注册的设备上停用生物识别。',
        action: { 'detach-all': '全部解除', later: '稍后' },
      },
      'max-device-count': {
        'touch-id': '请在之前注册的设备上停用触控 ID 以继续。',
        'face-id': '请在之前注册的设备上停用 Face ID 以继续。',
        fingerprint: '请在之前注册的设备上停用指纹以继续。',
      },
      're-enrol': '为加强安全，请重新注册生物识别以继续使用应用程序。',
      unavailable: { action: { 'enable-later': '稍后启用', settings: '前往设置' } },
      'not-enroll': {
        title: '抱歉',
        message: '请在设备设置中启用生物识别验证。',
        action: { ok: OK },
      },
      'enrollment-change': {
        title: '检测到{{key}}已更改。',
        message: '为加强安全，{{key}}登录已停用。如需重新启用，请再次注册。',
        action: { ok: OK },
      },
      'register-change': {
        title: '检测到用户登录变更。',
        message: '为加强安全，Kestrova私人银行应用程序的{{key}}已停用。',
        RM: { message: '为加强安全，Kestrova私人银行家应用程序的{{key}}已停用。' },
      },
      'identify-fail': {
        title: '您的{{key}}验证失败次数过多。',
        message: '请重试，或使用正确的用户名和密码登录。',
        action: { ok: OK },
      },
      lock: { title: '{{key}}失败', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      'register-fail': { title: '{{key}}失败', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      cancel: { title: '{{key}}失败', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      network: SYSTEM_ISSUES,
      'general-exception': SYSTEM_ISSUES,
    },
  },
  components: {
    'generic-loader': {
      messages: { processing: '正在处理您的信息...' },
      tips: {},
      overlay: { title: '所需时间比预期更长' },
    },
    'dxa-form-layout': { submit: '提交', continue: '继续', close: '关闭' },
    'field-help': '{{field}}说明',
    'date-input': { day: '日', month: '月', year: '年', open: '打开日期选择器' },
    'user-profile': {
      ...identityFields,
      investmentCenter: '投资中心（账务中心）',
      investmentCenterDrawerTitle: '投资中心（账务中心）',
      selectInvestmentCenter: '选择',
      investmentCenterOptions: { SN: '新加坡', HK: '香港', JE: '泽西岛' },
      cifNumberHelpTitle: 'CIF 号码',
      cifNumberHelpBody:
        '请输入您的投资组合号码。只需输入数字，无需输入任何后缀。\n' +
        '例如，如果您的投资组合号码是 123456-1，请只输入 123456。',
      cifNumberHelpOk: OK,
      done: '完成',
      selectMonth: '选择月份',
      selectCountryOfBirth: '选择',
      search: '搜索',
    },
  },
  landing: { footer: footerZhCN },
};
