/*
 * Counts the cells of a one-row table and looks up its arrow by label.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { ProductItemsTable } from './ProductItemsTable';

// The name is one cell, the price another, and a change adds two: its text and the arrow.
it.each([
  [{ price: '1', change: '+1.2%' }, 4, 'ArrowIncreasing'],
  [{ price: '1', change: '-0.4%' }, 4, 'ArrowDecreasing'],
  [{ price: '1', change: '0.00%' }, 4, undefined],
  [{ price: '1' }, 2, undefined],
  [{}, 1, undefined],
])('draws %o in %d cells', (row, cells, arrow) => {
  render(<ProductItemsTable content={[{ index: 'Gold', ...row }]} />);
  expect(screen.getByRole('row').childElementCount).toBe(cells);
  expect(screen.getByRole('row').querySelector('svg')?.getAttribute('aria-label')).toBe(arrow);
});
