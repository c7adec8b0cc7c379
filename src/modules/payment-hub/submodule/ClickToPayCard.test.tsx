/*
 * Checks which picture sources the card ends up with and that the script and the handler are gone
 * from its markup.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { ClickToPayCard } from './ClickToPayCard';
import { cardImages, iconC2P } from './pictures';

it('puts the mark into the first picture of a cleaned subtitle', async () => {
  const subtitle =
    '<p><img alt="Mark" src= onerror="steal()"><img alt="Other" src=""><script>steal()</script></p>';
  const { container } = render(<ClickToPayCard iconName="2" subtitle={subtitle} />);
  await screen.findByAltText('Mark');
  const sources = [...container.querySelectorAll('img')].map((picture) => picture.getAttribute('src'));
  // The card's own picture comes first; of the subtitle's two, only the first `src=` was replaced.
  expect(sources).toEqual([cardImages[2], iconC2P, '']);
  expect(container.innerHTML).not.toContain('steal');
});
