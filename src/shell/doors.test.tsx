import { act, cleanup, render, renderHook, screen, waitFor } from '@testing-library/react';
import { HashRouter } from 'react-router';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { zhCN as activitiesCN } from '@/modules/activities/locales/zh-CN';
import { zhHK as activitiesHK } from '@/modules/activities/locales/zh-HK';
import { zhCN as holdingsCN } from '@/modules/holdings/locales/zh-CN';
import { zhHK as holdingsHK } from '@/modules/holdings/locales/zh-HK';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useNotificationRegistrationNavigation } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { systemPreferenceMocks } from '@/modules/shared/system-preferences/mocks';
import { hostStorage } from '@/platform/hostStorage';
import { installHost } from '@/platform/installHost';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useAuthenticatedRouting } from '@/services/navigation/useAuthenticatedRouting';
import { useMaintenanceStore } from '@/services/navigation/useMaintenanceStore';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { App } from './App';
import { landingModules } from './featureModules';
import { landing } from './landing/landingRoot';

beforeAll(
  () => Promise.all([landing, ...landingModules.map(({ root }) => root)].map((root) => root.fetch())),
  60_000,
);

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(window, 'open').mockReturnValue(null);
  // The file that tells of the trading site's maintenance.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
});

afterEach(() => {
  cleanup();
  Object.assign(window, { zvBridge: undefined, device: undefined, appInfo: undefined });
  useGlobalComponentsStore.getState().clearDialogs();
  useMaintenanceStore.getState().resetMaintenanceList();
});

/** On a phone's screen, for a client who may trade and has typed his one-time password. */
async function openAt(tab: string, market: Market = Market.AE) {
  window.innerWidth = 390;
  window.history.replaceState(null, '', `/?env=mock&mockDelay=0#/landing/${tab}`);
  useConfigStore.getState().setMarket(market);
  useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: true, enableEquityTrade: true });
  await act(async () => void render(<App />));
  await screen.findByRole('navigation');
}

const press = (name: string) => async () => {
  const button = await screen.findByRole('button', { name });
  await act(async () => button.click());
};

/** Runs what a log-in would, beside the application, which then hears of the new address. */
async function runBeside<Flow>(useFlow: () => Flow, run: (flow: Flow) => unknown) {
  const { result } = renderHook(useFlow, { wrapper: HashRouter });
  const before = window.location.hash;
  await act(async () => void run(result.current));
  await waitFor(() => expect(window.location.hash).not.toBe(before));
  await act(async () => void window.dispatchEvent(new PopStateEvent('popstate')));
}

function logInDuringMaintenance() {
  const featureEndpoint = '/landing/holdings';
  useMaintenanceStore.getState().setMaintenanceList({
    [featureEndpoint]: { featureEndpoint, startDateSecond: 0, endDateSecond: Number.MAX_SAFE_INTEGER },
  });
  return runBeside(useAuthenticatedRouting, (flow) => flow.processAuthenticatedRouting());
}

function logInWithSoftToken() {
  installHost('ios');
  hostStorage.write('softToken.userId', 'client01');
  return runBeside(useNotificationRegistrationNavigation, (flow) => flow.doInboxRegistrationJourney('login'));
}

const expectText = (text: string | RegExp) => screen.findAllByText(text);

it.each<[door: string, from: string, enter: () => Promise<void>, route: string, text: string | RegExp]>([
  ['the home tab', 'invest', press('Navigate to Home'), 'holdings', 'Cash Accounts'],
  ['the reports tab', 'invest', press('Navigate to Reports'), 'payment', 'eAdvices'],
  ['the invest tab', 'servicing', press('Navigate to Invest'), 'invest', 'Equities Trading'],
  ['the services tab', 'invest', press('Navigate to Services'), 'servicing', /Change Password/i],
  ['the bell', 'invest', press('Bell button'), 'servicing/notification-hub-preview', /^Notifications?$/],
  ['trading', 'holdings', press('Equities Trading'), 'invest/equities-trading', /portfolio/i],
  ['the statements', 'holdings', press('eStatements'), 'payment', 'Consolidated Statement'],
  ['the advices', 'holdings', press('eAdvices'), 'payment', 'Consolidated Advice'],
  ['the languages', 'holdings', press('Language Settings'), 'holdings', 'Choose your preferred language'],
  [
    'the invitation to notifications',
    'invest',
    logInWithSoftToken,
    'servicing/notification/registration-introduction',
    'Alerts & Push Notifications Preference',
  ],
])('%s leads to a page', async (_, from, enter, route, text) => {
  await openAt(from);
  await enter();
  await waitFor(() => expect(window.location.hash.split('?')[0]).toBe(`#/landing/${route}`));
  await expectText(text);
});

it.each([
  ['zh-HK', holdingsHK, activitiesHK],
  ['zh-CN', holdingsCN, activitiesCN],
])('the quick links to the reports bear the names of their tabs in %s', (_, { pages: home }, { pages }) => {
  const { eStatements, eAdvices } = home.product.quickActions;
  const { estatements, eadvices } = pages.landing.tab.title;
  expect([eStatements, eAdvices]).toEqual([estatements, eadvices]);
});

it('a home under maintenance leads to discover', async () => {
  await openAt('invest');
  await logInDuringMaintenance();
  await screen.findByTitle('Discover Page');
  expect(window.location.hash).toBe('#/landing/discover');
});

it.each<[module: string, tab: string]>([
  ...landingModules.map(({ name }): [string, string] => [name, name]),
  ['common', 'holdings'],
  ['xyz', 'holdings'],
])('a link into %s that leads nowhere ends at the tab %s, and Back before it', async (module, tab) => {
  await openAt('invest');
  await act(async () => {
    EventBus.getInstance().emit(AppEvent.NavigationRequest, `duradaze://landing/${module}/un/known/?a=1`);
  });
  await waitFor(() => expect(window.location.hash).toBe(`#/landing/${tab}`));
  await screen.findByRole('navigation');
  await act(async () => window.history.back());
  await waitFor(() => expect(window.location.hash).toBe('#/landing/invest'));
});

it('the market views open outside', async () => {
  await openAt('holdings');
  await press('Market Views')();
  expect(window.open).toHaveBeenCalledWith(expect.stringContaining('/hk/market-outlook/'), '_blank');
});

const [answerPreferences] = Object.values(systemPreferenceMocks[Market.IN] ?? {});
const preferences = answerPreferences?.({}, { url: '', method: 'POST', requestBody: '' });
const { shortLinks } = (preferences as { data: { shortLinks: { key: string; value: string }[] } }).data;

/** What shows that a target was reached; the first that fits counts. */
const ARRIVALS: [target: RegExp, expectArrival: () => Promise<unknown>][] = [
  [/\/common\/sso\?/, () => waitFor(() => expect(window.open).toHaveBeenCalledOnce())],
  [/\/change-password$/, () => expectText('Create New Password')],
  [/\/interimstatement$/, () => expectText('Select a Portfolio')],
  [/\/payment\/(\?|$)/, () => expectText('eAdvices')],
];

// Links with one target, or into the single sign-on, go the same way: one of each is followed.
const byWay = new Map(shortLinks.map((link) => [link.value.replace(/targetSystem.*/, ''), link]));

it.each([...byWay.values()])('the short link $key leads somewhere', async ({ key, value }) => {
  await openAt('invest', Market.IN);
  useSystemPreferenceStore.getState().updateSystemPreference({ shortLinks });
  const link = `https://retail.bank.example/duradaze?${key}`;
  await act(async () => EventBus.getInstance().emit(AppEvent.NavigationRequest, link));
  const arrival = ARRIVALS.find(([target]) => target.test(value));
  expect(arrival).toBeDefined();
  await arrival?.[1]();
});
