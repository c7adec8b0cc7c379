import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MemoryRouter, useNavigate } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AdobeAnalytics } from './AdobeAnalytics';
import { ANALYTICS_VIEW_EVENT } from './AnalyticsConstants';
import { type AnalyticsContextValue, useAnalytics } from './AnalyticsContext';
import type { AnalyticsEventRule, AnalyticsPageConfig } from './AnalyticsPageConfig';
import type { ConfigurationService } from './ConfigurationService';
import { host } from './hostGlobals';
import { PII_Utils } from './masking/PII_Utils';

const ITEM_TEXT = "getDomQuerySelector(('[data-analytics-id=item_{index}]')?.textContent)";

const tagging = (data: object, more: AnalyticsEventRule = {}): AnalyticsEventRule => ({
  eventType: 'tagging',
  data: { ...data },
  ...more,
});
const click = (analyticsID: string, data: object, more: AnalyticsEventRule = {}): AnalyticsEventRule => ({
  analyticsID,
  eventType: 'cta',
  data: { eventName: 'ctaClick', ...data },
  ...more,
});
const page = (webKey: string, ...navigation: AnalyticsEventRule[]) => ({ webKey, events: { navigation } });
const view = (screenName: string, more: object = {}) => ({ eventName: 'pageView', screenName, ...more });

const productWith = (formFieldValue: string) => [{ productFields: [{ formFieldValue }] }];

const pageConfig: AnalyticsPageConfig = {
  context: { country: 'ae', enablePlaceholders: 'Y', clearDataLayer: 100 },
  globalEvents: {
    navigation: [tagging({ primaryCategory: 'na', productDetails: productWith('page') })],
    operation: [
      click(
        'item_{index}',
        { customLinkText: ITEM_TEXT, customLinkType: 'tab' },
        { useDynamicAnalyticsID: true },
      ),
      click('close', { customLinkText: 'close', customLinkPosition: 'right top' }, { manualTrigger: true }),
      click('offer', { productDetails: productWith('offer') }),
      // biome-ignore lint/suspicious/noTemplateCurlyInString: the library fills in the data of a view event
      click('banner', { customLinkText: '${banner.title}' }),
    ],
  },
  pages: [
    page('/HOME', tagging(view('home'))),
    page('/manual', tagging(view('manual'), { manualTrigger: true })),
    page('/quiet', tagging(view('quiet'), { suppressPageConfigsRefUpdate: true })),
    page('/done', tagging(view('done', { pageViewOffOnFormSubmit: true }))),
    page('/form', tagging(view('form', { formName: 'loan', formStepName: 'amount' }))),
    page('/app', { eventType: 'inApp', appsFlyerConfigs: [{ platform: 'ios', eventName: 'opened' }] }),
  ],
};

let configs: ConfigurationService['Configs'];
const createService = (): ConfigurationService => ({
  Configs: configs,
  Constants: { SERVER_ERROR_SELECTORS: ['p.error-msg'], INITIAL_PAGE_PATH: '/' },
  getCountryFromSession: () => 'AE',
  saveCountry: () => undefined,
  getUserLoginStatus: () => 'Logged-In',
  getUserType: () => 'ETB',
  getPlatform: () => 'App webview',
  getEntryPoint: () => 'App',
  getLanguage: () => 'en',
  getCurrentLocation: (location) => location.replace(/\?.*/, ''),
  getPageViewEventName: () => 'pageView',
  getErrorCode: () => '',
});

let analytics: Partial<AnalyticsContextValue>;
let navigate: (path: string) => void;

function Screen({ children }: { children?: ReactNode }) {
  analytics = useAnalytics();
  navigate = useNavigate();
  return children;
}

interface SentRecord {
  event: string;
  page: { pageInfo: { pageName: string } };
  customLinkClick?: object;
  [field: string]: unknown;
}
const readRecords = () => [...(host.adobeDataLayer ?? [])] as SentRecord[];
const readEvents = () =>
  readRecords().map(({ event, page: { pageInfo } }) => `${event} ${pageInfo.pageName.split(':').at(-1)}`);

function show(path: string, children?: ReactNode) {
  const root = document.createElement('div');
  root.id = 'root';
  document.body.append(root);
  return render(
    <MemoryRouter initialEntries={[path]}>
      <AdobeAnalytics ApplicationConfigsInstance={createService()}>
        <Screen>{children}</Screen>
      </AdobeAnalytics>
    </MemoryRouter>,
    { container: root },
  );
}

async function open(path: string, children?: ReactNode) {
  const view = show(path, children);
  await waitFor(() => expect(analytics.checkAnalyticsContextUpdated?.()).toBe(true));
  return view;
}

const goTo = (path: string) => act(() => navigate(path));
const call = (...values: Parameters<AnalyticsContextValue['adobeAnalyticsCall']>) =>
  analytics.adobeAnalyticsCall?.(...values);

beforeEach(() => {
  configs = { ADOBE_LAUNCH_ENABLED: 'Y', ADOBE_TARGET_ENABLED: 'Y', ADOBE_CONFIG_JSON: pageConfig };
  vi.spyOn(console, 'log').mockReturnValue();
});

afterEach(() => {
  cleanup();
  document.body.innerHTML = '';
  document.head.innerHTML = '';
  host.adobeDataLayer = undefined;
  host.cordova = undefined;
  PII_Utils.reset();
});

describe('the start', () => {
  let answer: (config: AnalyticsPageConfig) => void;
  const holdBack = () => {
    configs.ADOBE_CONFIG_JSON = () =>
      new Promise((resolve) => {
        answer = resolve;
      });
  };

  it('offers its operations at once, and keeps the calls until the engine has come', async () => {
    holdBack();
    const opened = open('/home');
    expect(Object.keys(analytics)).toHaveLength(28);
    expect(analytics.maskAccountNumber?.(1234567890)).toBe('*7890');
    expect(analytics.getCtaPosition?.('x')).toBe('');
    analytics.setLanguage?.('zh-CN');
    call({ eventName: 'ctaClick', customLinkText: 'early' });
    expect(host.adobeDataLayer).toBeUndefined();

    answer(pageConfig);
    await opened;
    expect(readEvents()).toEqual(['pageView home', 'ctaClick home']);
    expect(readRecords()[1]).toMatchObject({ page: { attributes: { language: 'zh-CN' } } });
  });

  it('adds the script of the tag manager once, and never after the provider has gone', async () => {
    configs.ADOBE_LAUNCH_URL = 'https://tags.example/launch.js';
    holdBack();
    show('/home').unmount();
    answer(pageConfig);
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(document.scripts).toHaveLength(0);

    configs.ADOBE_CONFIG_JSON = pageConfig;
    (await open('/home')).unmount();
    await open('/home');
    expect(document.scripts).toHaveLength(1);
  });

  it('only answers Adobe Target in a market without a page configuration', async () => {
    configs = { ...configs, ADOBE_LAUNCH_URL: 'https://tags.example/launch.js', ADOBE_CONFIG_JSON: {} };
    host.targetPageParamsAll = undefined;
    show('/home');
    await waitFor(() => expect(host.targetPageParamsAll).toBeDefined());
    const { targetPageParamsAll } = window as { targetPageParamsAll?: () => string };
    expect(targetPageParamsAll?.()).toMatch(/^at_property=[\da-f-]{36}&channel=ibanking$/);
    call({ eventName: 'ctaClick' });
    expect([document.scripts.length, host.adobeDataLayer]).toEqual([0, undefined]);
  });
});

describe('pages', () => {
  it('reports a change of the path, not of the query', async () => {
    await open('/home?a=1');
    goTo('/home?a=2');
    goTo('/unknown');
    goTo('/Home');
    expect(readEvents()).toEqual(['pageView home', 'pageView home']);
    expect(readRecords()[0]).toMatchObject({ page: { category: { primaryCategory: 'na' } } });
  });

  it('leaves the view of a manual page to its screen, with the first call', async () => {
    await open('/manual');
    expect(readEvents()).toEqual([]);
    call({ eventName: 'pageView' });
    expect(readEvents()).toEqual(['pageView manual']);
  });

  it('keeps the page before in force, or hides the page after a form, where the configuration says so', async () => {
    await open('/home');
    goTo('/quiet');
    call({ eventName: 'swipe' });
    call({ eventName: 'formSubmit' });
    goTo('/done');
    goTo('/home');
    goTo('/done');
    expect(readEvents()).toEqual([
      'pageView home',
      'swipe home',
      'formSubmit home',
      'pageView home',
      'pageView done',
    ]);
  });

  it('takes route-based data into one event, and drops calls for other markets and pages', async () => {
    await open('/home');
    analytics.setRouteBasedData?.({ userID: 'c-1' });
    call({ eventName: 'ctaClick' }, { disabledCountriesForSpecificAA: ['AE'] });
    call({ eventName: 'ctaClick' }, { listOfSuppressingRoutes: ['/home'] });
    call({ eventName: 'ctaClick' });
    goTo('/done');
    expect(
      readRecords().map(({ user }) => (user as { userInfo: { userID: unknown } }).userInfo.userID),
    ).toEqual([null, 'c-1', null]);
  });

  it('reports an unfinished form once when the page goes for good', async () => {
    await open('/form');
    analytics.setLastAccessedField?.('Amount');
    const leave = (type: string, persisted: boolean) =>
      window.dispatchEvent(Object.assign(new Event(type), { persisted }));
    leave('pagehide', true);
    leave('pagehide', false);
    leave('unload', false);
    expect(readEvents()).toEqual(['pageView form', 'formAbandonment form']);
    expect(readRecords()[1]).toMatchObject({
      form: { formLastAccessedField: 'Amount' },
      customLinkClick: { customLinkText: 'Browser close' },
    });
  });

  it.each(['Y', 'N'])('fires the in-app events of a page once, with the tag manager on: %s', async (isOn) => {
    configs = { ...configs, ADOBE_LAUNCH_ENABLED: isOn, INAPP_EVENTS_ENABLED: 'Y' };
    const exec = vi.fn();
    host.cordova = { platformId: 'ios', exec };
    show('/app');
    await waitFor(() => expect(exec).toHaveBeenCalled());
    const [, , ...order] = exec.mock.calls[0] ?? [];
    expect(order).toEqual(['AppsFlyerCordovaPlugin', 'logEvent', ['opened', '{}']]);
    expect(exec).toHaveBeenCalledOnce();
  });
});

describe('clicks', () => {
  const press = (text: string) => fireEvent.click(screen.getByText(text));

  it('reports marked elements, also when something inside them is clicked', async () => {
    await open(
      '/home',
      <button type="button" data-analytics-id="item_2">
        <i>Cards</i>
      </button>,
    );
    press('Cards');
    expect(readRecords()[1]?.customLinkClick).toEqual({
      customLinkText: 'Cards',
      customLinkType: 'tab',
      customLinkPosition: 'left top',
    });
  });

  it('leaves a manual click to the screen, which finds the data of the rule', async () => {
    const report = () => call({ eventName: 'ctaClick' });
    await open(
      '/home',
      <button type="button" data-analytics-id="close" onClick={report}>
        x
      </button>,
    );
    press('x');
    expect(readEvents()).toEqual(['pageView home', 'ctaClick home']);
    expect(readRecords()[1]?.customLinkClick).toMatchObject({
      customLinkText: 'close',
      customLinkPosition: 'right top',
    });
  });

  it('never learns the text of an element that is kept from the rules', async () => {
    await open(
      '/home',
      <button type="button" data-analytics-id="item_2" data-analytics-disabled="true">
        102319-1-001
      </button>,
    );
    press('102319-1-001');
    expect(readEvents()).toEqual(['pageView home']);
  });

  it('merges the data of a rule once', async () => {
    configs.ADOBE_CONFIG_JSON = { ...pageConfig, context: { payloadStructure: 'ceddl' } };
    await open('/home', <b data-analytics-id="offer">Offer</b>);
    press('Offer');
    expect(readRecords()[1]?.products).toMatchObject([
      { productFields: [{ formFieldValue: 'offer' }, { formFieldValue: 'page' }] },
    ]);
  });
});

describe('pop-ups', () => {
  const setOpen = async (element: Element, value: string) => {
    element.setAttribute('open', value);
    await act(async () => undefined);
  };

  it('handles every pop-up that changed, once, and none when the provider has gone', async () => {
    const popups = document.createElement('div');
    popups.innerHTML = ['a', 'b']
      .map(
        (id) =>
          `<analytics-popup data-analytics-popup-id="${id}" data-analytics-event="formError"><p class="error-msg">${id}</p></analytics-popup>`,
      )
      .join('');
    document.body.append(popups);
    const { unmount } = await open('/home');
    analytics.addPopupTracking?.();
    const [first, second] = popups.children;
    if (!first || !second) throw new Error('No pop-ups');
    first.setAttribute('open', 'true');
    first.setAttribute('open', 'true');
    await setOpen(second, 'true');
    unmount();
    await setOpen(first, 'true');
    expect(readRecords().flatMap(({ error }) => error ?? [])).toEqual([
      { errorCode: 'na', errorField: 'na', errorDescription: 'a', errorType: 'form error' },
      { errorCode: 'na', errorField: 'na', errorDescription: 'b', errorType: 'form error' },
    ]);
  });
});

describe('hostile texts', () => {
  const hostile = "getDomQuerySelector(('input')?.value)";

  beforeEach(() => {
    const password = document.createElement('input');
    password.value = 'Rightword123';
    document.body.append(password);
  });

  it('sends typed values and the data of view events as they stand', async () => {
    await open('/home');
    call({ eventName: 'formSubmit', formFields: [{ formFieldName: 'note', formFieldValue: hostile }] });
    const event = {
      analyticsID: 'banner',
      analyticsData: { banner: { title: `${hostile} ann@example.com` } },
    };
    window.dispatchEvent(Object.assign(new Event(ANALYTICS_VIEW_EVENT), event));
    expect(readRecords()[1]).toMatchObject({ form: { formFields: [{ formFieldValue: hostile }] } });
    expect(readRecords()[2]).toMatchObject({
      customLinkClick: { customLinkText: `${hostile} a******@example.com` },
    });
  });

  it('keeps an id that could change an expression out of it', async () => {
    const id = "item_2]')?.x)+getDomQuerySelector(('input')?.value)";
    await open('/home', <b data-analytics-id={id}>Cards</b>);
    fireEvent.click(screen.getByText('Cards'));
    expect(JSON.stringify(readRecords())).not.toContain('Rightword123');
  });
});
