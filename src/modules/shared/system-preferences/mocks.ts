import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';
import type { SystemPreferences } from './systemPreferences';
import { termsFallbacks } from './termsFallbacks';

/**
 * The addresses of documents and notices start with this origin, so they follow the deployment
 * settings.
 */
const { publicWeb } = deploymentSettings.origins;

/**
 * Maintenance, upgrade and notice sit under "app", while the terms, short links and contact
 * channels lie beside it. The client's own SystemPreferences type has them on one level.
 */
interface Answer extends Pick<SystemPreferences, 'tnc' | 'shortLinks' | 'communicationHub'> {
  app?: Pick<SystemPreferences, 'maintenanceMode' | 'forceUpgrade' | 'importantNotice'>;
}

/**
 * The key is the base path joined to the path of the request, so both constants must agree with
 * what the client calls.
 */
const preferences = (answer: Answer): MockConfig => ({
  [BASE_PATH.COMMON_PREFERENCE + SHARED_API_PATHS.SYS_PREFERENCES]: succeed(answer),
});

/**
 * Because the answer names terms, these replace the market's fallbacks: with this mock the
 * Emirates get version "2" and not the fallback's "2025102301".
 */
const relvoTerms = {
  relvo: { en: { title: 'Relvo Terms', version: '2', url: `${publicWeb}/terms/relvo.pdf` } },
};

/** The application has no pages for making payments: their links open the tab that would hold them. */
const payment = (route = '') => `landing/payment/${route}`;
/**
 * The last argument is appended as it stands and so has to begin with "&". For example,
 * signOn('cards', 'limit') gives "landing/common/sso?targetSystem=cards&targetFunction=limit".
 */
const signOn = (system: string, target: string, more = '') =>
  `landing/common/sso?targetSystem=${system}&targetFunction=${target}${more}`;

/** Key, target and description of each entry point that has a short link. */
const SHORT_LINKS: readonly (readonly [string, string, string])[] = [
  ['transfer', payment(), 'Transfer money'],
  ['ownTransfer', payment(), 'Transfer between own accounts'],
  ['localTransfer', payment(), 'Transfer within the country'],
  ['internationalTransfer', payment(), 'Transfer abroad'],
  ['scheduledTransfers', payment(), 'Scheduled transfers'],
  ['transferHistory', payment(), 'Past transfers'],
  ['transferLimits', payment(), 'Transfer limits'],
  ['addPayee', payment(), 'Add a payee'],
  ['managePayees', payment(), 'Payees'],
  ['payBill', payment(), 'Pay a bill'],
  ['addBiller', payment(), 'Add a biller'],
  ['billHistory', payment(), 'Past bills'],
  ['scanPay', payment(), 'Scan and pay'],
  ['mmid', payment(), 'Mobile money identifier'],
  ['upi', payment(), 'Unified payments'],
  ['advices', payment('?tab=eAdvices'), 'Advices'],
  ['statements', payment('?tab=eStatements'), 'Statements'],
  ['interimStatement', payment('interimstatement'), 'Order an interim statement'],
  ['fixedDeposit', signOn('deposits', 'openFixedDeposit'), 'Open a fixed deposit'],
  ['recurringDeposit', signOn('deposits', 'openRecurringDeposit'), 'Open a recurring deposit'],
  ['depositList', signOn('deposits', 'list'), 'Deposits'],
  ['chequeBook', signOn('services', 'orderChequeBook'), 'Order a cheque book'],
  ['stopCheque', signOn('services', 'stopCheque'), 'Stop a cheque'],
  ['taxCertificate', signOn('services', 'taxCertificate'), 'Tax certificate'],
  ['updateAddress', signOn('services', 'updateAddress'), 'Change the address'],
  ['cardLimit', signOn('cards', 'limit'), 'Card limit'],
  ['blockCard', signOn('cards', 'block'), 'Block a card'],
  ['cardRewards', signOn('cards', 'rewards', '&plugin_floatCloseButton=true'), 'Rewards'],
  ['applyLoan', signOn('loans', 'apply'), 'Apply for a loan'],
  ['changePassword', 'landing/authenticated/change-password', 'Change the password'],
];

/**
 * The title is repeated in the message: "Upgrade Required" gives "Upgrade Required: please try
 * again later."
 */
const chinaTexts = (en: string, chinese: string) => ({
  en: { title: en, message: `${en}: please try again later.` },
  'zh-CN': { title: chinese, message: `${chinese}，请稍后再试。` },
});

/**
 * The start and end are Unix seconds, a little over 61 days apart, and the maintenance dialog
 * appears only while the clock is between them. A minimum of 0.0.0 leaves no ordinary version
 * outdated, so the upgrade texts are present without blocking the app.
 */
const china: Answer = {
  app: {
    maintenanceMode: {
      enabled: true,
      messages: chinaTexts('Scheduled Maintenance', '系统维护'),
      startDate: 1761707400,
      endDate: 1767002400,
    },
    forceUpgrade: { minVersion: '0.0.0', messages: chinaTexts('Upgrade Required', '需要升级') },
    importantNotice: {
      version: '12421412412',
      enabled: true,
      messages: {
        en: { title: 'Important Notice', message: '', moreLink: `${publicWeb}/cn/en/notice` },
        'zh-CN': { title: '重要通知', message: '', moreLink: `${publicWeb}/cn/zh/notice` },
      },
    },
  },
  tnc: termsFallbacks.cn,
  communicationHub: {
    prelogin: {
      communicationType: 'CALL|CHAT|VIDEO',
      ivrNumber: '800 555 0100',
      ravLinkUrl: 'servicesBaseAddress=https://video.bank.example',
    },
  },
};

/** The system preferences in the mock environment. */
export const systemPreferenceMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: preferences({
    tnc: relvoTerms,
    shortLinks: SHORT_LINKS.map(([key, target, description]) => ({
      key,
      value: `duradaze://${target}`,
      description,
    })),
  }),
  [Market.AE]: preferences({ tnc: relvoTerms }),
  [Market.CN]: preferences(china),
  [Market.TW]: preferences({ tnc: relvoTerms }),
};
