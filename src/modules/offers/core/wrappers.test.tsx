/*
 * Draws small components through both wrappers, to see that nested ones share one scope element
 * and that an empty one leaves no trace in the page.
 */
import { renderInOffers } from '@kit/renderInOffers';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, it } from 'vitest';
import { Market } from '@/services/environment/environment';
import { withEmptyCheck } from './withEmptyCheck';
import { withPrefixProvider } from './withPrefixProvider';

const Offer = withEmptyCheck(withPrefixProvider(({ children }: { children?: ReactNode }) => children));

it('draws one scope around offers that hold one another', () => {
  const Inner = withPrefixProvider(({ prefixClassName }: { prefixClassName?: string }) => prefixClassName);
  const { container } = renderInOffers(
    <Offer>
      <Inner />
    </Offer>,
    { market: Market.HK },
  );
  // The inner component finds itself inside the scope and adds no element of its own, yet still
  // gets the class names, which it draws as text.
  expect(container.querySelectorAll('.mf__css-offers-hk')).toHaveLength(1);
  expect(container.textContent).toBe('mf__css-offers mf__css-offers-hk');
});

it('leaves nothing of an empty offer on the page, until it gets something to show', () => {
  const { container, rerender } = render(<Offer> </Offer>);
  expect(container.innerHTML).toBe('');
  // New children make the properties differ from those found empty, so the component is drawn and
  // measured again.
  rerender(
    <Offer>
      <img alt="" />
    </Offer>,
  );
  expect(container.querySelector('img')).not.toBeNull();
  rerender(<Offer />);
  expect(container.innerHTML).toBe('');
});
