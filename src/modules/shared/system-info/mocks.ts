/*
 * Serves the file of system information in the mock environment. The texts are written once for
 * three languages, and `inLanguages` picks the two that a market offers. `systemInfo` builds the
 * answer for three markets, while China has one of its own with different fields. Maintenance is
 * switched off and the notice switched on throughout, so maintenance texts are present without
 * being in force.
 */
import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import { SHARED_API_PATHS } from '../api';

const { publicWeb } = deploymentSettings.origins;

/**
 * HTML, not plain text: it is set inside the paragraphs of the English messages below.
 */
const contact =
  `Please visit <a href="${publicWeb}/service-status">our web site</a>, write to ` +
  '<a href="mailto:service@bank.example">service@bank.example</a> or call ' +
  '<a href="tel:+971600555010">+971 600 555 010</a>.';

const maintenance = {
  en: {
    title: 'Scheduled Maintenance',
    message: `<p>Our services are being maintained.</p><p>${contact}</p>`,
  },
  'zh-CN': { title: '系统维护', message: '<p>系统正在维护，请稍后再试。</p>' },
  'zh-TW': { title: '系統維護', message: '<p>系統正在維護，請稍後再試。</p>' },
};

const notice = {
  en: {
    title: 'Important Notice',
    message:
      '<p>Dear Client, transfers, bill payments and card services will be suspended on Sunday from 01:00 to 05:00 ' +
      `while we improve them. Balances and statements can be read as usual.</p><p>${contact}</p>`,
  },
  'zh-CN': { title: '重要通知', message: '<p>周日凌晨1时至5时，转账、缴费及银行卡服务将暂停。</p>' },
  'zh-TW': { title: '重要通知', message: '<p>週日凌晨1時至5時，轉帳、繳費及信用卡服務將暫停。</p>' },
};

const relvoTerms = {
  en: { title: 'Relvo Terms', version: '2', url: `${publicWeb}/terms/relvo.pdf` },
  'zh-CN': { title: 'Relvo 条款', version: '2', url: `${publicWeb}/terms/relvo-zh-cn.pdf` },
  'zh-TW': { title: 'Relvo 條款', version: '2', url: `${publicWeb}/terms/relvo-zh-tw.pdf` },
};

const upgradeMessage = 'Please install the latest version of the app.';

/**
 * Gives English and one more language under its own key: with `'zh-TW'` the result has the keys
 * `en` and `zh-TW`, and the `zh-CN` text is left out.
 */
const inLanguages = <Value>(texts: Record<'en' | 'zh-CN' | 'zh-TW', Value>, second: 'zh-CN' | 'zh-TW') => ({
  en: texts.en,
  [second]: texts[second],
});

const systemInfo = (second: 'zh-CN' | 'zh-TW'): MockConfig => ({
  // A function, so each request gets a newly built object.
  [SHARED_API_PATHS.SYSTEM_INFO_PATH]: () => ({
    updateTimestamp: 1738087387,
    miniOSVersion: '10.0.0',
    minAndroidVersion: '10.0.0',
    remainingTime: '180',
    maintenanceMode: {
      enabled: false,
      messages: inLanguages(maintenance, second),
      startDate: '2025-03-07T10:03:00',
      endDate: '2025-04-09T10:05:00',
      redirectUrl: `${publicWeb}/maintenance`,
    },
    importantNotice: { enabled: true, messages: inLanguages(notice, second) },
    forceUpgrade: [{ 'title-en': 'Upgrade Required', 'message-en': upgradeMessage }],
    tnc: { relvo: inLanguages(relvoTerms, second) },
  }),
});

/**
 * Differs from `systemInfo` in more than its language. It adds a minimum version for Harmony, has
 * no `tnc`, and its notices have an empty message and a `moreLink` instead. Its upgrade texts are
 * spread over two entries with one language each, so a reader has to search the whole list for its
 * locale, as `useLegacyForceUpgrade` does.
 */
const chinaSystemInfo: MockConfig = {
  [SHARED_API_PATHS.SYSTEM_INFO_PATH]: () => ({
    updateTimestamp: 1738087387,
    miniOSVersion: '10.0.0',
    minAndroidVersion: '10.0.0',
    minHarmonyVersion: '1.0.6',
    remainingTime: '180',
    maintenanceMode: {
      enabled: false,
      messages: inLanguages(maintenance, 'zh-CN'),
      startDate: '2025-03-07T10:03:00',
      endDate: '2026-04-09T10:05:00',
      redirectUrl: `${publicWeb}/cn/maintenance`,
    },
    importantNotice: {
      enabled: true,
      messages: {
        en: { title: 'Important Notice', message: '', moreLink: `${publicWeb}/cn/en/notice` },
        'zh-CN': { title: '重要通知', message: '', moreLink: `${publicWeb}/cn/zh/notice` },
      },
    },
    forceUpgrade: [
      { 'title-en': 'Upgrade Required', 'message-en': upgradeMessage },
      { 'title-zh-CN': '需要升级', 'message-zh-CN': '请安装最新版本的应用程序。' },
    ],
  }),
};

/** The file of system information in the mock environment. */
export const systemInfoMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: systemInfo('zh-CN'),
  [Market.AE]: systemInfo('zh-CN'),
  [Market.CN]: chinaSystemInfo,
  [Market.TW]: systemInfo('zh-TW'),
};
