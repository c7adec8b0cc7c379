/*
 * Runs `EquitiesTrading` with its stores and a router against a fake back end and phone, from
 * arrival through the list to the visit of the trading site and its end. `open` prepares a client
 * and goes to the gateway; `enterSite` builds on it and stops once the web view has been opened.
 * Answers are given to `fakeBackEnd` in the order of the requests, the list first and then the
 * token.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { renderInInvest } from '@kit/renderInInvest';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Route, Routes, useNavigate } from 'react-router';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type DxaCommonJourneyContext, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useEquitiesTradingStore } from '../stores/useEquitiesTradingStore';
import { EquitiesTrading } from './EquitiesTrading';

const HOME = '/landing/invest';
const GATEWAY = `${HOME}/equities-trading`;
const FAILURE = 'Sorry, we are experiencing system issues.';
/**
 * The prefixes differ in case on purpose: the cards read '111 HK' and '222 SG', while the request
 * sends the code as it came.
 */
const LIST = accepted({ portfolioData: ['HK111', 'sg222'] });
/**
 * The quote mark in the token shows whether the generated script carries it through unbroken.
 */
const TOKEN = { ssoToken: 'T"1', onlineEqtUrl: 'https://trading.example/in' };
/**
 * The configuration holds these as strings, and the phone is expected to get numbers.
 */
const INTERVALS = { warningInterval: 150, logoutInterval: 180, backgroundInterval: 180 };

/**
 * Set on each render of `Pages`, so that tests can navigate from outside a component.
 */
let navigate: ReturnType<typeof useNavigate>;

/**
 * Every other address renders nothing, so leaving the gateway unmounts the screen under test.
 */
function Pages() {
  navigate = useNavigate();
  return (
    <Routes>
      <Route path={GATEWAY} element={<EquitiesTrading />} />
      <Route path="*" element={null} />
    </Routes>
  );
}

/**
 * `context` overrides the defaults of a client who may trade and has passed the code; `state`
 * becomes the location state of the gateway.
 */
async function open(context: Partial<DxaCommonJourneyContext> = {}, { isRMUser = false, state = {} } = {}) {
  renderInInvest(<Pages />, {
    prepare: () => {
      const { setCommonJourneyContext } = useDxaLoginStore.getState();
      setCommonJourneyContext({ enableEquityTrade: true, otpValidated: true, ...context });
      useDxaLoginStore.setState({ isRMUser });
      useConfigStore.getState().setConfig('core', {
        idleWarningInterval: { value: '150' },
        idleLogoutInterval: { value: '180' },
        idleBackgroundInterval: { value: '180' },
      });
    },
  });
  // The gateway is entered by a navigation after the first render, so the history has an entry
  // before it for Back.
  await act(async () => navigate(GATEWAY, { state }));
}

/**
 * Waits one timer turn, in which pending promises settle. It serves the tests that expect nothing
 * to happen and so have no element to wait for.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));
const getSpinner = () => screen.queryByRole('dialog', { name: 'Loading' });
/**
 * Read from the store, because the code screen's address renders nothing here.
 */
const isAskingForCode = () => useDxaLoginStore.getState().commonJourneyContext.showOtpScreen;

// `void` keeps the spy from being returned: Vitest would take a returned function for a clean-up
// and call it.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}));

describe('on arrival', () => {
  // The second client lacks both the permission and the code, which shows that permission is
  // checked before a code is asked for.
  it.each([
    ['a manager', {}, true],
    ['a client who may not trade', { enableEquityTrade: false, otpValidated: false }, false],
  ])('leads %s home, without a code or a request', async (_, context, isRMUser) => {
    const sent = fakeBackEnd();
    await open(context, { isRMUser });
    expect([getAddress(), isAskingForCode(), sent]).toEqual([HOME, false, []]);
  });

  it('asks for the code first, and takes Back without it for closing', async () => {
    const sent = fakeBackEnd();
    await open({ otpValidated: false });
    expect([getAddress(), isAskingForCode()]).toEqual([expect.stringMatching(/\/post-otp-entry$/), true]);
    // Going back must not land on the gateway and ask for the code again, so the flag has to be
    // cleared as well.
    await act(async () => navigate(-1));
    expect([getAddress(), isAskingForCode(), sent]).toEqual([HOME, false, []]);
  });
});

describe('the list', () => {
  it('tells waiting, failure and no match apart', async () => {
    // Holds the first request open, so the waiting state can be looked at before `arrive` ends it.
    const first = lateAnswer();
    fakeBackEnd(first.step, LIST);
    await open();
    expect(screen.queryByText('No match found')).toBeNull();

    await act(async () => first.arrive(refused('ERR')));
    await screen.findByText(FAILURE);
    expect(screen.queryByText('No match found')).toBeNull();
    await press('Try again');
    await screen.findByRole('button', { name: '111 HK' });

    const search = screen.getByRole('textbox');
    // Upper-case 'SG' has to find 'sg222'. The pattern below picks out the cards, whose names
    // start with a digit.
    await userEvent.type(search, 'SG');
    expect(screen.getAllByRole('button', { name: /^\d/ }).map((card) => card.textContent)).toEqual([
      '222 SG',
    ]);
    // This adds to the text already typed, so the search is now 'SG9'.
    await userEvent.type(search, '9');
    expect(screen.getByText('No match found')).toBeTruthy();
  });

  it('is not filled by an answer that comes after the log-out', async () => {
    const late = lateAnswer();
    fakeBackEnd(late.step);
    await open();
    logOut();
    late.arrive(LIST);
    await settle();
    // Comparing the whole store also catches a leftover flag, not only a filled list.
    expect(useEquitiesTradingStore.getState()).toEqual(useEquitiesTradingStore.getInitialState());
  });
});

describe('a hand-off that fails', () => {
  // The last case gets a complete token; there the hand-off fails because of where it is made, as
  // no phone is started.
  it.each([
    ['is refused by the envelope', refused('ERR')],
    ['lacks its token', accepted({ ...TOKEN, ssoToken: '' })],
    ['would run a script', accepted({ ...TOKEN, onlineEqtUrl: 'javascript:alert(1)' })],
    ['is made in a narrow browser', accepted(TOKEN)],
  ])('brings the sheet back with a message when it %s', async (_, answer) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    fakeBackEnd(LIST, answer);
    await open();
    await press('111 HK');
    await screen.findByText(FAILURE);
    // The client is still on the gateway, with no spinner and no form left behind.
    expect([getAddress(), getSpinner(), document.querySelector('form')]).toEqual([GATEWAY, null, null]);
  });

  it('leaves the word to the dialog of a poor connection', async () => {
    fakeBackEnd(LIST, 'ERR_NETWORK');
    await open();
    await press('111 HK');
    // Dismisses the connection dialog; the list then returns without a second message of its own.
    await press('OK');
    await screen.findByRole('button', { name: '111 HK' });
    expect(screen.queryByText(FAILURE)).toBeNull();
  });

  it('shows a refusal on the invest home, even beside a token', async () => {
    const { getCalls } = startPhone();
    // The token is complete, so only the status text can be what stops the web view from opening.
    fakeBackEnd(LIST, accepted({ ...TOKEN, statusDesc: 'Closed' }));
    await open();
    await press('111 HK');
    await screen.findByText('Please try again later.');
    expect([getAddress(), getCalls('open')]).toEqual([HOME, []]);
  });

  it('restarts the idle timer when the web view does not open', async () => {
    const { getCalls, rejections } = startPhone();
    // Only the opening fails. The idle timer is stopped for a visit, so a visit that never begins
    // has to start it again.
    rejections['commonSsoWebView.open'] = 'busy';
    fakeBackEnd(LIST, accepted(TOKEN));
    await open();
    await press('111 HK');
    await screen.findByText(FAILURE);
    expect(getCalls('startIdleTimer')).toEqual([[INTERVALS]]);
  });
});

describe('in the phone app', () => {
  async function enterSite(state = {}, rejections = {}) {
    const phone = startPhone();
    Object.assign(phone.rejections, rejections);
    // Lets the opening succeed without a value.
    phone.answers['commonSsoWebView.open'] = undefined;
    const sent = fakeBackEnd(LIST, accepted(TOKEN));
    await open({}, { state });
    const card = await screen.findByRole('button', { name: '222 SG' });
    // Both clicks happen in one `act`, before a render could disable the card between them.
    act(() => {
      card.click();
      card.click();
    });
    await waitFor(() => expect(phone.getCalls('open')).toHaveLength(1));
    return { ...phone, sent };
  }
  // The document offers no way to set its visibility, so the getter is replaced and the event
  // fired by hand.
  const setVisibility = (state: DocumentVisibilityState) => {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
  };
  // The page's own origin is the default; another one plays the stranger.
  const sendMessage = (data: unknown, origin = window.location.origin) =>
    fireEvent(window, new MessageEvent('message', { data, origin }));

  it('hands off once for two taps, with a script that posts the form from the blank page alone', async () => {
    const { getCalls, sent } = await enterSite();
    // The first request is the list and is skipped; two taps leave one request for the token.
    expect(sent.slice(1).map(({ body = '' }) => JSON.parse(body).requestBody)).toEqual([
      { portfolio: 'sg222', language: 'en', source: 'Mobile' },
    ]);
    const [address, script, parameters] = getCalls('open')[0] ?? [];
    expect([address, parameters]).toEqual([
      'about:blank',
      { floatCloseButton: false, floatCloseButtonColor: '#000000' },
    ]);

    const posted: unknown[] = [];
    // Records what would be posted instead of submitting. It is a plain function because `this`
    // has to be the form.
    vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
      posted.push([
        this.method,
        this.action,
        String(new URLSearchParams([...new FormData(this)] as string[][])),
      ]);
      this.remove();
    });
    for (const href of ['https://trading.example/', 'about:blank']) {
      new Function('window', String(script))({ location: { href } });
    }
    // The quote mark in the token appears as %22 in the encoded form, and the empty tracking field
    // is still sent.
    expect(posted).toEqual([['post', TOKEN.onlineEqtUrl, 'source=Mobile&ssoToken=T%221&trackingId=']]);
  });

  // Each row gives the way a visit ends, the location state it began with, the event itself and
  // the address expected afterwards.
  it.each([
    ['a focus', {}, () => fireEvent.focus(window), HOME],
    [
      'a focus, after the quick action',
      { navigationType: 'quickLinks' },
      () => fireEvent.focus(window),
      '/landing',
    ],
    ['the page becoming visible', {}, () => setVisibility('visible'), HOME],
    ['a log-out in the site', {}, () => sendMessage({ eventName: 'logout' }), '/logout'],
    ['its exit', {}, () => sendMessage({ url: 'https://trading.example/exit' }), '/logout'],
    ['the screen going', {}, () => act(() => navigate('/elsewhere')), '/elsewhere'],
  ])('restarts the idle timer once after %s', async (_, state, end, address) => {
    const { getCalls } = await enterSite(state);
    // Before the end, the timer has been stopped once, without arguments, and not yet started.
    expect([getCalls('stopIdleTimer'), getCalls('startIdleTimer')]).toEqual([[[]], []]);
    await end();
    // A further focus after the end must not start the timer a second time.
    fireEvent.focus(window);
    expect([getAddress(), getCalls('startIdleTimer')]).toEqual([address, [[INTERVALS]]]);
  });

  it('reports no failure of a visit whose idle timer could not be stopped, and hears its end', async () => {
    // The failed stop is let to settle first, so a message it caused would be on the screen by
    // then.
    await enterSite({}, { 'sessionService.stopIdleTimer': 'busy' });
    await settle();
    expect(screen.queryByText(FAILURE)).toBeNull();
    fireEvent.focus(window);
    expect(getAddress()).toBe(HOME);
  });

  it('takes neither the background nor a stranger for the end, and starts no timer after the session', async () => {
    const { getCalls } = await enterSite();
    // Visible after hidden is a return from the background, and the visit goes on. In the table
    // above it came with no hidden before it, and ended the visit.
    setVisibility('hidden');
    setVisibility('visible');
    sendMessage({ eventName: 'logout' }, 'https://evil.example');
    expect([getAddress(), getSpinner()]).toEqual([GATEWAY, expect.anything()]);

    // Neither the focus nor leaving the screen may start a timer once the session is over.
    logOut();
    fireEvent.focus(window);
    await act(async () => navigate('/login'));
    expect(getCalls('startIdleTimer')).toEqual([]);
  });

  it.each([
    ['has left', () => act(async () => navigate('/elsewhere'))],
    ['was logged out', async () => logOut()],
  ])('drops a token that comes after the client %s', async (_, leave) => {
    const { getCalls } = startPhone();
    // Keeps the token on its way until the client is gone; arriving then, it must neither stop the
    // idle timer nor open the web view.
    const token = lateAnswer();
    fakeBackEnd(LIST, token.step);
    await open();
    await press('111 HK');
    await leave();
    token.arrive(accepted(TOKEN));
    await settle();
    expect([getCalls('stopIdleTimer'), getCalls('open')]).toEqual([[], []]);
  });
});
