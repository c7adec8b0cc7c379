import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';

const askToAccept = (document: string) =>
  `使用 Kestrova（中国）网上银行或手机银行服务前，请阅读并接受最新的《${document}》。`;

/** What is missing here is shown in English: the desktop page's own texts, and those that are the same in both. */
export const cnZh: TextTable = {
  error: {
    common: {
      GENERAL_EXCEPTION: `我们暂时无法处理您的请求。如需更多信息，请致电客户服务热线 ${retailLoginSettings.hotlines.cn}。`,
    },
  },
  pages: {
    labels: {
      back: '返回',
      help: '帮助',
      contact: '联系我们',
      'biometric-login': '生物识别登录',
      'deposit-insurance': '存款保险',
    },
    'pre-login': {
      login: '登录',
      'login-or-register': '登录或注册',
      'secondary-navigation-name': '开立账户',
      welcome: '欢迎',
      'welcome-back': '欢迎回来',
      'not-you': '切换用户',
      'important-notice': { 'notice-label': '公告：', 'learn-more': '了解更多»', action: { OK: '确定' } },
      'language-selector': { language: '中文' },
    },
    login: {
      'welcome-title': '您好,',
      'welcome-subtitle': '欢迎回来',
      'not-you': '切换用户',
      username: '用户名',
      passcode: '密码',
      forgot: '忘记用户名或密码？',
      register: '注册网上银行',
      login: '登录',
      'error-modal': { action: { ok: '确定', 'try-again': '重试', forgot: '忘记密码' } },
      'biometric-disabled-notice-modal': {
        title: '检测到登录用户已变更。',
        content: '为保障您的安全，DE Dazuvi 的指纹（面容）登录已被关闭。',
        action: { ok: '确定' },
      },
      'ipv6-and-insurance': { title: '支持 IPV6' },
    },
    biometric: {
      entry: {
        title: { biometric: '开启生物识别登录', face: '开启面容 ID', touch: '开启触控 ID' },
        subtitle: {
          biometric: '开启生物识别，登录更快捷。',
          face: '开启面容 ID，登录更快捷。',
          touch: '开启触控 ID，登录更快捷。',
        },
        action: { 'enable-later': '稍后开启', 'enable-now': '立即开启' },
      },
      'login-title': '请登录以',
      'login-face-id-subTitle': '开启面容 ID',
      'login-touch-id-subTitle': '开启触控 ID',
      'login-biometric-subTitle': '开启生物识别',
    },
    logout: {
      title: '您已退出登录',
      subtitle: {
        common: '感谢您使用\nRA Zaziri Vevuzur',
        sessionInvalid: '抱歉，出于安全考虑，本次会话已超时。\n请使用用户名和密码重新登录。',
      },
      login: '登录',
      'time-info': {
        'login-time': '登录时间',
        'logout-time': '退出时间',
        duration: '使用时长',
        hour: '小时',
        minute: '分钟',
        seconds: '秒',
      },
    },
  },
  'app-filling': {
    title: '条款与条件',
    reject: '拒绝',
    accept: '接受',
    rejectConfirmContent: {
      SENSITIVE: askToAccept('敏感个人信息处理同意书'),
      TPD: askToAccept('向第三方提供个人信息同意书'),
      CBT: askToAccept('个人信息跨境传输同意书'),
      MPP: askToAccept('手机银行隐私政策'),
      CFCA: askToAccept('手机令牌条款与条件'),
      MTNC: askToAccept('网上银行条款与条件'),
    },
  },
};
