import { activitiesModule, chooseFilter, getPill } from '@kit/renderInActivities';
import { logOut, press, renderInModule } from '@kit/renderInModule';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useTranslation } from 'react-i18next';
import { afterEach, expect, test, vi } from 'vitest';
import type { FilterSelection } from '../stores/filterSelection';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import { createDateFilter } from './dateFilter';
import { FilterBar } from './FilterBar';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

test('a bar takes the first option once there is one, and remembers until the log-out what the client chose', async () => {
  const onChange = vi.fn();
  const bar = (key: string, ...values: string[]) => (
    <FilterBar
      key={key}
      filterConfig={[
        {
          key: 'kind',
          title: 'Kind',
          placeholder: 'None',
          options: values.map((value) => ({ value, label: value })),
        },
      ]}
      onFilterChange={({ kind }) => onChange(kind?.value)}
    />
  );
  const { rerender } = renderInModule(activitiesModule, bar('first'));
  expect(getPill('Kind').textContent).toBe('None');
  rerender(bar('first', 'a', 'b'));
  await chooseFilter('Kind', 'b');
  rerender(bar('first', 'c'));
  rerender(bar('second', 'a', 'b'));
  logOut();
  rerender(bar('third', 'a', 'b'));
  expect(onChange.mock.calls.flat()).toEqual(['a', 'b', 'b', 'a']);
});

function DateBar({ onChange }: { onChange: (selection: FilterSelection) => void }) {
  return <FilterBar filterConfig={[createDateFilter(useTranslation().t)]} onFilterChange={onChange} />;
}

/** In New York it is still the evening of 20 March. */
async function openDates() {
  vi.stubEnv('TZ', 'America/New_York');
  vi.setSystemTime('2026-03-21T01:30:00Z');
  const values: unknown[] = [];
  renderInModule(activitiesModule, <DateBar onChange={({ date }) => values.push(date?.value)} />);
  await press(/^Filter by Date Selection /);
  return values;
}

const readFields = () =>
  screen
    .getAllByRole<HTMLInputElement>('textbox')
    .map(({ value }) => value)
    .join(' ');
const type = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });

test("the default range shows the device's days, and a chosen one comes back as it was typed", async () => {
  const values = await openDates();
  expect(useActivitiesDataStore.getState().isDrawerOpen).toBe(true);
  expect(readFields()).toBe('20 12 2025 20 03 2026');
  type('From day', '05');
  await press('Apply date range filter');
  expect(values).toEqual([
    '2025-12-21T01:30:00.000Z_2026-03-21T01:30:00.000Z',
    '2025-12-05T00:00:00.000Z_2026-03-20T00:00:00.000Z',
  ]);
  expect(getPill('Date Selection').textContent).toBe('05 Dec 2025 - 20 Mar 2026');

  await waitFor(() => expect(screen.queryByLabelText('From day')).toBeNull());
  await press(/^Filter by Date Selection /);
  expect(readFields()).toBe('05 12 2025 20 03 2026');
});

test.each([
  ['From day', ''],
  ['To year', '20'],
  ['To year', '2024'],
  ['To day', '21'],
])('with %s "%s" nothing can be applied', async (field, text) => {
  const values = await openDates();
  type(field, text);
  const apply = screen.getByRole('button', { name: 'Apply date range filter' });
  expect(apply).toHaveProperty('disabled', true);
  fireEvent.submit(apply);
  expect(values).toHaveLength(1);
});
