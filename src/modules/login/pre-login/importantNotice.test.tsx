/*
 * Pins down how a notice is read, shortened and drawn, from the raw answer to the links in its
 * text. The first tests call the plain functions; the later ones render and look at the resulting
 * page.
 */
import { openInLogin } from '@kit/renderInLogin';
import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ImportantNoticeDrawer } from './ImportantNoticeDrawer';
import { readNotice, truncateNoticeHead } from './importantNotice';
import { parseNoticeLinks } from './parseNoticeLinks';

/**
 * Wraps one entry in the nesting that readNotice walks down, so that each case states only what
 * differs.
 */
const inDocument = (entry: unknown) => ({
  importantNotice: { importantNotice: { language: { en: { data: [entry] } } } },
});

it('reads a notice from a record or its text, and nothing from anything else', () => {
  const data = inDocument({
    leftnote: 'Planned MAINTENANCE',
    content: [{ head: 'Closed on Sunday', content: ['<b>All day</b>', 'Sorry'] }, {}],
  });
  const notice = {
    isMaintenance: true,
    paragraphs: [
      { head: 'Closed on Sunday', html: '<b>All day</b>,Sorry' },
      { head: '', html: '' },
    ],
  };
  // The record and its JSON text must give the same notice. The capitals in "MAINTENANCE" show
  // that case doesn't matter, and the empty second item becomes a paragraph of two empty strings.
  expect(readNotice({ data })).toEqual(notice);
  expect(readNotice({ data: JSON.stringify(data) })).toEqual(notice);
  // An entry without fields is still a notice, unlike the missing entry in the loop below.
  expect(readNotice({ data: inDocument({}) })).toEqual({ isMaintenance: false, paragraphs: [] });
  // In turn: no answer, no data, broken JSON, JSON of the wrong shape, and a list whose first
  // entry is missing.
  for (const answer of [undefined, {}, { data: '{"' }, { data: '[]' }, { data: inDocument(undefined) }]) {
    expect(readNotice(answer)).toBeUndefined();
  }
});

// Exactly 118 letters stay whole; the limit counts the text without the mark that follows it.
it.each([
  ['', ''],
  ['x'.repeat(118), `${'x'.repeat(118)} »`],
  [`${'x'.repeat(117)} yz`, `${'x'.repeat(117)} »`],
])('cuts the first line to what fits on the card', (text, shown) => {
  expect(truncateNoticeHead(text)).toBe(shown);
});

const link = (href: string, name: string) =>
  `<a href="${href}" target="_blank" rel="noopener noreferrer">${name}</a>`;

// The closing "##" may be missing when a space or the end of the text follows the address. Without
// a label the address itself is shown, and "$$" with no "##" after it stays plain text. The last
// case shows that a script address leaves its label and no link.
it.each([
  ['no links, but ## strays ', 'no links, but  strays'],
  ['see $$ us ##https://a.example## or call', `see ${link('https://a.example', 'us')} or call`],
  ['$$##https://a.example', link('https://a.example', 'https://a.example')],
  [
    '$$a##https://a.example $$b##https://b.example##',
    `${link('https://a.example', 'a')} ${link('https://b.example', 'b')}`,
  ],
  ['$$label without an address', '$$label without an address'],
  ['$$press##javascript:alert(1)', 'press'],
])('draws "%s"', (text, html) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { container } = render(parseNoticeLinks(text));
  // Class names are removed before comparing, so a change of styles doesn't break these cases.
  expect(container.innerHTML.replace(/ class="[^"]*"/g, '')).toBe(html);
});

it('says so when the drawer is opened without a notice', async () => {
  openInLogin(
    <ImportantNoticeDrawer isOpen title="Notice" notice={undefined} onClose={() => {}} />,
    '/login',
  );
  expect(await screen.findByText('No important notice available')).toBeTruthy();
});
