/*
 * Renders the component once and checks its text, the order of its parts and its colour class.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { AmountWithCurrency } from './AmountWithCurrency';

// Comparing the direct children in order means that sign and currency must share the first
// element. The colour check relies on readable class names from the CSS module.
it('shows the amount as it is given, with the sign directly before the currency', () => {
  render(<AmountWithCurrency currencyCode="SGD" amount="1,234.5" prefix="-" amountColor="green" />);
  const amount = screen.getByRole('region', { name: 'AmountWithCurrency' });
  expect(Array.from(amount.children, (part) => part.textContent)).toEqual(['-SGD', '1,234.5']);
  expect(amount.lastElementChild?.className).toContain('AmountWithCurrency-module__green');
});
