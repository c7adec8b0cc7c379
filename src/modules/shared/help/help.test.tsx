import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { useModuleVersionStore } from '@/services/logging/useModuleVersionStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { deploymentSettings } from '@/services/settings';
import { createI18n } from '../frame/createI18n';
import { ContactUs } from './ContactUs';
import { helpMocks } from './mocks';
import { ListStyleType, NoteCard } from './NoteCard';
import { DrawerType, UsefulLinkDrawer } from './UsefulLinkDrawer';
import { useFaqStore } from './useFaqStore';

function draw(market: Market, content: ReactNode) {
  useConfigStore.getState().setMarket(market);
  return render(<TestProviders i18n={createI18n({ en: {} }, market).i18n}>{content}</TestProviders>);
}

const onClose = vi.fn();
const openDrawer = (market: Market, defaultDrawerType?: DrawerType) =>
  draw(
    market,
    <UsefulLinkDrawer visible onClose={onClose} {...(defaultDrawerType && { defaultDrawerType })} />,
  );
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));
const close = () => press('Close drawer');

const HELP = {
  en: {
    contact: { list: [{ key: 'Delhi', value: [{ phoneNumber: '11 5550 0100' }] }] },
    faq: { list: [{ title: 'How do I log in?', content: 'With your password.' }] },
  },
};

beforeEach(() => {
  useConfigStore.getState().setConfig(ModuleName.COMMON, defaultCommonConfig);
  useFaqStore.setState({ faqData: null, faqDataLoaded: false });
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  onClose.mockClear();
  QueryClientManager.getQueryClient().clear();
  deploymentSettings.showsModuleVersions = true;
  window.zvBridge = undefined;
});

describe('the help drawer', () => {
  it.each<[Market, string[]]>([
    [Market.AE, ['Terms and Conditions', 'Privacy Notice', 'Contact Us', /* and */ 'FAQs']],
    [Market.FK, ['Branch Location', 'Terms and Conditions', 'Privacy Notice', 'Contact Us']],
    [Market.CN, ['Branches', 'About', 'Contact Us', 'Feedback and complaints', 'FAQs']],
    [Market.TW, ['Contact Us', 'FAQs', 'System Information']],
  ])('shows what the market %s has', async (market, expected) => {
    openDrawer(market);
    await screen.findByRole('dialog', { name: 'Help & About' });
    const titles = screen.getAllByRole('button').map(({ textContent }) => textContent);
    const rows = titles.filter((title) => title && !/ATM|Installed|©/.test(title) && !title.endsWith('>'));
    expect(rows.map((title) => title?.replace(' Self help on frequently asked questions.', ''))).toEqual(
      expected,
    );
  });

  it('reads the questions, goes back from them, and closes', async () => {
    const sent = fakeBackEnd({ body: HELP });
    openDrawer(Market.IN);
    await press(/^FAQs/);
    expect(await screen.findByText('How do I log in?')).toBeTruthy();
    expect(sent[0]?.url).toBe('/assets/tovaneconfigs/mobileweb/in/help.json');
    await close();
    expect(await screen.findByText('Privacy Notice')).toBeTruthy();
    expect(onClose).not.toHaveBeenCalled();
    await close();
    expect(onClose).toHaveBeenCalledOnce();
  });

  it.each([Market.IN, Market.AE])(
    'has the questions of the mock environment in the market %s',
    async (market) => {
      const [[path, answer] = []] = Object.entries(helpMocks[market] ?? {});
      const sent = fakeBackEnd({ body: answer?.({}, { url: '', method: 'GET', requestBody: '' }) });
      openDrawer(market, DrawerType.FAQ);
      await screen.findByText('How do I log in for the first time?');
      expect(sent[0]?.url).toBe(`/assets${path}`);
    },
  );

  it.each([
    ['does not come', { status: 500 }],
    ['is cut off', { body: '{"en"' }],
  ])('says so when the help document %s, and asks again at the next opening', async (_, failure) => {
    const sent = fakeBackEnd(failure, { body: HELP });
    const { unmount } = openDrawer(Market.IN, DrawerType.FAQ);
    expect((await screen.findByRole('alert')).textContent).toBe('We are unable to process your request.');
    await close();
    expect(onClose).toHaveBeenCalledOnce();
    unmount();

    openDrawer(Market.IN, DrawerType.FAQ);
    expect(await screen.findByText('How do I log in?')).toBeTruthy();
    expect(sent).toHaveLength(2);
  });

  it('lists the module versions after seven presses where they are not shown from the start', async () => {
    deploymentSettings.showsModuleVersions = false;
    useModuleVersionStore.getState().setModuleVersions({ 'zv-login': '1.7.0' });
    openDrawer(Market.AE);
    const version = await screen.findByRole('button', { name: /^View app version details / });
    version.focus();
    await userEvent.keyboard('{Enter}'.repeat(6));
    expect(screen.queryByText('Installed Modules Versions')).toBeNull();
    await userEvent.keyboard('{Enter}');
    expect(screen.getByText('Installed Modules Versions')).toBeTruthy();
    expect(screen.getByText('zv-login').nextSibling?.textContent).toBe('1.7.0');
  });

  it('tells the device in Taiwan, its identifier only to a client who has logged in', async () => {
    const deviceInfo = { getDeviceUUID: () => Promise.reject(), getDeviceVersion: async () => '17.4' };
    window.zvBridge = { deviceInfo } as unknown as typeof window.zvBridge;
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
    openDrawer(Market.TW);
    expect(await screen.findByText('17.4')).toBeTruthy();
    expect(screen.queryByText('Device ID')).toBeNull();
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
    expect((await screen.findByText('Device ID')).nextSibling?.textContent).toBe('-');
  });

  it('opens the page about the bank, and the filing registry after a warning, in China', async () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    vi.stubGlobal('appInfo', { appVersion: '10.2' });
    openDrawer(Market.CN);
    await press('About');
    const page = await screen.findByRole('dialog', { name: 'About' });
    expect(within(page).getByText('Information Publicity')).toBeTruthy();
    expect(within(page).getByText(/Version 10\.2$/)).toBeTruthy();
    vi.unstubAllGlobals();
    await userEvent.click(within(page).getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('dialog', { name: 'About' })).toBeNull());

    await press(/>$/);
    expect(open).not.toHaveBeenCalled();
    await press('Continue');
    expect(open).toHaveBeenCalledWith('https://filing.example', '_system');
  });
});

it.each([
  ['one number', '600 555 0100', ['tel:600 555 0100']],
  ['two numbers', '11 5550 0100/11 5550 0101', ['tel:11 5550 0100', 'tel:11 5550 0101']],
  [
    'a sentence with a link',
    'Call 24 hours, or <a href="https://b.example/24">look</a>',
    ['https://b.example/24'],
  ],
  ['an address with digits', 'help24@bank.example', []],
])('a contact with %s', (_, number, links) => {
  const contactList = [
    { label: 'Bank', number },
    { label: '', number: '1' },
  ];
  draw(Market.IN, <ContactUs title="Contact" description="" contactList={contactList} cssPrefix="" />);
  const shown = screen.getByTestId('expandable-content');
  expect([...shown.querySelectorAll('a')].map((link) => link.getAttribute('href'))).toEqual(links);
  expect(shown.querySelectorAll('p')).toHaveLength(1);
});

describe('the card of notes', () => {
  const notes = [{ text: 'See <b>fees</b>', subList: ['One'] }];

  it.each([
    ['short', 0, false],
    ['long', 90, true],
  ])('offers the rest of a %s list', async (_, height, isCut) => {
    vi.spyOn(Element.prototype, 'scrollHeight', 'get').mockReturnValue(height);
    const { container } = draw(Market.AE, <NoteCard noteList={notes} listStyleType={ListStyleType.NUMBER} />);
    expect(container.querySelector('b')?.textContent).toBe('fees');
    expect(Boolean(screen.queryByRole('button', { name: 'Show More' }))).toBe(isCut);
    if (!isCut) return;
    await press('Show More');
    expect(screen.getByRole('button', { name: 'Show Less' })).toBeTruthy();
  });

  it('is not there without notes', () => {
    const { container } = draw(Market.AE, <NoteCard />);
    expect(container.textContent).toBe('');
  });
});
