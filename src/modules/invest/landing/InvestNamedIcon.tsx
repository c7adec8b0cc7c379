import { type ComponentType, memo } from 'react';
import { EquityTradingIcon } from '@/assets/invest/EquityTradingIcon';
import { MarketViewsIcon } from '@/assets/invest/MarketViewsIcon';
import type { IconProps } from '@/icons/IconProps';

const investIconRegistry = new Map<string, ComponentType<IconProps>>([
  ['Equity_trading', EquityTradingIcon],
  ['Market_views', MarketViewsIcon],
]);

/** Draws nothing for a name that it does not know. */
export const InvestNamedIcon = memo(function InvestNamedIcon({
  name,
  ...others
}: IconProps & { name: string }) {
  const Icon = investIconRegistry.get(name);
  return Icon && <Icon {...others} />;
});
