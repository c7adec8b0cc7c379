/*
 * Hands the current market's page configuration to ConfiguredAnalytics around the children;
 * outside Singapore that configuration is empty.
 */
import type { ReactNode } from 'react';
import { ConfiguredAnalytics } from '@/modules/shared/frame/ConfiguredAnalytics';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { getDiscoverAnalyticsConfig } from './pageConfigs';

export function DiscoverAnalytics({ children }: { children: ReactNode }) {
  const { getMarket } = useEnvContext();
  return (
    <ConfiguredAnalytics pageConfig={getDiscoverAnalyticsConfig(getMarket())}>{children}</ConfiguredAnalytics>
  );
}
