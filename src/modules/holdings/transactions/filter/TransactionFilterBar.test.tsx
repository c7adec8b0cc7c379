import { holdings } from '@kit/renderHoldingsHook';
import { press, renderInModule } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { isFromDateDisabled, isToDateDisabled } from './dateChecks';
import { getPresetRangeText } from './datePresets';
import { TransactionFilterBar } from './TransactionFilterBar';

it('lists the options of a filter that is not about dates, and reports all filters with a choice', async () => {
  const options = ['Any', 'Fees'].map((label) => ({ label, value: label }));
  const filters = ['Kind', 'Side'].map((key) => ({ key, title: key, placeholder: '', options }));
  const onFilterChange = vi.fn();
  renderInModule(
    holdings,
    <TransactionFilterBar filterKey="plain" filterConfig={filters} onFilterChange={onFilterChange} />,
  );
  await press(/^Filter by Kind /);
  await userEvent.click(await screen.findByRole('option', { name: 'Fees' }));
  expect(onFilterChange).toHaveBeenCalledExactlyOnceWith({ Kind: options[1], Side: options[0] });
});

it('counts today among the last 30 days', () => {
  expect(getPresetRangeText('30', new Date(2024, 2, 31))).toBe(
    '2024-03-02T00:00:00.000Z_2024-03-31T00:00:00.000Z',
  );
});

it('offers the days from 2000 until today, and no end before the start', () => {
  const days = [new Date(1999, 11, 31), new Date(2000, 0, 1), new Date(2024, 2, 31), new Date(2024, 3, 1)];
  const today = new Date(2024, 2, 31);
  expect(days.map((day) => isFromDateDisabled(day, today))).toEqual([true, false, false, true]);
  expect(days.map((day) => isToDateDisabled(day, today, today))).toEqual([true, true, false, true]);
});
