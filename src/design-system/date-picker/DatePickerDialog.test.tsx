/*
 * Drives the dialog through roles, accessible names and keys, then checks the dates that reach
 * `onDone` and the month that the grid announces. `open` draws it with March 15, 2024 as the
 * default and hands back a function that redraws the same instance, so a test can follow one
 * choice through several changes of props. The spy is shared and emptied after each test.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { DatePickerDialog, type DatePickerDialogProps } from './DatePickerDialog';

const user = userEvent.setup();
const march15 = new Date(2024, 2, 15);
const onDone = vi.fn<(date: Date) => void>();
afterEach(() => onDone.mockClear());

const press = (name: string | RegExp) => user.click(screen.getByRole('button', { name }));
const getMonth = () => screen.getByRole('grid').getAttribute('aria-label');

/**
 * Later changes are laid over these first props, not over the previous changes, so `redraw({})`
 * returns to what the test opened with.
 */
async function open(props: DatePickerDialogProps = {}) {
  const draw = (changes: DatePickerDialogProps = {}) => (
    <DatePickerDialog isOpen defaultDate={march15} onDone={onDone} {...props} {...changes} />
  );
  const { rerender } = render(draw());
  await screen.findByRole('dialog');
  return (changes: DatePickerDialogProps) => rerender(draw(changes));
}

async function turn(wheel: 'Month' | 'Year', keys: string) {
  screen.getByRole('listbox', { name: wheel }).focus();
  await user.keyboard(keys);
}

it('confirms the chosen day, whatever month is shown', async () => {
  await open();
  await press('Next Month');
  expect(getMonth()).toBe('April 2024');
  await press('OK');
  expect(onDone).toHaveBeenLastCalledWith(march15);

  // A second press on the chosen day must leave it chosen; the dialog ignores a change that
  // carries no date.
  await press(/April 9/);
  await press(/April 9/);
  await press('OK');
  expect(onDone).toHaveBeenLastCalledWith(new Date(2024, 3, 9));
});

it('shows the month that the wheels were turned to', async () => {
  await open();
  await press('March 2024');
  // Four steps lead from March, index 2, to July, index 6.
  await turn('Month', '{ArrowDown>4}');
  await turn('Year', '{ArrowDown}');
  await press('July 2025');
  expect(getMonth()).toBe('July 2025');

  await press('July 2025');
  await press('Select Month');
  // In this mode the button under the wheels only leads back to the days. July stays in view, yet
  // OK still confirms March 15.
  expect(onDone).not.toHaveBeenCalled();
  await press('OK');
  expect(onDone).toHaveBeenCalledWith(march15);
});

it('chooses a month alone, kept within the bounds', async () => {
  const startDate = new Date(2024, 1, 10);
  await open({ mode: 'PICKER', startDate, endDate: new Date(2025, 11, 31) });
  expect(screen.queryByRole('button', { name: 'Next Month' })).toBeNull();
  await press('Select Month');
  // The wheels report the first of the month as soon as they appear, so March 15 has become March
  // 1.
  expect(onDone).toHaveBeenLastCalledWith(new Date(2024, 2, 1));

  await turn('Month', '{Home}');
  await press('Select Month');
  // Home turns to January 2024, which lies before the first month, so the bound itself comes back
  // with its day, February 10.
  expect(onDone).toHaveBeenLastCalledWith(startDate);
  expect(screen.getByRole('option', { name: 'February' }).ariaSelected).toBe('true');
  expect(within(screen.getByRole('listbox', { name: 'Year' })).getAllByRole('option')).toHaveLength(2);
});

it('keeps the choice while the page redraws, until another day is given or the dialog opens again', async () => {
  const redraw = await open();
  // The comma keeps the pattern from also matching the header's button, "March 2024".
  const choose20 = () => press(/March 20,/);
  const getChosen = () => screen.getByRole('button', { pressed: true }).textContent;

  await choose20();
  // Only the hour differs, so this is still the same day and no new choice begins.
  redraw({ defaultDate: new Date(2024, 2, 15, 9) });
  expect(getChosen()).toBe('20');
  redraw({ defaultDate: new Date(2024, 2, 16) });
  expect(getChosen()).toBe('16');

  redraw({});
  await choose20();
  redraw({ isOpen: false });
  redraw({ isOpen: true });
  expect(getChosen()).toBe('15');
});

it('refuses a forbidden day, but still lets the client choose a month', async () => {
  await open({ disabledDate: { before: new Date(2024, 2, 20) } });
  await press('OK');
  await press(/March 19/);
  await press('OK');
  expect(onDone).not.toHaveBeenCalled();

  await press('March 2024');
  // The button is enabled again here, although March 15 is forbidden, because the wheels choose no
  // day.
  await press('Select Month');
  await press(/March 20,/);
  await press('OK');
  expect(onDone).toHaveBeenCalledWith(new Date(2024, 2, 20));
});

it('speaks Chinese and begins the week where it is asked to', async () => {
  await open({ locale: 'zh-tw', weekStartsOn: 1 });
  expect(
    screen
      .getAllByRole('columnheader')
      .map(({ textContent }) => textContent)
      .join(''),
  ).toBe('一二三四五六日');
  await press('下個月');
  expect(getMonth()).toBe('四月 2024');
});

describe.each(['America/Los_Angeles', 'Asia/Singapore', 'Pacific/Kiritimati'])('in %s', (zone) => {
  const home = process.env.TZ;
  afterEach(() => {
    // Environment variables hold text, and undefined would be stored as "undefined", so a zone
    // that was not set before is deleted.
    process.env.TZ = home ?? '';
    if (home === undefined) delete process.env.TZ;
  });

  it('offers the months from January 1900 to December 2100 and confirms local days', async () => {
    // The zone has to change before the dates are made, since `new Date(1900, 0, 2)` means local
    // midnight.
    process.env.TZ = zone;
    const redraw = await open({ defaultDate: new Date(1900, 0, 2) });
    // A step back gives December 1899, which is held at the first bound.
    await press('Previous Month');
    expect(getMonth()).toBe('January 1900');
    await press(/January 1,/);
    await press('OK');
    expect(onDone).toHaveBeenLastCalledWith(new Date(1900, 0, 1));

    redraw({ defaultDate: new Date(2100, 11, 1) });
    await press('Next Month');
    expect(getMonth()).toBe('December 2100');
    await press(/December 31/);
    await press('OK');
    expect(onDone).toHaveBeenLastCalledWith(new Date(2100, 11, 31));
  });
});
