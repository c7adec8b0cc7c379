/*
 * Renders the list with one suggestion and checks its heading, the redraw with a new description,
 * and the difference between a tap on a link and one on the card.
 */
import { getAddress, press } from '@kit/renderInModule';
import { listFeedback, renderInOffers } from '@kit/renderInOffers';
import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { InvestSuggestList } from './InvestSuggestList';

const feedback = { name: 'bonds', interactionId: '1' };
const list = (description: string) => (
  <InvestSuggestList data={[{ id: 1, title: 'Bonds', link: '/landing/bonds', description, feedback }]} />
);

it('shows the newest description under the divider; a link in it is no tap on the card', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const { redraw } = renderInOffers(list('Old words'));
  expect(screen.getByRole('heading').textContent).toBe('Diversify Your Portfolio');

  // Same id, so the card stays mounted and has to take over the new description.
  redraw(list('See the <a href="https://www.bank.example/terms">terms</a>'));
  fireEvent.click(await screen.findByRole('link'));
  expect(open).toHaveBeenCalledOnce();
  expect(listFeedback()).toEqual([]);

  // The card's accessible name is made of its title and the text of its description, link
  // included.
  await press('Bonds See the terms');
  expect(listFeedback()).toEqual(['bonds Clicked']);
  expect(getAddress()).toBe('/landing/bonds');
});
