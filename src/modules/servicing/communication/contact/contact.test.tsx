/*
 * Drives the contact page against a fake phone and a fake back end. Helpers open the page with a
 * given set of channels; a test then taps entries and checks the dialogs, opened windows, sent
 * requests and bridge calls that follow. Where a test uses the fake phone or fake answers, it sets
 * them up before the page opens. The unread-message store is shared by the tests and is reset
 * after each one.
 */
import { lateAnswer, restAccepted, restRefused } from '@kit/fakeBackEnd';
import { answerByPath, findDialog, getPage, openCommunication } from '@kit/renderCommunication';
import { logOut, press, renderInModule } from '@kit/renderInModule';
import { servicingModule } from '@kit/renderInServicing';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useUnreadMessageStore } from '@/modules/shared/communication/useUnreadMessageStore';
import { Market } from '@/services/environment/environment';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { communicationEn } from '../../locales/communication.en';
import { useRelvoRetryStore } from '../../stores/useRelvoRetryStore';
import { Contact } from './Contact';

/**
 * The channels form one string with bars between them, such as 'CALL|CHAT|PRI'. The address leads
 * straight to the contact tab, so no test has to tap the tab first.
 */
const openContact = (communicationType: string, market: Market = Market.IN) =>
  openCommunication('/communication-hub/2', {
    market,
    prepare: () => useUserContextStore.getState().setUserCommonContext({ communicationType }),
  });
/**
 * For tests that let the view start and then check the address it was given.
 */
const NO_VIEW = { 'ravLink.startRavLink': undefined };

// Silences console.error for the whole file, so a React warning does not show in the output
// either.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => {
  vi.restoreAllMocks();
  // The store outlives a test: without the reset the 150 messages set below would carry over into
  // later ones. act covers components that are still mounted and subscribed.
  act(() => useUnreadMessageStore.getState().resetUnreadMessageStore());
});

// Titles are compared in page order, so a moved entry fails too. PRI adds no entry, an empty
// channel string leaves just the two closing sections, and FK shows nothing even with CALL.
it.each([
  [Market.IN, 'CALL|CHAT|PRI', ['Live Chat', 'Call Us', 'ATM & Branch Locations', 'FAQs']],
  [Market.IN, '', ['ATM & Branch Locations', 'FAQs']],
  [Market.FK, 'CALL', []],
])('offers in %s with the channels "%s" what the client may use', async (market, channels, titles) => {
  startPhone();
  await openContact(channels, market);
  const entries = [...document.querySelectorAll('section [data-analytics-text]')];
  expect(entries.map(({ textContent }) => textContent)).toEqual(titles);
});

it('leads to the phone list, the branches and the questions', async () => {
  startPhone();
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await openContact('', Market.TW);
  await press(/Contact Us/);
  // The local line is listed first, hence index 0.
  expect((await screen.findAllByRole('link'))[0]?.getAttribute('href')).toBe('tel:(02)5550-0100');
  await press(/ATM & Branch Locations/);
  expect(open.mock.calls).toEqual([[expect.stringMatching(/\/branches$/), '_blank']]);
  // These texts name no link for the questions, so the tap opens the drawer instead of the
  // browser.
  await press(/FAQs/);
  await screen.findByRole('dialog');
});

it('shows unread messages, and after a failed start the offer to try again', async () => {
  startPhone();
  await openContact('C2RM');
  act(() => useUnreadMessageStore.getState().setUnreadMessages({ relvo: 150 }));
  screen.getByRole('button', { name: /Relationship Manager.*99\+/ });
  // The 150 messages are still in the store; the offer to retry takes their place on the same
  // button.
  act(() => useRelvoRetryStore.getState().setRetryCount(1));
  await press(/Relationship Manager.*Retry/);
  expect(getPage()).toBe('/communication-hub/relvo');
});

// Only the first answer leads to a call, with ' +971 600 ' trimmed to '+971 600'. A blank number
// counts as a missing one, and a refusal shows the title that came with it; in both cases
// window.open must stay untouched.
it.each([
  [restAccepted({ c2cIvrNum: ' +971 600 ' }), 'We will connect you now', 'Ok', [['tel:+971 600', '_system']]],
  [restAccepted({ c2cIvrNum: ' ' }), 'Service Unavailable', 'OK', []],
  [restRefused({ title: 'Closed today' }), 'Closed today', 'OK', []],
])('calls only a number that the bank has named: %j', async (answer, title, button, calls) => {
  startPhone();
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const getSent = answerByPath({ '/c2c-ivr': answer });
  await openContact('CALL');
  await press(/Call Us/);
  await findDialog(title);
  await press(button);
  expect(open.mock.calls).toEqual(calls);
  // The request goes out exactly once, whatever the answer.
  expect(getSent('/c2c-ivr')).toEqual([
    { screen: 'see', source: 'Floater', event: 'ClickedCall', segment: '' },
  ]);
});

describe('a video call', () => {
  // The outer blanks and the trailing comma are there to be stripped: the address used below has a
  // single comma before deviceToken.
  const ADDRESS = restAccepted({ ssoUrl: ' https://bank.example/live, ' });

  it('starts without a permission only if the client wants it', async () => {
    const phone = startPhone({ answers: { ...NO_VIEW, 'ravLink.checkPermission': false } });
    const getSent = answerByPath({ '/terms/fetch': ADDRESS });
    await openContact('VIDEO', Market.CN);
    // Cancelling must start nothing. The check on startRavLink below covers this pass as well, and
    // finds just the one start of the second pass.
    for (const name of [/Video Call/, 'Cancel']) await press(name);
    expect(phone.getCalls('ravLink.checkPermission')).toEqual([['CAMERA']]);

    for (const name of [/Video Call/, 'Proceed to video call', 'Proceed to video call']) await press(name);
    const ssoUrl = 'https://bank.example/live,deviceToken=host-device-cn';
    await waitFor(() => expect(phone.getCalls('ravLink.startRavLink')).toEqual([[{ ssoUrl }]]));
    expect(getSent('/terms/fetch')).toEqual([{ targetSystem: 'C2C', targetFunction: 'V' }]);
  });

  // The failures come from three different steps but must look alike, and after one OK no second
  // dialog may be left.
  it.each([
    ['no address comes', restAccepted({}), {}],
    ['the view does not open', ADDRESS, { 'ravLink.startRavLink': 'busy' }],
    ['the phone does not answer', ADDRESS, { 'ravLink.checkPermission': 'busy' }],
  ])('ends in one dialog when %s', async (_, answer, rejections) => {
    startPhone({ rejections });
    answerByPath({ '/terms/fetch': answer });
    await openContact('VIDEO');
    await press(/Video Call/);
    await findDialog('Service Unavailable');
    await press('OK');
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  it('shows nothing once the session has ended', async () => {
    const phone = startPhone();
    const late = lateAnswer();
    const getSent = answerByPath({ '/terms/fetch': late.step });
    await openContact('VIDEO');
    await press(/Video Call/);
    // The log-out has to fall between the request and its answer, so the test waits until the
    // request is out.
    await waitFor(() => expect(getSent('/terms/fetch')).toHaveLength(1));
    logOut();
    await act(async () => late.arrive(ADDRESS));
    expect([phone.getCalls('ravLink.startRavLink'), screen.queryByRole('dialog')]).toEqual([[], null]);
  });
});

it('takes its channels and addresses from the system preferences before the log-in', async () => {
  const phone = startPhone({ answers: NO_VIEW });
  const prelogin = {
    communicationType: 'CHAT|CALL',
    ravLinkUrl: 'https://bank.example/live',
    ivrNumber: '600',
  };
  await openCommunication('/pre-login/contact-and-support', {
    market: Market.CN,
    authStatus: AuthStatus.UNAUTHENTICATED,
    prepare: () =>
      useSystemPreferenceStore.setState({ systemPreference: { communicationHub: { prelogin } } }),
  });
  await press(/Live Chat/);
  // There is no deviceToken here, since a chat before the log-in skips the sign-on.
  const ssoUrl = 'https://bank.example/live,entryType=CN_MOBILE_PL_EN,mediumType=C,subjectId=DEFAULT';
  expect(phone.getCalls('ravLink.startRavLink')).toEqual([[{ ssoUrl }]]);
  await press(/Call Us/);
  // The number comes from the preferences, so no answer for '/c2c-ivr' is set up.
  await findDialog('We will connect you now');
});

it('lists the fraud lines of a market whose texts name them', async () => {
  const category = {
    personalNumber: '1',
    personalOverseaNumber: '2',
    priorityNumber: '3',
    priorityOverseaNumber: '4',
  };
  // The title is what makes Contact offer the entry. The numbers 1 to 4 follow the order in the
  // drawer, personal lines first.
  const ofMarket = {
    pages: { communicationHub: { contactUs: { FraudSupport: { title: 'Fraud Support', category } } } },
  };
  const texts = { en: { pages: communicationEn }, byMarket: { sg: { en: ofMarket } } };
  renderInModule({ ...servicingModule, texts }, <Contact />);
  await press(/Fraud Support/);
  const links = await screen.findAllByRole('link');
  expect(links.map((link) => link.getAttribute('href'))).toEqual(['tel:1', 'tel:2', 'tel:3', 'tel:4']);
});
