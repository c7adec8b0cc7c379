import { getAddress, press } from '@kit/renderInModule';
import { renderInServicing } from '@kit/renderInServicing';
import { fireEvent, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { VariantUtils } from '@/services/formatting/VariantUtils';
import { formatNotificationTimestamp } from './formatNotificationTimestamp';
import { applyLinkPairs, linkifyEmails, linkifyPhoneNumbers } from './linkify';
import { NoticeText } from './NoticeText';
import { sanitizeNotice } from './noticeSanitizer';
import {
  formatHubNotificationBody,
  formatServiceNotificationBody,
  htmlToPlainText,
} from './notificationBody';
import { useNotificationLink } from './useNotificationLink';

const link = (address: string, text: string) => `<a href="${address}">${text}</a>`;
const mail = (address: string) => link(`mailto:${address}`, address);

describe('links in a text', () => {
  it.each([
    ['ae', 'Call 6123 4567 now', `Call ${link('tel:6123 4567', '6123 4567')} now`],
    ['ae', 'in 12 days or 5 weeks', `in ${link('tel:12', '12')} days or 5 weeks`],
    ['ae', '12', '12'],
    ['tw', 'Call 6123 4567 now', 'Call 6123 4567 now'],
    ['tw', '02-5550-0100', ` ${link('tel:02-5550-0100', '02-5550-0100')} `],
    [
      'ae',
      '<a href="/a">Call 6123 now</a><img alt="a > 1234 b">',
      '<a href="/a">Call 6123 now</a><img alt="a > 1234 b">',
    ],
  ])('telephone numbers in %s: %s', (market, text, expected) => {
    expect(linkifyPhoneNumbers(text, VariantUtils.getPhoneNumberRegex(market))).toBe(expected);
  });

  it.each([
    ['Write to a.b@bank.example.', `Write to ${mail('a.b@bank.example')}.`],
    ['a@b.example, a@b.example', `${mail('a@b.example')}, ${mail('a@b.example')}`],
    [mail('a@b.example'), mail('a@b.example')],
  ])('e-mail addresses: %s', (text, expected) => expect(linkifyEmails(text)).toBe(expected));

  it.each([
    ['[fees](/f)*#*[rates](/r)', 'fees, rates, fees', `${link('/f', 'fees')}, ${link('/r', 'rates')}, fees`],
    ['[Fees (2026)](/f)', 'See Fees (2026)', `See ${link('/f', 'Fees (2026)')}`],
    ['[fees](/f)', `${link('/fees', 'all fees')} fees`, `${link('/fees', 'all fees')} ${link('/f', 'fees')}`],
    ['[fees]*#*[absent](/a)', 'fees', 'fees'],
    ['[fees](/a"b$&)', 'fees', link('/a&quot;b$&', 'fees')],
  ])('labels: %s', (pairs, text, expected) => expect(applyLinkPairs(pairs, text)).toBe(expected));
});

it('turns a letter into paragraphs, and spaces its blocks for the side panel', () => {
  const letter = 'One\r\nTwo\n\n<ul#__blank#style="a:b"><li>A</li></ul>\nThree#__toNbsp#!\n\n\n<p>End</p>';
  const [first, third] = ['<p>One<br>Two</p>', '<p>Three&nbsp;!</p>'];
  expect(formatServiceNotificationBody(letter).split('\n')).toEqual([
    first,
    '<div><ul style="a:b"><li>A</li></ul></div>',
    third,
    '<div><p>End</p></div>',
  ]);
  expect(formatHubNotificationBody(letter).split('\n')).toEqual([
    first,
    '<div style="margin-bottom:12px"><ul><li>A</li></ul></div>',
    third,
    '<div><p>End</p></div>',
  ]);
  expect(htmlToPlainText('<b>A</b>#__blank#&amp; B<script>x</script>')).toBe('A & B');
});

it.each([
  [` ${new Date(2025, 3, 28, 16, 18).getTime()} `, 'Mon, 28 Apr 2025, 4:18 pm'],
  [`${new Date(2025, 3, 28, 16, 18).getTime() / 1000}`, 'Mon, 28 Apr 2025, 4:18 pm'],
  ['Mon, 28 Apr 2025, 4:18 pm (GMT)', 'Mon, 28 Apr 2025, 4:18 pm (GMT)'],
  [undefined, ''],
])('writes the time %s', (timestamp, expected) =>
  expect(formatNotificationTimestamp(timestamp)).toBe(expected),
);

it.each([
  ['<a href="http://a.example">a</a><a href="javascript:x()">b</a>', false, '<a>a</a><a>b</a>'],
  ['<img src=" data:image/png;base64,AA" onerror="x()"><script>x()</script>', false, '<img>'],
  [
    '<a href="duradaze://a" target="_blank" style="top:0">a</a>',
    false,
    '<a href="duradaze://a" style="top:0">a</a>',
  ],
  ['<a href="/a" target="_blank" style="top:0">a</a>', true, '<a href="/a" target="_blank">a</a>'],
  ['a<style>button { display: none }</style>', false, 'a'],
  ['<form action="https://a.example"><input name="pin"><button>a</button></form>', true, 'a'],
  ['a<svg><a xlink:href="https://a.example"><text>b</text></a></svg>', true, 'a'],
])('sanitises %s', (html, isLetter, expected) => expect(sanitizeNotice(html, isLetter)).toBe(expected));

it.each([
  ['https://bank.example/a', { opened: ['https://bank.example/a', '_blank'] }],
  ['tel:6123', { opened: ['tel:6123', '_system'] }],
  ['mailto:a@b.example', { opened: ['mailto:a@b.example', '_system'] }],
  ['duradaze://landing/invest', { address: '/landing/invest' }],
  ['/landing/invest?tab=1', { address: '/landing/invest?tab=1' }],
  ['landing/invest', { address: '/landing/invest' }],
])('follows a link to %s', async (address, expected) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null).mockClear();
  renderInServicing(<NoticeText isLetter html={link(address, '<b>here</b>')} />);
  await screen.findByRole('link');
  fireEvent.click(screen.getByText('here'));
  expect({ opened: open.mock.calls[0], address: getAddress() }).toEqual({ address: '/start', ...expected });
});

function Action({ address }: { address: string }) {
  const openLink = useNotificationLink();
  return (
    <button type="button" onClick={() => openLink(address)}>
      Go
    </button>
  );
}

it.each(['http://bank.example/a.pdf', 'javascript:x()'])(
  'stays on the page when a button leads to %s',
  async (address) => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null).mockClear();
    renderInServicing(<Action address={address} />);
    await press('Go');
    expect([open.mock.calls, getAddress()]).toEqual([[], '/start']);
  },
);

it('gives an outside page no hold on ours', async () => {
  const opened = { opener: window } as Window;
  vi.spyOn(window, 'open').mockReturnValue(opened);
  renderInServicing(<NoticeText html={link('https://a.example', 'here')} />);
  fireEvent.click(await screen.findByRole('link'));
  expect(opened.opener).toBeNull();
});
