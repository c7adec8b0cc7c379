/*
 * Checks the card that turns from question to answer, and when an author's portrait is shown. The
 * inert attribute tells which face is hidden.
 */
import { getAddress, press } from '@kit/renderInModule';
import { renderInOffers } from '@kit/renderInOffers';
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import type { Author } from '../../core/contentFeedRecords';
import { TopClientQuestions } from './TopClientQuestions';

function draw(authors?: Author[]) {
  const texts = { question: 'Why?', shortAnswer: 'Because.', bottomTextAnswer: 'Read on' };
  const data = { topClientQuestionsContent: { ...texts, authors }, primaryCta: { link: '/landing/why' } };
  return renderInOffers(<TopClientQuestions data={data} />);
}

it('turns over for good, also without authors, and keeps the hidden face out of reach', async () => {
  const { container } = draw();
  const readHidden = () => container.querySelector('[inert]')?.textContent;
  expect(readHidden()).toBe('Because.Read on');
  await press('Why?');
  // The faces have changed places, and the focus has moved to the answer, so a keyboard user is
  // not left on the inert side.
  expect(readHidden()).toBe('Why?');
  expect(document.activeElement?.textContent).toBe('Because.Read on');
  await press('Read on');
  expect(getAddress()).toBe('/landing/why');
});

// An image of blanks counts as none, and a second author removes the portrait of the first.
it.each([
  [[{ name: 'Tan', image: '/tan.png' }], true],
  [[{ name: 'Tan', image: '  ' }], false],
  [[{ name: 'Tan', image: '/tan.png' }, { name: 'Li' }], false],
])('portrays only an author who answers alone and has a picture: %#', (authors, isPortrayed) => {
  draw(authors);
  // The query form gives null for a missing portrait, where the get form would throw.
  expect(screen.queryByAltText('Tan') !== null).toBe(isPortrayed);
});
