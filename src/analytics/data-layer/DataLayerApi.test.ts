import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { host } from '../hostGlobals';
import { readCampaignAddress } from './campaignFields';
import { initDataLayerApi } from './DataLayerApi';
import { bridgeSyncFlags } from './nativeSync';

const send = (eventName: string, data: object = {}, context: object = {}, delay?: number | string) =>
  initDataLayerApi({ eventName, data: { ...data }, context: { ...context }, startTime: 0, delay });
const newest = () => host.adobeDataLayer?.at(-1);

beforeEach(() => {
  host.adobeDataLayer = [];
  sessionStorage.clear();
});

afterEach(() => vi.useRealTimers());

const AE = { country: 'ae', language: 'en', segment: 'retail', webBuildDetails: 'web3.0' };

it.each([
  [
    'pageView',
    {},
    { country: 'in', language: 'en' },
    {
      event: 'pageView',
      user: { userInfo: { userStatus: 'Guest', userType: 'NTB', userID: 'c-1', loginType: 'Credentials' } },
      page: {
        pageInfo: {
          pageName: 'in:en:na:na:na:na:na:na:',
          pageType: 'na',
          libDetails: 'DEV',
          pageLoadTime: expect.stringMatching(/^\d+\.\d\d$/),
        },
        attributes: { country: 'in', language: 'en' },
      },
    },
  ],
  ['logoutSuccess', { logoutType: 'Button', userID: null }, AE, { user: { userInfo: { userID: null } } }],
  [
    'formSubmit',
    {
      formName: 'loan',
      formStepName: 'sent',
      refNum: '9',
      formFields: [{ formFieldName: 'a', formFieldValue: 'b' }, { formFieldName: 'c' }],
      productDetails: [{ productName: 'P', productCategory: 'card' }],
      errorDetails: [{ errorCode: 'msg-1', errorDescription: 'No', errorField: 'a' }, {}],
      customData: { product: 'mine' },
    },
    AE,
    {
      form: { formName: 'loan', refNum: '9', formFields: [{ formFieldName: 'a', formFieldValue: 'b' }] },
      error: [{ errorCode: 'msg-1', errorDescription: 'No' }],
      product: 'mine',
    },
  ],
  [
    'formAbandon',
    {
      formLastAccessedField: 'Amount',
      customLinkText: 'Back',
      productDetails: [{ productName: 'P', productCategory: 'card' }],
    },
    { ...AE, payloadStructure: 'CEDDL', ferrowID: 'f-1' },
    {
      userInfo: { ferrowID: 'f-1', loginStatus: 'guest', segment: 'retail' },
      products: [{ productName: 'P', subProduct1: 'card' }],
      ctaName: 'Back',
      ctaType: 'button',
      page: { pageInfo: { pageName: 'ae:en:na:retail:card:na:P:na:', pageType: 'form' } },
      form: { formLastAccessedField: 'Amount', formLastFieldAccessed: 'Amount' },
    },
  ],
])('builds the record of %s', (eventName, data, context, record) => {
  sessionStorage.setItem('customeranalyticsid', 'c-1');
  send(eventName, data, context);
  expect(newest()).toMatchObject(record);
});

it('masks whatever was typed or shown, and survives a tag manager that fails', () => {
  const text = 'Pay ann@example.com 4111111111111111';
  const masked = 'Pay a******@example.com 411111******1111';
  send('siteSearch', {
    keyword: text,
    customLinkText: text,
    formFields: [{ formFieldValue: text }],
    filterFields: [{ filterValue: text }],
    calculatorName: 'loan',
    calculatorFields: [{ formFieldValue: text }],
    errorDetails: [{ errorDescription: text }],
  });
  expect(newest()).toMatchObject({
    search: { keyword: masked },
    customLinkClick: { customLinkText: masked },
    form: { formFields: [{ formFieldValue: masked }] },
    customFilter: [{ filterValue: masked }],
    calculator: { fields: [{ formFieldValue: masked }] },
    error: [{ errorDescription: masked }],
  });

  host.adobeDataLayer = Object.assign([], {
    push: () => {
      throw new Error('The tag manager failed');
    },
  });
  expect(() => send('ctaClick')).not.toThrow();
});

it('leaves out a form and a login type of which nothing is known', () => {
  send('logoutSuccess');
  expect(newest()).not.toHaveProperty('form');
  expect(newest()).not.toHaveProperty('user.userInfo.loginType');
});

it.each([
  ['formStart', 2, [4, 5, 'formStart']],
  ['formStart', 0, [5, 'formStart']],
  ['formStart', 'all', [1, 2, 3, 4, 5, 'formStart']],
  ['ctaClick', 2, [1, 2, 3, 4, 5, 'ctaClick']],
])('before %s keeps the newest %s records', (eventName, clearDataLayer, left) => {
  host.adobeDataLayer = [1, 2, 3, 4, 5];
  send(eventName, {}, { clearDataLayer });
  expect(host.adobeDataLayer.map((record) => (record as { event?: string }).event ?? record)).toEqual(left);
});

it.each([
  [undefined, 300, 300],
  ['0', 300, 0],
  [0, 300, 0],
  [100, 300, 100],
  [undefined, 'abc', 0],
])('pushes after the delay: own %s, of the market %s', (own, triggerDelay, delay) => {
  vi.useFakeTimers();
  send('ctaClick', {}, { triggerDelay }, own);
  if (delay) {
    vi.advanceTimersByTime(delay - 1);
    expect(host.adobeDataLayer).toEqual([]);
    vi.advanceTimersByTime(1);
  }
  expect(newest()).toMatchObject({ event: 'ctaClick' });
});

it.each([
  ['#/landing?Foo=Bar&x=&sscode=9', { otherParams: 'foo:bar' }],
  [
    '#/offer?mail=Ann@example.com&to=123456789012',
    { otherParams: 'mail:a******@example.com|to:********9012' },
  ],
  ['#/login?uid=123&ref=abc&accessToken=secret&sso_token=secret', {}],
  ['#/a?CID=spring', { external: { campaignName: 'cid', campaignValue: 'spring' } }],
])('reads the campaign of %s', (hash, campaign) => {
  expect(JSON.parse(JSON.stringify(readCampaignAddress({ hash, search: '?token=secret' })))).toEqual(
    campaign,
  );
});

it('reports a stored campaign once', () => {
  sessionStorage.setItem('internal-campaign', 'banner-7');
  send('pageView');
  const internal = { campaignName: 'intcid', campaignValue: 'banner-7' };
  expect(newest()).toHaveProperty('campaign', { internal });
  send('pageView');
  expect(newest()).not.toHaveProperty('campaign');
});

it('knows the visitor and the campaign of the address also where the browser denies its storage', () => {
  vi.spyOn(window, 'sessionStorage', 'get').mockImplementation(() => {
    throw new DOMException('Access is denied for this document.', 'SecurityError');
  });
  window.history.replaceState(null, '', '#/login?cid=spring');
  send('pageView');
  expect(newest()).toMatchObject({
    user: { userInfo: { userStatus: 'Guest' } },
    campaign: { external: { campaignValue: 'spring' } },
  });
});

it('tells the phone app of the visitor once, and of the client when he is known', () => {
  Object.assign(bridgeSyncFlags, { ecid: false, context: false, contextWithId: false });
  const analytics = { syncECID: vi.fn(), setContext: vi.fn().mockRejectedValue(new Error('busy')) };
  host.zvBridge = { analytics };
  host._satellite = { company: { orgId: 'ORG' }, cookie: { get: (name) => `${name}%7C1` } };
  send('pageView');
  for (const userID of ['c-1', 'c-2']) send('pageView', { userID }, AE);
  expect(analytics.syncECID.mock.calls).toEqual([[{ orgID: 'ORG', ECID: 'AMCV_ORG|1' }]]);
  expect(analytics.setContext.mock.calls.map(([context]) => context)).toEqual([
    expect.objectContaining({ customeranalyticsid: '', usertype: 'NTB', env: 'DEV' }),
    expect.objectContaining({ customeranalyticsid: 'c-1', lang: 'en' }),
  ]);
  host.zvBridge = undefined;
  host._satellite = undefined;
});
