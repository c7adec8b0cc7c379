import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SafeHtml } from './SafeHtml';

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
