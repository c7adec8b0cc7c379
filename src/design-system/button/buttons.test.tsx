/*
 * Checks the button family through the rendered element, mainly the name and analytics id that
 * `Button` derives for all of them. The remaining cases cover pressing while loading or disabled,
 * the clamped reading progress, and the tile's colour and layout.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { ActionButton } from './ActionButton';
import { Button } from './Button';
import { CurvedButton } from './CurvedButton';
import { PillButton } from './PillButton';

/**
 * Carries a label but is hidden, so "Mark" turning up in a button's name would fail the cases
 * below.
 */
const icon = <svg role="img" aria-label="Mark" aria-hidden="true" />;

// Each row gives a title, a button, its expected name and its analytics id. The id is the name in
// lower case with hyphens, after "button_": "Pay now" becomes "button_pay-now".
it.each<[string, ReactNode, name: string, analyticsId: string]>([
  ['its trimmed text', <Button key="b">{'  Pay now '}</Button>, 'Pay now', 'button_pay-now'],
  [
    'the text inside its elements',
    <Button key="b">{[<b key="b">Pay</b>, ' now']}</Button>,
    'Pay now',
    'button_pay-now',
  ],
  ['"button" without a text', <Button key="b">{icon}</Button>, 'button', 'button_button'],
  [
    "the caller's name",
    <Button key="b" aria-label="Close">
      {icon}
    </Button>,
    'Close',
    'button_close',
  ],
  [
    'its text once, however often that is drawn',
    <PillButton key="b" variant="lightScroll">
      Agree
    </PillButton>,
    'Agree',
    'button_agree',
  ],
  [
    'its text while a spinner stands there',
    <PillButton key="b" isLoading>
      Send
    </PillButton>,
    'Send',
    'button_send',
  ],
  [
    'its text beside icons',
    <CurvedButton key="b" variant="darkScroll" leftIcon={icon}>
      Agree
    </CurvedButton>,
    'Agree',
    'button_agree',
  ],
  [
    'its caption',
    <ActionButton key="b" icon={icon} actionLabel={<span>Alerts</span>} />,
    'Alerts',
    'button_alerts',
  ],
])('is named by %s', (_title, button, name, analyticsId) => {
  render(button);
  // A string `name` must match as a whole, so a text read twice, "Agree Agree", would not be
  // found.
  const element = screen.getByRole('button', { name });
  expect(element).toHaveProperty('dataset.analyticsId', analyticsId);
  expect(element).toHaveProperty('dataset.analyticsCheck', 'yes');
});

it('can be pressed while it loads, but not while it is disabled', async () => {
  const press = vi.fn();
  const { rerender } = render(
    <CurvedButton isLoading onClick={press}>
      Send
    </CurvedButton>,
  );
  // Loading sets `aria-busy` and classes but not `disabled`, so the press gets through.
  await userEvent.click(screen.getByRole('button'));
  expect(press).toHaveBeenCalledOnce();

  rerender(
    <CurvedButton isDisabled onClick={press}>
      Send
    </CurvedButton>,
  );
  // Switches off user-event's own check of `pointer-events`, so the click is really tried and the
  // `disabled` attribute has to stop it. The count stays at the one press from before.
  await userEvent.click(screen.getByRole('button'), { pointerEventsCheck: 0 });
  expect(press).toHaveBeenCalledOnce();
});

// One value above the range, one inside and one below: 150 is cut to 100, 55 passes, and -5 is
// raised to 0.
it.each([
  [150, '100%'],
  [55, '55%'],
  [-5, '0%'],
])('fills to %s percent read as %s', (percentage, width) => {
  render(
    <PillButton variant="lightScroll" percentage={percentage}>
      Agree
    </PillButton>,
  );
  expect(screen.getByRole('button').style.getPropertyValue('--scroll-progress')).toBe(width);
});

it('colours a tile by name or by value and draws nothing for an unknown kind', () => {
  const { container, rerender } = render(<ActionButton icon={icon} actionBgColor="green" />);
  // The first element with a `style` is the icon's container, as the button gets none here. It is
  // a function so that each call reads the tile anew after a rerender.
  const tile = () =>
    container.querySelector<HTMLElement>('[style]')?.style.getPropertyValue('--actionBgColor');
  expect(tile()).toBe('#009A74');
  rerender(<ActionButton icon={icon} actionBgColor="#123456" />);
  expect(tile()).toBe('#123456');
  rerender(<ActionButton icon={icon} variant="other" />);
  // The button itself remains for an unknown variant; only its content is absent.
  expect(screen.getByRole('button').childElementCount).toBe(0);
});
