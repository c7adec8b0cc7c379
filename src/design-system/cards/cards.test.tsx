/*
 * Checks the cards through the rendered DOM. The two cards with actions share one table, as both
 * take records and return the pressed one; the others are checked for their subtitle text and for
 * passing on element properties.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { BorderedCard } from './BorderedCard';
import { NavigationActionCard } from './NavigationActionCard';
import { ServicesSettingsCard } from './ServicesSettingsCard';
import { SimpleCard } from './SimpleCard';
import { SubNavigationActionCard } from './SubNavigationActionCard';

type Action = { title: string; link: string; isNew?: boolean; 'data-analytics-id'?: string };
type ActionCard = (props: { actions: Action[]; onItemClick?: (action: Action) => void }) => ReactNode;

/**
 * The first record has no analytics id and gets a derived one; the second brings its own, which
 * the tile uses and the chip ignores.
 */
const ACTIONS: Action[] = [
  { title: 'Foreign exchange', link: '/fx', isNew: true },
  { title: 'Funds', link: '/funds', 'data-analytics-id': 'funds-tile' },
];

it.each<[string, ActionCard, string[]]>([
  ['tile', NavigationActionCard, ['navigationActionCard_foreign-exchange', 'funds-tile']],
  ['chip', SubNavigationActionCard, ['subNav_foreign-exchange', 'subNav_funds']],
])('hands back the record of a pressed %s, by pointer and by keyboard', async (_, Card, analyticsIds) => {
  const onItemClick = vi.fn();
  const { rerender, container } = render(<Card actions={ACTIONS} onItemClick={onItemClick} />);
  expect(screen.getAllByRole('button').map((button) => button.dataset.analyticsId)).toEqual(analyticsIds);

  // The pattern is anchored only at its start, since the chip's name goes on with "New".
  await userEvent.click(screen.getByRole('button', { name: /^Foreign exchange/ }));
  await userEvent.tab();
  // Tab has moved the focus to the second button, where Enter and the space press it once each;
  // with the click that makes three calls.
  await userEvent.keyboard('{Enter} ');
  expect(onItemClick.mock.calls.flat()).toEqual([ACTIONS[0], ACTIONS[1], ACTIONS[1]]);

  rerender(<Card actions={[]} />);
  expect(container.childElementCount).toBe(0);
});

it.each([
  ['Last log-in: today', 'Last log-in:', 'Last log-in: today'],
  ['today', 'Last log-in:', 'Last log-in:today'],
  ['today', undefined, 'today'],
])('shows the subtitle "%s" with the prefix "%s" as "%s"', (subTitle, subTitleBoldPrefix, expected) => {
  const { container } = render(<ServicesSettingsCard {...{ subTitle, subTitleBoldPrefix }} />);
  expect(container.textContent).toBe(expected);
  // In the last row the prefix defaults to an empty string, so the whole subtitle stays and no
  // `strong` is drawn, which makes both sides undefined.
  expect(container.querySelector('strong')?.textContent).toBe(subTitleBoldPrefix);
});

it.each<[string, (props: { className: string; id: string; children?: ReactNode }) => ReactNode]>([
  ['BorderedCard', BorderedCard],
  ['SimpleCard', SimpleCard],
])('%s passes its class and other properties on', (_, Card) => {
  const { container } = render(<Card className="mine" id="card" />);
  expect(container.querySelector('#card.mine')).toBe(container.firstChild);
});
