import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AnalyticsProvider } from '@/services/tracking/AnalyticsProvider';
import { untilIdle } from '@/services/untilIdle';
import { loginModule } from '../featureModules';

/** Comes when the first page can be used, and the analytics engine after it. */
async function fetchPageConfig() {
  await untilIdle();
  await Promise.allSettled([loginModule.root.fetch()]);
  await untilIdle();
  const { getConfig } = await import('./pageConfigs');
  return getConfig(useConfigStore.getState().getMarket());
}

/** Reports what clients use, in the markets where analytics is switched on. */
export function Analytics({ children }: { children: ReactNode }) {
  const { i18n } = useTranslation();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const isMock = useConfigStore(({ currentEnv }) => currentEnv) === Envs.MOCK;
  return (
    <AnalyticsProvider
      enable={isConfigEnabled('common', 'adobeAnalyticsEnabled')}
      // The mock environment asks nobody outside for anything.
      launchScriptUrl={(!isMock && getConfigByKey('common', 'adobeLaunchUrl')) || ''}
      translations={i18n.t}
      pageConfigJSON={fetchPageConfig}
    >
      {children}
    </AnalyticsProvider>
  );
}
