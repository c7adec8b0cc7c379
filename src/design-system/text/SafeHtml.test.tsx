import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import { SafeHtml } from './SafeHtml';
import styles from './SafeHtml.module.css';
import { sanitizeHtml } from './sanitizeHtml';

it('opens its links in a window of their own, unless the caller has done something else', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const html = 'See <a href="https://www.bank.example/help">our help</a>';
  const { rerender } = render(<SafeHtml html={html} />);
  const link = await screen.findByRole('link', { name: 'our help' });
  expect(fireEvent.click(link)).toBe(false);
  expect(open.mock.calls).toEqual([['https://www.bank.example/help', '_blank']]);

  rerender(<SafeHtml html={html} onClick={(event) => event.preventDefault()} />);
  fireEvent.click(link);
  expect(open).toHaveBeenCalledTimes(1);
});

it('draws the element that the caller chooses, and nothing without a text', async () => {
  const ref = createRef<HTMLElement>();
  const { container, rerender } = render(
    <SafeHtml tag="h3" ref={ref} html='<b onclick="steal()">Rates</b>' />,
  );
  await waitFor(() => expect(container.innerHTML).toBe(`<h3 class="${styles.markup}"><b>Rates</b></h3>`));
  expect(ref.current).toBe(screen.getByRole('heading'));

  rerender(<SafeHtml tag="h3" html={undefined} />);
  expect(container.innerHTML).toBe('');
});

it.each([
  ['a style sheet', 'a<style>button { display: none }</style>', 'a'],
  ['a form', '<form action="https://a.example">PIN <input name="pin"><button>a</button></form>', 'PIN a'],
  ['a drawing', 'a<svg><a xlink:href="https://a.example"><text>b</text></a></svg>', 'a'],
  ['an image map', '<img src="a.png" usemap="#m"><map name="m"><area href="/a"></map>', '<img src="a.png">'],
  [
    'a pull at the page',
    '<p style="margin: -99px 0 8px">a</p>',
    '<p style="margin-right: 0px; margin-bottom: 8px; margin-left: 0px;">a</p>',
  ],
  [
    'our own classes, except the sizes of offers',
    '<p class="overlay" style="color: red">a</p><p class="mf zv-offer-fs-16 zv-offer-fs-160">b</p>',
    '<p style="color: red">a</p><p class="zv-offer-fs-16">b</p>',
  ],
])('keeps the words of a text, but not %s', (_, html, expected) => expect(sanitizeHtml(html)).toBe(expected));
