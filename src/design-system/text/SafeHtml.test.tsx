import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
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

it('draws the element that the caller chooses, and nothing without a text', async () => {
  const ref = createRef<HTMLElement>();
  const { container, rerender } = render(
    <SafeHtml tag="h3" ref={ref} html='<b onclick="steal()">Rates</b>' />,
  );
  await waitFor(() => expect(container.innerHTML).toBe('<h3><b>Rates</b></h3>'));
  expect(ref.current).toBe(screen.getByRole('heading'));

  rerender(<SafeHtml tag="h3" html={undefined} />);
  expect(container.innerHTML).toBe('');
});
