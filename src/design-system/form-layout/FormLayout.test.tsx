/*
 * Renders the whole layout at a simulated window width and checks the footer's palettes, form
 * submission, the header's actions and the progress bar. Each test starts at the phone width; a
 * case that needs another sets it before rendering, because the layout reads the width while it
 * draws.
 */
import { setWindowWidth } from '@kit/setWindowWidth';
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { FormLayout } from './FormLayout';

const PREFIX = 'nalvo-ui__FormLayout-module__';
const PHONE = 390;
const DESKTOP = 1280;
beforeEach(() => setWindowWidth(PHONE));

/**
 * Throws rather than returning null, so a missing part fails with its name instead of an unclear
 * error later.
 */
function findPart(container: HTMLElement, name: string): HTMLElement {
  const part = container.querySelector<HTMLElement>(`.${PREFIX}${name}`);
  if (!part) throw new Error(`There is no ${name}`);
  return part;
}

/** The palette of each button in the phone's footer; "~" marks one that waits. */
const readPalettes = (footer: HTMLElement) =>
  within(footer)
    .queryAllByRole('button')
    .map((button) => `${button.dataset.testid?.slice(15)}${button.ariaBusy === 'true' ? '~' : ''}`);

/**
 * Three kinds of action: one with its own palette, a secondary one and the main one. `slice(1)`
 * drops the first and `slice(2)` leaves just the main action.
 */
const CTAS = [{ label: 'Later', variant: 'darkSecondary' }, { label: 'Change' }, { label: 'Confirm' }];

// Everything is loading here, so "~" shows which buttons pass that state on: the main one for
// "pill", each one for "curved". The empty list expects a footer without buttons, not a missing
// footer.
it.each([
  ['pill', PHONE, CTAS.slice(2), ['lightPrimary~']],
  ['pill', PHONE, CTAS, ['darkSecondary', 'lightSecondary', 'lightPrimary~']],
  ['curved', PHONE, CTAS.slice(1), ['darkSecondary~', 'darkPrimary~']],
  ['curved', DESKTOP, CTAS.slice(1), ['lightSecondary~', 'lightPrimary~']],
  ['curved', PHONE, [], []],
] as const)('draws the %s footer at %i px', (footerDesignStyle, width, ctas, expected) => {
  setWindowWidth(width);
  const { container } = render(<FormLayout {...{ footerDesignStyle }} footer={{ ctas, isLoading: true }} />);
  expect(readPalettes(findPart(container, 'footerMobileWrapper'))).toEqual(expected);
});

it('submits the form around it with its main action only', async () => {
  // Prevents the default so that the test DOM does not attempt a real submission.
  const submit = vi.fn((event: Event) => event.preventDefault());
  const { container } = render(
    <form onSubmit={(event) => submit(event.nativeEvent)}>
      <FormLayout footer={{ ctas: CTAS.slice(1) }} />
    </form>,
  );
  // The desktop footer holds buttons of the same names, so the search is limited to one of the
  // two.
  const footer = within(findPart(container, 'footerMobileWrapper'));
  await userEvent.click(footer.getByRole('button', { name: 'Change' }));
  expect(submit).not.toHaveBeenCalled();
  await userEvent.click(footer.getByRole('button', { name: 'Confirm' }));
  expect(submit).toHaveBeenCalledTimes(1);
});

it('leads back in the history where there is one, and opens the menu by keyboard', async () => {
  const openMenu = vi.fn();
  const goBack = vi.spyOn(window.history, 'back').mockReturnValue();
  // A length of 1 means there is no earlier page, so the first click must not go back; the second
  // click runs with 2.
  const historyLength = vi.spyOn(window.history, 'length', 'get').mockReturnValue(1);
  render(
    <FormLayout header={{ label: 'Payees', enableTrailingButton: true, trailingAction: openMenu }}>
      Form
    </FormLayout>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Back: Payees' }));
  expect(goBack).not.toHaveBeenCalled();
  historyLength.mockReturnValue(2);
  await userEvent.click(screen.getByRole('button', { name: 'Back: Payees' }));
  expect(goBack).toHaveBeenCalledTimes(1);

  // Tab moves on from the back button clicked last to the trailing one.
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(openMenu).toHaveBeenCalledTimes(1);
});

// The fill is 30 % of the width without a sidebar: 390 gives 117 and 500 gives 150. At 1280 the
// sidebar takes 240, and half of the remaining 1040 is 520, although 30 is still the value
// reported.
it.each([
  [PHONE, 30, '117px', '1.99005vw'],
  [500, 30, '150px', '8px'],
  [DESKTOP, 30, '520px', '8px'],
])('reports the progress at %i px', (width, progressPercent, fill, edge) => {
  setWindowWidth(width);
  render(<FormLayout content={{ progressPercent }} />);
  const bar = screen.getByRole('progressbar', { name: 'Form progress' });
  expect(bar.getAttribute('aria-valuenow')).toBe('30');
  expect(bar.style.getPropertyValue('--progress-offset-left')).toBe(`-${edge}`);
  expect(screen.getByTestId('progress-bar-center').style.width).toBe(fill);
});
