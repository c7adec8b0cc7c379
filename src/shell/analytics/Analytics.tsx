/*
 * Gives `ConfiguredAnalytics` a function that loads the page configuration, so its rules are
 * imported only after the log-in code has had its turn.
 */
import type { ReactNode } from 'react';
import { ConfiguredAnalytics } from '@/modules/shared/frame/ConfiguredAnalytics';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { untilIdle } from '@/services/untilIdle';
import { loginModule } from '../featureModules';

/** Comes when the first page can be used, and the analytics engine after it. */
async function fetchPageConfig() {
  await untilIdle();
  // `allSettled` does not reject, so a failed fetch of the log-in code does not stop analytics
  // from loading.
  await Promise.allSettled([loginModule.root.fetch()]);
  await untilIdle();
  const { getConfig } = await import('./pageConfigs');
  // Read after the waits, so a market set in the meantime counts.
  return getConfig(useConfigStore.getState().getMarket());
}

export function Analytics({ children }: { children: ReactNode }) {
  return <ConfiguredAnalytics pageConfig={fetchPageConfig}>{children}</ConfiguredAnalytics>;
}
