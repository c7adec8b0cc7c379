/*
 * Checks which days a rule forbids and where stepping through the months ends.
 */
import { expect, it } from 'vitest';
import { type DisabledDate, isDayDisabled, stepMonth } from './calendarDays';

/**
 * Noon against limits at midnight shows that whole days are compared: noon on the 5th is not after
 * the 5th.
 */
const noon = (day: number) => new Date(2024, 2, day, 12);

// Either limit is enough to forbid a day. With before 6 and after 4, the first takes 4 and 5, the
// second 5 and 6.
it.each<[rule: string, disabledDate: DisabledDate | undefined, disabledDays: number[]]>([
  ['no rule', undefined, []],
  ['the days before one', { before: noon(5) }, [4]],
  ['the days after one', { after: new Date(2024, 2, 5) }, [6]],
  ['all but one day', { before: noon(5), after: new Date(2024, 2, 5) }, [4, 6]],
  ['every day, when the limits cross', { before: noon(6), after: noon(4) }, [4, 5, 6]],
  ['a rule asked at midnight', (day) => day.getTime() === new Date(2024, 2, 5).getTime(), [5]],
])('forbids %s', (_, disabledDate, disabledDays) => {
  expect([4, 5, 6].filter((day) => isDayDisabled(noon(day), disabledDate))).toEqual(disabledDays);
});

it('steps by calendar months and stops at the bounds', () => {
  const bounds = { startDate: new Date(2024, 0, 10), endDate: new Date(2024, 2, 20) };
  // February 2024 has no 31st, so the step ends on its last day.
  expect(stepMonth(new Date(2024, 0, 31), 1, bounds)).toEqual(new Date(2024, 1, 29));
  expect(stepMonth(new Date(2024, 0, 31), -1, bounds)).toBe(bounds.startDate);
  expect(stepMonth(new Date(2024, 2, 1), 1, bounds)).toBe(bounds.endDate);
});
