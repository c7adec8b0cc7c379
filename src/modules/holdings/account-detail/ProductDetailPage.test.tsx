/*
 * Renders the detail page of a mortgage with incomplete data, and checks the texts that stand next
 * to its labels.
 */
import { holdings } from '@kit/renderHoldingsHook';
import { renderInModule } from '@kit/renderInModule';
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useProductDataStore } from '../model/useProductDataStore';
import { ProductDetailPage } from './ProductDetailPage';

it('invents no currency, names what is missing, and shows its figures in privacy mode', () => {
  // The key "1-1" must match the CIF and portfolio below it, or the card would not be drawn. The
  // balance has no currency, and the interest is no number.
  const prepare = () =>
    useProductDataStore.setState({
      isPrivacyMode: true,
      selectProduct: { productCategory: 'MORTGAGES', balanceAmt: 640_000, interestAmt: Number.NaN },
      productData: {
        selectedPortfolioKey: '1-1',
        selectedCif: [{ cifId: 1, portfolioVOList: [{ portfolioNo: '1' }] }],
      },
    });
  renderInModule(holdings, <ProductDetailPage />, { prepare });
  // The label occurs twice, on the card and in the table, and in both the amount is the next
  // sibling.
  const amounts = screen.getAllByText('Amount Outstanding').map((label) => label.nextSibling?.textContent);
  expect(amounts).toEqual(['640,000.00', '640,000.00']);
  expect(screen.getByText('Rate').nextSibling?.textContent).toBe('Not available');
});
