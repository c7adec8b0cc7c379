/*
 * Supplies the Simplified Chinese wording of the settings pages as one object shaped by
 * SettingsTexts. The larger sections are constants, each checked against its own part of that
 * type, and settingsCnZh joins them with the smaller ones. Where an English section is spread in
 * first, the Chinese keys after it win, and a key left out stays English without a type error.
 * Phrases used in several places come from the constants and helpers at the top.
 */
import { type SettingsTexts, settingsEn } from './settings.en';

/**
 * Nests the texts under result.success. Most callers spread the return value, which adds a result
 * key beside the section's own texts; sorvik.disconnect and the two biometric deactivation results
 * take it whole.
 */
const success = (title: string, body = '') => ({
  result: { success: { header: '一切就绪！', title, body, button: '完成' } },
});

const OK = '确定';
const SUBMIT = '提交';
const REQUIRED = '必填项';
const TRY_AGAIN = '请重试。';
const CIF_NOT_ADDED = '无法添加CIF';
/**
 * Runs while the module loads, so the table holds a finished string and the number is no i18next
 * placeholder: askManager(500) contains 参考编号：500.
 */
const askManager = (reference: number) =>
  `目前无法处理您的指示。如需进一步了解，请联系您的客户服务经理（参考编号：${reference}）。`;
/**
 * Serves as key in both biometric and zvKey, so the two pages name a method alike. The unsupported
 * case falls back on the general word.
 */
const BIOMETRIC_NAMES = { face: '面容识别', touch: '指纹', biometric: '生物识别', unsupported: '生物识别' };
const TERMS = '条款及细则';
/**
 * The empty anchor pair marks where the link goes. Its words aren't in this string, so keep the
 * pair when rewording.
 */
const BIOMETRIC_TIP = '任何在此手机上存有生物识别信息的人均可登录。请阅读<a></a>。';

/**
 * The header starts from the English one and lastLogin replaces a single label. Were the spread
 * written last, the English label would win.
 */
const landing: SettingsTexts['landing'] = {
  header: { ...settingsEn.landing.header, lastLogin: '上次登录：' },
  sections: {
    digitalServices: {
      title: '数字服务',
      innerTitle: '应用与安全',
      serviceItemsLabel: {
        language: 'Language / 语言',
        loginSecurityReview: '登录安全检查',
        changeStatementLanguage: '更改结单语言',
        manageCIFs: '管理您的CIF',
        manageSubscriptions: '管理订阅',
        manageAlerts: '管理通知',
        changeMima: '更改密码',
        deactivateFaceId: '停用面容识别',
        deactivateFingerprint: '停用指纹',
      },
    },
    otherlinks: {
      sectionTitle: '其他链接',
      onlineGuide: { title: '在线指南' },
      fxRates: { title: '外汇汇率' },
      sorvik: { title: 'Sorvik' },
      termOfUse: { title: '使用条款' },
      securityTips: { title: '安全提示' },
      fightingFraud: { title: '防范欺诈' },
      contactUs: { title: '联系我们' },
      disclosure: {
        title: '信息披露',
        dialog: {
          title: '信息披露',
          content: '查阅各类私人银行文件，包括各中心的收费、利率、资料概览及其他材料。',
          back: '返回',
          proceed: '继续',
        },
      },
      sustainability: { title: 'Kestrova可持续发展' },
      privateBanking: { title: 'Kestrova私人银行主页' },
    },
  },
};

/**
 * The rules are labels and test nothing: editing the 12 to 20 in the text doesn't change which
 * passwords are accepted. In specialChar the doubled backslash yields one backslash, and the
 * escaped quote a plain one.
 */
const changePassword: SettingsTexts['changePassword'] = {
  title: '设置新密码',
  oldPasswordLabel: '旧密码',
  newPasswordLabel: '新密码',
  newPasswordHint: '请选择您未在别处使用、且不含他人容易查到或猜到的信息的密码。',
  showPassword: '显示密码',
  hidePassword: '隐藏密码',
  submit: SUBMIT,
  requiredField: REQUIRED,
  rules: {
    oneLower: '一个小写字母',
    oneUpper: '一个大写字母',
    oneNumeric: '一个数字',
    specialChar: '特殊字符仅限 (!@#$%^&*+=},./|~`\\;:{"?<>\')',
    length: '12至20个字符',
    noWhiteSpace: '不得含空格或使用常见密码（如password123）',
    noConsecutive: '密码不得包含连续字符',
  },
  samePasswordError: { title: '新密码与当前密码相同。', content: TRY_AGAIN, ok: OK },
  apiError: { title: '您曾使用过此密码。', content: '请选择新的密码。', ok: OK },
  invalidPasswordError: { title: '您输入的密码无效。', content: TRY_AGAIN, ok: OK },
  logoutRequiredError: {
    title: '您已达到验证当前密码的次数上限。',
    content: '为安全起见，您的账户已被锁定。\n请使用登录页面的“忘记密码？”选项解锁账户并重设密码。',
    ok: OK,
  },
  ...success('您已成功更改密码！'),
};

/**
 * i18next fills the double braces at lookup: with key set to 面容识别, toggle reads 使用面容识别登录. The name
 * inside the braces must stay untranslated. Unlike key and tnc, tips has no unsupported entry.
 */
const biometric: SettingsTexts['biometric'] = {
  title: '登录方式',
  subtitle: '以{{key}}代替密码登录。',
  toggle: '使用{{key}}登录',
  description: '开启{{key}}后，您仍可使用用户名和密码登录。',
  key: BIOMETRIC_NAMES,
  tips: { face: BIOMETRIC_TIP, touch: BIOMETRIC_TIP, biometric: BIOMETRIC_TIP },
  tnc: { face: TERMS, touch: TERMS, biometric: TERMS, unsupported: TERMS },
  'confirm-dialog': {
    title: '关闭{{key}}？',
    content: '关闭{{key}}后，您需使用用户名和密码登录。',
    action: { disable: '关闭', cancel: '取消' },
  },
  'tnc-dialog': { ...settingsEn.biometric['tnc-dialog'], title: TERMS, close: '关闭' },
};

const zvKey: SettingsTexts['zvKey'] = {
  title: '升级至ZV Key',
  subtitle: '将此手机设为您的安全设备，无需等待短信即可批准交易。',
  action: '设置ZV Key',
  pageTitle: 'ZV Key',
  key: BIOMETRIC_NAMES,
  biometricAuthenticationTitle: '使用{{key}}批准',
  biometricAuthenticationDesc: '以{{key}}代替ZV Key的密码。',
  transactionVerifyTitle: '交易验证',
  transactionVerifyDesc: '在此手机上接收交易验证请求。',
  receiveVerificationMessage: '此手机会接收您的验证请求。',
  genericError: { title: '抱歉，系统出现问题。', content: '请稍后再试。', ok: OK },
};

/**
 * The login-history components look up event, eventFilterSheet.dateSelection and
 * filters.confirmLabel by these key names, so a rename has to be made there too. Singular and
 * plural labels match because Chinese nouns don't change with number.
 */
const loginSecurityReview: SettingsTexts['loginSecurityReview'] = {
  title: '登录安全检查',
  NoDataText: '暂无数据。',
  filters: {
    allEvents: '所有事件',
    allDevices: '所有设备',
    event: '事件',
    events: '事件',
    device: '设备',
    devices: '设备',
    dateSelection: '选择日期',
    '3m': '3个月',
    '1w': '1周',
    '1m': '1个月',
    confirmLabel: '应用',
  },
  search: { placeholder: '按名称或关键词搜索' },
  event: { device: '设备', ipAddress: 'IP地址', events: '事件', sessionDuration: '登录时长' },
  eventFilterSheet: {
    dateSelection: {
      lastWeek: '最近一周',
      lastMonth: '最近一个月',
      last3Months: '最近3个月',
      from: '从',
      to: '至',
      selectStartDate: '选择开始日期',
      selectEndDate: '选择结束日期',
      selectMonth: '选择月份',
      ok: OK,
      invalidRange: '结束日期应介于开始日期与今天之间',
    },
  },
};

/**
 * The risk disclosure is one string with its three points parted by newlines, while
 * infoDrawer.items has one string per point. Both carry typed numbers, so inserting a point means
 * renumbering by hand. The marketInsights description quotes the title of manageSubscriptions,
 * 市场观点订阅; change the two together.
 */
const manageAlerts: SettingsTexts['manageAlerts'] = {
  title: '管理您的通知',
  description:
    '通知将按下方所选方式发送。开启手机和/或电子邮件通知，即可通过您登记的联系方式安全接收最新消息。本应用不提供汇出付款功能；如需通过电子邮件或短信接收相关通知，请联系您的私人银行家。',
  typesTitle: '开启以下类型的通知：',
  submit: SUBMIT,
  channels: { mobile: '手机', email: '电子邮件' },
  types: {
    marketInsights: {
      label: '市场观点/交易建议',
      description: '如需订阅或退订刊物，请前往“服务”下的“市场观点订阅”。',
    },
    service: { label: '服务', description: '您仍会收到必要的通知。' },
    transactions: {
      label: '交易',
      description: '开启后，您将按提示类型收到通知。',
      infoDrawer: {
        open: '关于交易通知',
        title: '交易',
        items: [
          '1. 股票挂钩结构性产品：如已选择通知方式，您只会收到手机提示。',
          '2. 股票交易：您将按所选的通知方式收到手机提示、电子邮件提示或两者。股票交易的短信为必要提示。',
        ],
        ok: OK,
      },
    },
  },
  riskDisclosure: {
    title: '风险披露声明（适用于选择不接收交易执行通知的客户）：',
    content:
      '1. 如您选择不接收交易执行通知，账户中的指令执行时您将不会即时获知。未经授权或有误的交易可能要到您查阅成交单据或结单时才被发现。\n2. 您可能因此无法及时采取行动，例如向本行报告、更改密码或平仓，由此产生的损失或会在此期间扩大。\n3. 您确认了解并接受上述风险。因您选择不接收通知而产生的任何损失概由您承担；对于本行按此决定行事而招致的一切索偿、费用及损失，您同意向本行作出弥偿。',
  },
  ...success('感谢您更新通知偏好。'),
};

/**
 * The failed, duplicate and full cases share one title, so only the message tells them apart:
 * reference 500 for a failure, 600 for full. The cifId placeholder passes through success as plain
 * text and is filled at lookup, so 123456 gives CIF - 123456 已成功添加。
 */
const manageCif: SettingsTexts['manageCif'] = {
  title: '管理您的CIF',
  addCif: '添加CIF',
  netPosition: '净资产',
  addCifPage: {
    title: '添加CIF',
    subtitle: '如需添加CIF，请填写以下资料。',
    addButton: '添加',
    cifNumber: 'CIF号码',
    cifNumberPlaceholder: '例如123456',
    investCenter: '投资中心（簿记中心）',
    investCenterTitle: '投资中心',
    investCenterPlaceholder: '请选择',
    investmentCenter: { Singapore: '新加坡', HongKong: '香港', Jersey: '泽西岛' },
    termConditionPrefix: '我接受',
    termConditionPostfix: TERMS,
    cifNumberRequired: REQUIRED,
    investCenterRequired: REQUIRED,
    cifNumberInvalid: '请输入数字。',
    addCifFailTitle: CIF_NOT_ADDED,
    addCifFailMessage: askManager(500),
    addCifDuplicateTitle: CIF_NOT_ADDED,
    addCifDuplicateMessage: '此CIF已添加至Kestrova私人银行应用。请输入另一个CIF。',
    addCifFullTitle: CIF_NOT_ADDED,
    addCifFullMessage: askManager(600),
    addCifFailButton: OK,
    ...success('CIF - {{cifId}} 已成功添加。'),
  },
  removeCif: {
    open: '移除CIF {{cifId}}',
    title: '您确定要移除CIF',
    content:
      '请注意，CIF - {{cifId}} 是此登录账户下的最后一个CIF。如继续，此账户连同您的Sorvik账户、消息及收款人资料（如有）将被删除。您也将无法再登录此账户。',
    keep: '否，保留',
    remove: '是，移除',
    ...success('CIF - {{cifId}} 已从账户中移除。'),
  },
};

/**
 * The success body sends the reader to 服务 > 管理通知, which repeats the manageAlerts label in landing.
 * The option keys are identifiers; only label and desc are wording.
 */
const manageSubscriptions: SettingsTexts['manageSubscriptions'] = {
  title: '市场观点订阅',
  subtitle: '请至少选择一份市场观点刊物进行订阅。',
  emptyMsg: '目前没有可订阅的刊物。',
  submit: SUBMIT,
  options: {
    monthlyOutlook: { label: '环球每月展望', desc: '我们对全球经济及各类资产的看法。' },
    marketWatch: { label: '市场观察', desc: '每逢事件牵动市场时的简评。' },
    weeklyDigest: { label: '每周市场摘要', desc: '过去一周的回顾及未来的关注重点。' },
    dailyNotes: { label: '每日简报', desc: '在您开始新的一天前了解隔夜消息。' },
    longTermStudies: { label: '长期市场研究', desc: '影响未来数年的主题。' },
    investmentBriefing: { label: '投资简报', desc: '我们的展望对投资组合的启示。' },
    tradeIdeas: { label: '每日交易建议', desc: '关于股票、债券及外汇的交易建议。' },
  },
  ...success(
    '感谢您更新订阅设置。',
    '您可在“通讯中心”查看已订阅的市场观点/交易建议。如需通过登记的手机及电子邮箱接收通知，请前往“服务 > 管理通知”更新您的通知偏好。',
  ),
};

/**
 * The guideline and client-terms texts are one sentence cut around two links, 我已阅读Sorvik + 指引 and
 * so on, so a new word order means moving words between the pieces. In connect, success is spread
 * after the English texts so that the Chinese result wins.
 */
const sorvik: SettingsTexts['sorvik'] = {
  title: '一览您所有的Kestrova账户',
  subtitle: '连接后即可查看您在不同地区/国家持有的Kestrova账户',
  connectNewAccount: '连接新账户',
  accounts: '账户',
  currentBalance: '当前余额',
  disconnectAccount: '断开{{country}}账户',
  disconnectDialog: {
    title: '您确定要断开{{country}}账户吗？',
    content: '您将无法再查看此国家/市场的账户余额。',
    cancelButton: '否，返回',
    confirmButton: '是，断开连接',
  },
  connect: {
    ...settingsEn.sorvik.connect,
    title: '连接新的Sorvik账户',
    countryLabel: '国家/地区',
    countryPlaceholder: '请选择',
    usernameLabel: '用户名',
    usernamePlaceholder: '例如Dough',
    passwordLabel: '密码',
    guidelinesTextBefore: '我已阅读Sorvik',
    guidelinesLinkText: '指引',
    guidelinesTextAfter: '，并同意我对Sorvik服务的使用受我与贵行的银行协议约束，尤其是',
    clientTermsLinkText: '客户条款',
    clientTermsTextAfter: '。',
    importantInfoTitle: '重要信息',
    importantInfoContent:
      'Sorvik让您在Kestrova私人银行查看全球指定Kestrova银行账户的实时余额。此服务仅供查看：您可即时浏览账户概况，但不能在Kestrova银行账户之间转账。如需进行交易或查看交易记录，您须登录该国家/地区的网上银行。所有须“双方/全体签署”的香港联名账户均不会在Sorvik中显示。',
    dpsContentTitle: '仅适用于香港簿记中心账户的存款',
    hkdpbBadgeAlt: '香港存款保障委员会',
    submitButton: '连接',
    ...success('您的Sorvik账户已成功连接！'),
  },
  disconnect: success('您的Sorvik账户已成功断开。'),
};

/**
 * chooseLanguage and the masked mobile placeholder come from English as they are, so an edit there
 * shows here too. The labels mobileNumber and emailAddress end in a space that is part of the
 * text; trimming it changes what is displayed.
 */
export const settingsCnZh: SettingsTexts = {
  landing,
  chooseLanguage: settingsEn.chooseLanguage,
  changePassword,
  biometric,
  deactivateBiometric: {
    ...settingsEn.deactivateBiometric,
    faceIdTitle: '您确定要停用面容识别吗？',
    touchIdTitle: '您确定要停用指纹吗？',
    cancel: '取消',
    yes: '是',
  },
  deactivateBiometricTouch: success('您的指纹已成功停用！'),
  deactivateBiometricFace: success('您的面容识别已成功停用！'),
  zvKey,
  screenshot: {
    title: '屏幕截图',
    subtitle: '屏幕截图可能让他人看到您的账户。请像保管结单一样妥善保管。',
    toggle: '允许屏幕截图',
    action: { ok: OK },
  },
  loginSecurityReview,
  manageAlerts,
  manageCif,
  manageSubscriptions,
  otp: {
    title: '验证',
    subTitle: '请输入发送至以下号码及邮箱的一次性密码：',
    mobileNumber: '手机号码 ',
    maskedMobilePlaceholder: settingsEn.otp.maskedMobilePlaceholder,
    emailAddress: '电子邮箱 ',
    resendCode: '重新发送一次性密码',
    maxAttemptsTitle: '您已达到重新发送验证码的次数上限。',
    maxAttemptsContent: '为安全起见，我们须终止您的申请。\n请稍后再试或联系您的私人银行家。',
    maxAttemptsButton: OK,
    expiredOtpTitle: '一次性密码已过期，请点击重新发送以获取新的一次性密码',
    expiredOtpContent: '请重新登录。',
    expiredOtpButton: OK,
  },
  statementLanguage: {
    title: '设置结单语言',
    subtitle: '中文结单可选繁体或简体。如在临近月底时更改语言，可能要到下月的结单才会生效。',
    submit: SUBMIT,
    errorMessage: '没有可设置语言偏好的CIF',
    errorButton: OK,
    languageList: { S: '简体中文 + 英文', T: '繁体中文 + 英文', E: '仅英文' },
    ...success('您的偏好已成功更新。'),
  },
  sorvik,
};
