/*
 * Gives the simplified-Chinese texts that all markets can share, fetched through the import()
 * under everyMarket. A market may lay a zh-CN table of its own over it, as ae and cn do, and in
 * the locale test the market's entry wins where both have a key. 'need-help' has only its title
 * here, so contact details in that section have to come from elsewhere. Brackets around a
 * placeholder may be full-width, as in '（{{countdown}}秒）', but the braces must stay ASCII, since
 * the test's pattern finds no others.
 */
import type { TextTable } from './TextTable';

/**
 * Split so that the title names the failure and the message gives the advice. It is spread into
 * the biometric 'network' and 'general-exception' errors, which add '确定' as the button, and read
 * field by field for 'common-sso', where message becomes content. An edit thus changes three
 * dialogs in each market that does not replace them.
 */
const requestFailed = { title: '抱歉，我们无法处理您的请求。', message: '请稍后再试。' };
/**
 * Both strings name the login method through {{key}}, once each, and 'register-fail' and 'cancel'
 * both take them over by spread. The English for cn needs one {{key}} in the same four entries; a
 * second one in the message here would be listed as '{{key}},{{key}}' and fail the locale test.
 * The retry button is added to 'register-fail' alone, so action stays out of this constant.
 */
const setUpFailed = {
  title: '{{key}}未成功启用',
  message: '由于识别问题，我们无法为您设置{{key}}，请重试或稍后启用。',
};

/** The simplified-Chinese texts for every market. What is missing here is shown in the market's English. */
export const zhCn: TextTable = {
  'shared-modules': {
    failure: {
      message: '抱歉，未能加载此内容。',
      'page-title': '页面未能打开',
      'page-message': '请检查您的网络连接，然后重试。',
      retry: '重试',
      back: '返回',
    },
    error: { common: { GENERAL_EXCEPTION: '我们无法处理您的请求。' } },
    'multi-factor-form': {
      title: '验证',
      description: '请输入发送至您手机号码的验证码',
      resend: { action: '重新发送', countdown: '重新发送验证码（{{countdown}}秒）' },
      'web-id-desc': '输入验证码前请核对网页识别码 ',
      identity: { wrong_input: '输入有误' },
      error: {
        GENERAL_EXCEPTION: '我们无法处理您的请求。如需更多信息，请致电我们的客户服务热线 +971 600 555 0100。',
      },
      'error-modal': { action: { ok: '确定' } },
    },
    'useful-link-drawer': {
      title: { none: '', about: '帮助与关于', faq: '常见问题' },
      'about-drawer': {
        about: { 'app-version': '应用版本' },
        'module-versions': { title: '已安装模块版本' },
        'visit-us': { title: '访问我们', branch: { title: '分行网点' } },
        'need-help': { title: '需要帮助？' },
      },
      'faq-drawer': {
        'contact-us': {
          title: '电话银行号码',
          description: '请致电我们的电话银行热线，获取即时协助',
        },
        tnc: { title: '条款及细则' },
      },
      copyright: { icon: '©', owner: 'Kestrova银行', 'right-reserved': '版权所有。' },
    },
    'common-sso': {
      'generic-error': { title: requestFailed.title, content: requestFailed.message, ok: '确定' },
    },
    biometric: {
      'localized-reason': '使用生物识别登录',
      'localized-cancel': '取消',
      'pdf-tnc-title': '条款及细则',
      'pdf-tnc-agree': '接受',
      'pdf-tnc-reject': '拒绝',
      key: { face: '面容ID', touch: '触控ID', biometric: '生物识别', unsupported: '' },
      'authorize-dialog': {
        title: '请授权',
        subtitle: {
          face: '请注意，在此设备上登记的任何面容ID/触控ID数据均可登录DE Dazuvi应用。',
          touch: '请注意，在此设备上登记的任何面容ID/触控ID数据均可登录DE Dazuvi应用。',
          biometric: '请注意，在此设备上登记的任何生物识别数据均可登录DE Dazuvi应用。',
        },
        action: { enable: '启用', cancel: '取消' },
      },
      error: {
        unavailable: {
          title: '{{key}}未成功启用',
          message: '请在手机设置中进入“DE Dazuvi”并开启{{key}}。',
          action: { 'enable-later': '取消', settings: '打开设置 > DE Dazuvi' },
        },
        'not-enroll': {
          title: '抱歉',
          message: '请在设备设置中启用生物识别验证。',
          action: { ok: '确定' },
        },
        'enrollment-change': {
          title: '{{key}}已停用或不可用',
          message: '您的设备信息有所变更，因此{{key}}已停用。',
          action: { ok: '确定' },
        },
        'identify-fail': {
          title: '抱歉',
          message: '您的{{key}}验证失败次数过多。请重试，或使用正确的用户名和密码登录。',
          action: { retry: '重试', ok: '确定' },
        },
        lock: {
          title: '抱歉',
          message: '{{key}}尝试次数过多。请稍后再试，或使用正确的用户名和密码登录。',
          action: { retry: '重试', ok: '确定' },
        },
        'register-fail': { ...setUpFailed, action: { 'enable-later': '稍后启用', 'try-again': '重试' } },
        cancel: { ...setUpFailed, action: { 'enable-later': '稍后启用' } },
        network: { ...requestFailed, action: { ok: '确定' } },
        'general-exception': { ...requestFailed, action: { ok: '确定' } },
        'max-limit': {
          title: '已达上限',
          message:
            '启用生物识别登录的设备数量已达上限。如需在此设备上启用生物识别，请先在之前登记的设备上停用',
          action: { 'detach-all': '解除所有其他设备', later: '稍后' },
        },
      },
    },
    'system-info': {
      'force-upgrade': {
        'default-title': '需要升级',
        'default-message': '此版本的应用已不再受支持。请更新至最新版本以继续使用我们的服务。',
        appStoreUpgrade: '立即升级',
        playStoreUpgrade: 'Google Play商店',
        appGalleryUpgrade: '华为应用市场',
      },
      maintenance: {
        'default-title': 'DE Dazuvi应用正在进行计划维护，暂时离线',
        'default-message': 'Kestrova手机银行暂时无法使用。我们正在新增或改进功能，敬请谅解。',
        close: '关闭',
        'offline-pin': '生成离线PIN码',
        passcode: { title: '维护模式', placeholder: '请输入', cancel: '取消', save: '提交' },
      },
      'internet-error-modal': {
        title: '无网络连接',
        content: '使用应用前，请确保您已连接到互联网。',
        action: { ok: '确定' },
      },
    },
    'note-card': { title: '备注', showLess: '收起', showMore: '更多' },
  },
};
