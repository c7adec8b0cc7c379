/*
 * Checks how a product page opens from a message or from the address, in the browser's sheet and
 * in the phone's modal. Each test opens the landing, sends messages with a chosen origin, and then
 * compares what was opened, emitted and reported. Installing a phone before the landing opens is
 * what switches from the sheet to the modal.
 */
import { installPhone, openDiscover, receiveMessage, setOnline } from '@kit/renderInDiscover';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { fireEvent, screen } from '@testing-library/react';
import { describe, expect, test, vi } from 'vitest';
import { Market } from '@/services/environment/environment';

const BANK = 'https://www.bank.example';
/**
 * The button's address is relative, so the browser test expects it to be completed with the
 * window's own origin.
 */
const PAGE = { pdpUrl: `${BANK}/saver`, ssoUrl: '/apply?product=saver' };
/**
 * Overrides come last, so a row can replace a single field, even show itself.
 */
const showPage = (page: object = {}) => ({ type: 'showPDPPage', data: { show: true, ...PAGE, ...page } });
const RECORD = { type: 'qjdAnalyticsEvent', data: { ctaName: 'Saver' } };
const openFrameLanding = (query = '') => openDiscover(query, { market: Market.AE });
/**
 * Returns null when there is no frame, which lets a test assert its absence.
 */
const findProductFrame = () => screen.queryByTitle<HTMLIFrameElement>('Discover L3');

describe('in a browser', () => {
  test('the market’s page opens a product in the sheet, whose button applies once and reports the last record', async () => {
    const { opened, emitted, reported } = openFrameLanding();
    await receiveMessage(RECORD, BANK);
    await receiveMessage(showPage({ pdpTitle: 'Saver' }), BANK);
    screen.getByRole('dialog', { name: 'Saver' });
    expect(findProductFrame()?.src).toBe(PAGE.pdpUrl);

    const button = screen.getByRole('button', { name: 'Apply Now' });
    fireEvent.click(button);
    // The second click must do nothing: one address is opened, and one report follows that of the
    // record itself.
    fireEvent.click(button);
    expect(opened).toEqual([`${window.location.origin}${PAGE.ssoUrl}`]);
    // The first report is the record as received, without a position; the second is the same
    // record sent again for the button.
    expect(reported.map((event) => event.customLinkPosition)).toEqual([undefined, 'middle bottom']);
    expect(emitted).toEqual(['hideTopBar', 'showTopBar']);
  });

  test('a record is forgotten with the page that was closed', async () => {
    const { reported } = openFrameLanding();
    await receiveMessage(showPage(), BANK);
    await receiveMessage(RECORD, BANK);
    await press('Close drawer');
    await receiveMessage(showPage({ ssoUrl: 'duradaze://landing/invest' }), BANK);
    await press('Apply Now');
    // The one report is the record itself. The second page's button had no record left to send.
    expect(reported).toHaveLength(1);
    expect(getAddress()).toBe('/landing/invest');
  });

  test('a page of another site is heard only while the sheet shows it', async () => {
    const { reported } = openFrameLanding();
    await receiveMessage(showPage({ pdpUrl: 'https://partner.example/p' }), BANK);
    // This origin is heard because the open page belongs to it; the same record after closing is
    // not counted.
    await receiveMessage(RECORD, 'https://partner.example');
    await press('Close drawer');
    await receiveMessage(RECORD, 'https://partner.example');
    expect(reported).toHaveLength(1);
  });

  // The rows fail at different points: the sender's origin, the literal true that show requires,
  // the kind of address, and the shape of the message.
  test.each([
    ['from another site', showPage(), 'https://evil.example'],
    ['that does not ask to show', showPage({ show: false }), BANK],
    ['that names a script', showPage({ pdpUrl: 'javascript:alert(1)' }), BANK],
    ['that names no web page', showPage({ pdpUrl: 'duradaze://landing/invest' }), BANK],
    ['that is no record', 'showPDPPage', BANK],
  ])('a message %s opens nothing', async (_, message, origin) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { emitted } = openFrameLanding();
    await receiveMessage(message, origin);
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(emitted).toEqual([]);
  });

  test('nobody applies without a connection or a page, and leaving brings the top bar back', async () => {
    const { emitted, unmount } = openFrameLanding(`?pdpUrl=${BANK}/saver&ssoUrl=${BANK}/apply&ctaLabel=Join`);
    await screen.findByRole('button', { name: 'Join' });
    // Going offline replaces both the frame and its button with the notice.
    setOnline(false);
    expect(screen.getByRole('dialog').textContent).toContain('No internet Connection');
    expect(screen.queryByRole('button', { name: 'Join' })).toBeNull();

    setOnline(true);
    // A failed frame leaves the sheet open but takes its button away.
    fireEvent.error(screen.getByTitle('Discover L3'));
    expect(screen.queryByRole('button', { name: 'Join' })).toBeNull();
    unmount();
    expect(emitted).toEqual(['hideTopBar', 'showTopBar']);
  });
});

describe('in the phone app', () => {
  test('the modal shows the page once, with the top bar hidden meanwhile', async () => {
    const { shown, answer } = installPhone();
    const { opened, emitted } = openFrameLanding();
    await receiveMessage(showPage(), BANK);
    // A second request while the modal is up is ignored, so shown holds one entry and the top bar
    // is hidden once.
    await receiveMessage(showPage(), BANK);
    // The title is a single space because the message names none.
    expect(shown).toStrictEqual([
      {
        url: PAGE.pdpUrl,
        title: ' ',
        buttons: [{ label: 'Apply Now', style: 'primary', result: 'BUTTON_APPLY_NOW' }],
      },
    ]);
    expect(emitted).toEqual(['hideTopBar']);

    // Closing brings the top bar back but, unlike the button's result, opens nothing.
    await answer('CLOSED');
    expect(emitted).toEqual(['hideTopBar', 'showTopBar']);
    expect(opened).toEqual([]);
    expect(findProductFrame()).toBeNull();
  });

  test('a button pressed after the session has ended opens nothing', async () => {
    const { answer } = installPhone();
    const { opened } = openFrameLanding();
    await receiveMessage(showPage(), BANK);
    logOut();
    // The modal can still answer after the log-out, and that late press must have no effect.
    await answer();
    expect(opened).toEqual([]);
  });

  test('a crafted address opens neither modal nor sheet', () => {
    const { shown } = installPhone();
    // The button's address is the bank's, but the page's is not, and both have to be.
    const { emitted } = openFrameLanding(`?pdpUrl=https://evil.example/&ssoUrl=${BANK}/apply`);
    expect([shown, emitted]).toEqual([[], []]);
  });
});
