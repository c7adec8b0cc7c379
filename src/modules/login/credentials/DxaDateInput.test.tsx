import { openInLogin } from '@kit/renderInLogin';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { DxaDateInput } from './DxaDateInput';

const onChange = vi.fn<(date: Date | undefined) => void>();
const CHOSEN = new Date(1985, 11, 24);

function Field() {
  const [date, setDate] = useState<Date>();
  return (
    <DxaDateInput
      value={date}
      onChange={(changed) => {
        onChange(changed);
        setDate(changed);
      }}
      onCalendarClick={() => setDate(CHOSEN)}
    />
  );
}

const getBox = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const getTexts = () => ['Day', 'Month', 'Year'].map((name) => getBox(name).value);

async function type(...texts: string[]) {
  for (const [index, name] of ['Day', 'Month', 'Year'].entries()) {
    await userEvent.click(getBox(name));
    await userEvent.keyboard(texts[index] ?? '');
  }
  await userEvent.tab();
}

it.each([
  [['5', '1', '1990'], ['5', 'Jan', '1990'], new Date(1990, 0, 5)],
  [['31', '02', '2000'], ['31', 'Feb', '2000'], undefined],
  [['29', '2', '2000'], ['29', 'Feb', '2000'], new Date(2000, 1, 29)],
  [['1', '1', '199'], ['1', 'Jan', '199'], undefined],
  [['1', '13', '1990'], ['1', '13', '1990'], undefined],
  [['1', '0', '1990'], ['1', '0', '1990'], undefined],
  [['a1-2', '1', '1990'], ['12', 'Jan', '1990'], new Date(1990, 0, 12)],
])('reads %j', async (typed, shown, date) => {
  openInLogin(<Field />, '/signup');
  await type(...typed);
  expect(getTexts()).toEqual(shown);
  expect(onChange).toHaveBeenLastCalledWith(date);
});

it('shows the month as a number while it is typed, and leaves an empty box by Backspace', async () => {
  openInLogin(<Field />, '/signup');
  await type('5', '1', '1');
  await userEvent.click(getBox('Month'));
  expect(getBox('Month').value).toBe('1');
  await userEvent.click(getBox('Year'));
  await userEvent.keyboard('{Backspace}{Backspace}');
  expect(document.activeElement).toBe(getBox('Month'));
  expect(getTexts()).toEqual(['5', '1', '']);
});

it('takes a date from the calendar, also over a partial one, and lets the client change it', async () => {
  openInLogin(<Field />, '/signup');
  await userEvent.type(getBox('Day'), '5');
  await userEvent.click(screen.getByRole('button', { name: 'Open date picker' }));
  expect(getTexts()).toEqual(['24', 'Dec', '1985']);
  await type('7', '03', '1990');
  expect(getTexts()).toEqual(['7', 'Mar', '1990']);

  await userEvent.click(screen.getByRole('button', { name: 'Open date picker' }));
  await userEvent.clear(getBox('Day'));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  expect(getTexts()).toEqual(['', 'Dec', '1985']);
  await userEvent.click(screen.getByRole('button', { name: 'Open date picker' }));
  expect(getTexts()).toEqual(['24', 'Dec', '1985']);
});
