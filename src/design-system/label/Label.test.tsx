/*
 * Checks what Label passes on to the DOM: classes, colour, ARIA attributes and test ids.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Label } from './Label';

it('draws its role, and lets the caller override the colour', () => {
  render(
    <Label
      variant="title"
      color="zv-grey-white"
      className="mine"
      style={{ color: 'red' }}
      aria-describedby="hint"
    >
      Total
    </Label>,
  );
  const label = screen.getByText('Total');
  expect(label.className).toBe('nalvo-ui__Label-module__label nalvo-ui__Label-module__title mine');
  // The token's colour is set first and the caller's style is spread over it, so red wins.
  expect(label.style.color).toBe('red');
  expect(label.getAttribute('aria-describedby')).toBe('hint');
  expect(label.hasAttribute('aria-required')).toBe(false);
});

it('gives each label a test id of its own', () => {
  render(
    <>
      <Label data-testid="amount">1</Label>
      <Label data-testid="amount">2</Label>
    </>,
  );
  // Both labels are given `amount`; the suffix from useId tells them apart.
  const ids = screen.getAllByTestId(/^amount-/).map((label) => label.dataset.testid);
  expect(new Set(ids).size).toBe(2);
});
