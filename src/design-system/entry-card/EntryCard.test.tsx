/*
 * Checks the card as a button for mouse and keyboard, and the classes by which a group marks the
 * place of each card.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { EntryCard } from './EntryCard';
import { EntryGroup } from './EntryGroup';

it('is pressed once by a click, Enter and Space, but not by keys inside it', async () => {
  const onClick = vi.fn();
  render(
    <EntryCard
      title="Security"
      onClick={onClick}
      data-analytics-id="mine"
      customContent={<input aria-label="Code" />}
    />,
  );
  const card = screen.getByRole('button', { name: /Security/ });
  // The card sets its analytics id after spreading the caller's attributes, so "mine" loses to the
  // one built from the title.
  expect(card.dataset.analyticsId).toBe('entryCardTitle_security');
  await userEvent.tab();
  // Enter and the blank are one press each; with the click that follows they make three.
  await userEvent.keyboard('{Enter} ');
  await userEvent.click(card);
  expect(onClick).toHaveBeenCalledTimes(3);
  // The focus moves into the input. Its Enter bubbles to the card's key handler, yet the count
  // must stay at three.
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(onClick).toHaveBeenCalledTimes(3);
});

it.each([
  [1, ['firstCard lastCard singleCard']],
  [3, ['firstCard haveNextCard', 'haveNextCard', 'lastCard']],
])('a group joins %i cards', (count, places) => {
  // The group sets its own class name after spreading each card, so "dropped" must not show up in
  // the result.
  const cards = Array.from({ length: count }, (_, index) => ({
    title: `Card ${index}`,
    className: 'dropped',
  }));
  render(<EntryGroup headTitle="Settings" entryCardList={cards} />);
  const list = screen.getByRole('group', { name: 'Settings' }).lastElementChild;
  const own = [...(list?.children ?? [])].map(({ className }) =>
    className
      .replace(/\S*__entryCard/g, '')
      .replaceAll('nalvo-ui__EntryGroup-module__', '')
      .trim(),
  );
  expect(own).toEqual(places);
});
