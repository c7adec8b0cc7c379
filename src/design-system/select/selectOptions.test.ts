/*
 * Checks the search and the grouping of select options on small lists, comparing the labels joined
 * by commas.
 */
import { expect, it } from 'vitest';
import { filterOptions, getUniqueLetters, groupOptionsByLetter, type SelectOption } from './selectOptions';

const toOptions = (...labels: string[]): SelectOption[] => labels.map((label) => ({ id: label, label }));
const toLabels = (options: SelectOption[]) => options.map(({ label }) => label).join();

it.each([
  ['  AB ', 'Abu Dhabi,Kabul'],
  ['afghan', 'Kabul'],
  ['   ', 'Abu Dhabi,Kabul,Oslo'],
  ['x', ''],
])('the search for "%s" finds "%s"', (search, found) => {
  // Only the second option is kept; it then gains a second line, the one place where "afghan" can
  // match.
  const [, kabul] = toOptions('', 'Kabul');
  const options = [
    ...toOptions('Abu Dhabi'),
    { ...kabul, subLabel: 'Afghanistan' } as SelectOption,
    ...toOptions('Oslo'),
  ];
  expect(toLabels(filterOptions(options, search))).toBe(found);
});

it('groups by first letter and keeps the order inside a group', () => {
  const options = toOptions('beta', 'Alpha', 'bravo');
  expect(groupOptionsByLetter(options).map(([letter, group]) => `${letter}: ${toLabels(group)}`)).toEqual([
    'A: Alpha',
    'B: beta,bravo',
  ]);
  // "al" is found in Alpha alone, so the letter B goes along with its options.
  expect(getUniqueLetters(filterOptions(options, 'al'))).toEqual(['A']);
});
