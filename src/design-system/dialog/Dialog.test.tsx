/*
 * Checks how the dialog treats its texts and its actions: HTML is sanitised or shown as plain
 * text, a message can be pressed, and the footer's buttons get their type, look and icon from the
 * dialog.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Dialog } from './Dialog';

it('sanitises HTML and shows markup as text otherwise', async () => {
  const html = '<b>Bold</b><img src="x" onerror="alert(1)"><script>alert(1)</script>';
  const { rerender } = render(<Dialog isOpen content={html} parseTextAsHTML />);
  // Asked before and after the bold text appears, so that neither the first drawing nor a later
  // one lets a script or handler in.
  expect(document.querySelector('script, [onerror]')).toBeNull();
  await waitFor(() => expect(screen.getByText('Bold').tagName).toBe('B'));
  expect(document.querySelector('script, [onerror]')).toBeNull();

  rerender(<Dialog isOpen content={html} />);
  expect(screen.getByText(html)).toBeTruthy();
});

it('presses the message by click and by key, once each', async () => {
  const press = vi.fn();
  const submit = vi.fn((event) => event.preventDefault());
  // The form around the dialog shows that an action without a `buttonType` doesn't submit it.
  render(
    <form onSubmit={submit}>
      <Dialog isOpen title="Call us" onMessageClick={press} actions={[{ label: 'Later' }]} />
    </form>,
  );
  const title = screen.getByRole('button', { name: 'Call us' });
  await userEvent.click(title);
  title.focus();
  await userEvent.keyboard('{Enter}');
  await userEvent.keyboard(' ');
  // One click, one Enter and one Space; a key that counted twice would raise the number.
  expect(press).toHaveBeenCalledTimes(3);

  await userEvent.click(screen.getByRole('button', { name: 'Later' }));
  expect(submit).not.toHaveBeenCalled();
});

it('separates several actions from the text and dresses them by type', () => {
  render(
    <Dialog
      isOpen
      actions={[
        { label: 'Yes', type: 'overlayPrimary' },
        { label: 'No', type: 'overlaySecondary', isDisabled: true },
      ]}
    />,
  );
  const no = screen.getByRole('button', { name: 'No' });
  // The line is drawn only for more than one action.
  expect(no.parentElement?.className).toContain('nalvo-ui__Dialog-module__dialogBtnWithLine');
  expect(no.className).toContain('nalvo-ui__Dialog-module__mediumButton');
  expect(no.style.getPropertyValue('--icon-color-default')).toBe('var(--zv-blue-overlay)');
  expect(no).toHaveProperty('disabled', true);
});

it("puts the app's mark in place of an action's own icon", async () => {
  render(<Dialog isOpen title="Sent" actions={[{ label: 'OK', leftIcon: <i data-testid="own" /> }]} />);
  await screen.findByRole('dialog', { name: 'Sent' });
  // `Dialog` sets `leftIcon` after spreading the action's props, so its mark wins.
  expect(screen.getByRole('button', { name: 'OK' }).querySelector('svg')).toBeTruthy();
  expect(screen.queryByTestId('own')).toBeNull();
});
