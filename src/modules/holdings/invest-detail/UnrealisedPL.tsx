/*
 * Shows an instrument's unrealised gain or loss in its own currency, with the percentage. An
 * absent amount counts as 0, and the figure is not masked.
 */
import type { InvestmentRecord } from '../api';
import { CurrencyFormatter } from '../investments/CurrencyFormatter';
import { getInstrumentCurrency } from './instrumentFields';

export function UnrealisedPL({ item, mode }: { item: InvestmentRecord; mode: 'flex' | 'detail' }) {
  return (
    <CurrencyFormatter
      mode={mode}
      amount={item.unrealisedValuationAmt ?? 0}
      currencyCode={getInstrumentCurrency(item)}
      percentage={item.unrealisedPercentage}
      isPrivacyMode={false}
    />
  );
}
