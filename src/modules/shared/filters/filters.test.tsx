import { renderInModule } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, it, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { DateFieldRow } from './DateFieldRow';
import { FilterOptionList } from './FilterOptionList';
import { areDatePartsComplete, parseDateParts } from './filterDates';
import { readRangeText, toRangeLabel, toRangeText } from './rangeText';
import { useDateField } from './useDateField';

const MODULE = { name: ModuleName.HOLDINGS, texts: { en: {} } };

it.each([
  ['29', '02', '2024', new Date(2024, 1, 29)],
  ['29', '02', '2023', undefined],
  ['31', '04', '2024', undefined],
  ['01', '13', '2024', undefined],
  ['1', '02', '2024', undefined],
  ['01', '02', '0024', undefined],
])('reads %s/%s/%s as %s', (day, month, year, date) => {
  expect(parseDateParts({ day, month, year })).toEqual(date);
});

it('writes a range as the days of the device, and reads the same days back', () => {
  const range = { from: new Date(2024, 0, 5), to: new Date(2024, 8, 30) };
  expect(toRangeText(range)).toBe('2024-01-05T00:00:00.000Z_2024-09-30T00:00:00.000Z');
  expect(toRangeLabel(range)).toBe('05 Jan 2024 - 30 Sep 2024');
  expect(readRangeText(toRangeText(range))).toEqual(range);
  expect(readRangeText('')).toEqual({});
});

function Row() {
  const field = useDateField({
    initialDate: new Date(2024, 0, 5),
    validate: (parts) => (areDatePartsComplete(parts) && !parseDateParts(parts) ? 'No such day' : ''),
  });
  const names = { day: 'Day', month: 'Month', year: 'Year', openCalendar: 'Open' };
  const texts = { ...names, label: 'From', calendarTitle: 'Start', selectMonth: 'Select', confirm: 'OK' };
  return (
    <>
      <DateFieldRow field={field} texts={texts} disabledDate={{}} />
      <output>{field.date?.toDateString() ?? 'none'}</output>
    </>
  );
}

describe('one end of a range', () => {
  it.each([
    ['31042024', 'none', 'No such day'],
    ['7{Tab}3{Tab}', 'Thu Mar 07 2024', undefined],
    ['0x902', 'Fri Feb 09 2024', undefined],
    ['{Backspace}', 'none', undefined],
    ['010124', 'none', undefined],
  ])('takes the keys %s in a filled box that was pressed', async (keys, date, message) => {
    renderInModule(MODULE, <Row />);
    await userEvent.click(screen.getByLabelText('Day'));
    await userEvent.keyboard(keys);
    expect(screen.getByRole('status').textContent).toBe(date);
    expect(screen.queryByRole('alert')?.textContent).toBe(message);
  });
});

it('marks the chosen option, and chooses by keyboard', async () => {
  const options = ['A', 'B'].map((value) => ({ label: value, value }));
  const onSelect = vi.fn();
  renderInModule(
    MODULE,
    <FilterOptionList title="Kind" options={options} selectedValue={{ value: 'A' }} onSelect={onSelect} />,
  );
  expect(screen.getByRole('option', { selected: true }).textContent).toBe('A');
  await userEvent.keyboard('{Tab}{Tab} ');
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(options[1]);
});
