import type { CoreTexts } from './en';

const TOO_MANY_CODES = '出于安全考虑，我们必须终止您的申请。请稍后再试或联系您的私人银行家。';

export const zhCN: CoreTexts = {
  error: {
    common: {
      ERR_SEC_OTP_INVALID_REQUEST: '无效请求',
      ERR_SEC_OTP_EXPIRED_TITLE: '由于您的一次性密码已过期，我们无法处理您的请求。',
      ERR_SEC_OTP_EXPIRED: '请重新登录。',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: '请确认一次性密码是否正确',
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: '您重新发送验证码的次数已达上限',
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_COOKIE_DISABLED_TITLE: '您的浏览器已禁用 Cookie。',
      ERR_COOKIE_DISABLED:
        '我们使用 Cookie 来保障您的会话安全，并确保网站正常运行。\n\n' +
        '请启用 Cookie 以继续。\n\n' +
        '如需启用 Cookie 的帮助，请参阅“管理 Cookie”部分，见我们的',
      ERR_COOKIE_DISABLED_LINK: 'Cookie 政策。',
      'error-modal': { action: { ok: '确定' } },
    },
  },
  modules: {
    'certificate-pinning-dialog': {
      title: '此服务目前无法使用。',
      description: '请稍后再试。',
      'huawei-note': '华为设备用户，请',
      'click-here': '点击此处。',
      ok: '确定',
      'upgrade-app': '立即升级应用',
    },
    'idle-warning-dialog': {
      title: '您还在吗？',
      message: '我们重视您的安全与隐私。您已有一段时间没有操作，系统将在 {{seconds}} 秒后自动登出。',
      logout: '登出',
      stay: '保持登录',
    },
  },
  pages: {
    header: { notification: '通知', chatbot: '聊天机器人', logout: '登出' },
    product: { logout: '登出' },
    relvo: {
      window: { name: '聊天', minimize: '最小化聊天窗口' },
      'generic-error': {
        title: '服务暂不可用',
        content: '抱歉，聊天服务目前无法使用。请稍后再试。',
        label: '确定',
      },
      otp: { 'common-error': { title: '无效请求', content: '无效请求。', label: '确定' } },
    },
    otp: {
      title: '验证',
      subTitle: '请输入发送至以下联系方式的一次性密码：',
      mobileNumber: '手机号码 ',
      maskedMobilePlaceholder: '****',
      emailAddress: '电子邮箱 ',
      resendCode: '重新发送一次性密码',
      otpIsRequired: '必填项',
    },
  },
  landing: {
    'page-title': { home: '', pay: '报告', invest: '投资与财富', services: '服务与设置', clients: '客户' },
    'tab-title': { home: '首页', pay: '报告', invest: '投资', services: '服务', clients: '客户' },
    'communication-hub': { 'chat-new-message': '有新消息！' },
  },
  'nps-title': '您对我们的服务满意吗？',
};
