/*
 * Answers the REST calls for chat, terms, device features and notification switches, keyed by
 * path. Several paths give a fixed body. The pages of switches differ: `answerSwitches` makes a
 * fetch and a configure handler that share a map, so what one stores shows in the next answer of
 * the other. A preferences call whose id is not that of the chat terms goes on to
 * `answerPreferences`.
 */
import { answerPreferences } from '@/modules/shared/communication/mocks';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import type { SettingPage, SwitchRecord } from '../notifications/settings/settingServices';
import { restAnswer } from './restAnswer';

/** An earlier version than the one in force, so that the chat asks for its terms. */
const CHAT_TERMS = { id: 'RELVO:TNC', value: '1' };

/**
 * The state before anything is switched; `update` copies the records, so this object keeps its
 * values.
 */
const PUSH_SETTINGS: SettingPage = {
  pageTitle: 'Push Notifications',
  pageDescription: 'Choose what we send to this phone.',
  configList: [
    {
      id: 'push',
      icon: 'Megaphone',
      label: 'Allow push notifications',
      description: 'Hear of activity on your accounts as it happens.',
      status: true,
      isExpandedByDefault: true,
      childrenTitle: 'Send me',
      childrenList: [
        { id: 'push-transactions', label: 'Transaction alerts', status: true },
        { id: 'push-offers', label: 'Offers and product updates', status: false },
      ],
    },
  ],
  noteList: ['Security alerts are always sent.'],
};

const INBOX_TYPES: SettingPage = {
  pageTitle: 'Inbox Notifications',
  pageDescription: 'Choose what your inbox receives.',
  configList: [
    { id: 'accounts', label: 'Accounts', description: 'Payments in and out.', status: true },
    {
      id: 'investments',
      label: 'Investments',
      description: 'Orders, dividends and price alerts.',
      status: true,
    },
  ],
};

/** The two calls of a page of switches, which remembers what was switched. */
function answerSwitches(basePath: string, page: SettingPage): MockConfig {
  // Made once for a page and kept in memory, so choices last until the module is loaded again. The
  // key is the `id` alone: parents and children of a page need different ids, while the two pages
  // may share one.
  const switched = new Map<string, boolean>();
  // Lays the remembered status over the given one, down through the children; `??` lets a
  // remembered `false` win. After `push-offers` is switched on, the next fetch gives true for it,
  // while `PUSH_SETTINGS` still says false.
  const update = (record: SwitchRecord): SwitchRecord => ({
    ...record,
    status: switched.get(record.id) ?? record.status,
    childrenList: record.childrenList?.map(update),
  });
  return {
    [`${basePath}/fetch`]: () => restAnswer({ ...page, configList: page.configList?.map(update) }),
    // Stores the one id it is sent: switching `push` off leaves the statuses of its children
    // alone.
    [`${basePath}/configure`]: (_, { requestBody }) => {
      const { id, status } = JSON.parse(requestBody);
      switched.set(id, status);
      return restAnswer({});
    },
  };
}

/** What the experience back end answers. */
export const communicationRestMocks: MockConfig = {
  '/security/c2c-ivr': () => restAnswer({ c2cIvrNum: '+971 6005550100' }, { message: 'success' }),
  '/security/preferences/manage': (store, request) =>
    JSON.parse(request.requestBody).id === CHAT_TERMS.id
      ? restAnswer({ customerPreferences: [CHAT_TERMS] })
      : answerPreferences(store, request),
  '/security/accept-relvo': () => restAnswer({ success: true }),
  '/security/terms/fetch': () =>
    restAnswer({ ssoUrl: `${deploymentSettings.origins.publicWeb}/live-banking?session=demo` }),
  '/security/device-feature/enable': () => restAnswer({}),
  '/security/device-feature/disable': () => restAnswer({}),
  ...answerSwitches('/registration/device-feature', PUSH_SETTINGS),
  ...answerSwitches('/common-preference/inbox-notification', INBOX_TYPES),
};
