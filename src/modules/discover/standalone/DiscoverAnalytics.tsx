import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { AnalyticsProvider } from '@/services/tracking/AnalyticsProvider';
import { getDiscoverAnalyticsConfig } from './pageConfigs';

export function DiscoverAnalytics({ children }: { children: ReactNode }) {
  const { i18n } = useTranslation();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { getMarket, getEnv } = useEnvContext();
  // The mock environment asks nobody outside for anything.
  const launchScriptUrl = getEnv() === Envs.MOCK ? '' : getConfigByKey(ModuleName.COMMON, 'adobeLaunchUrl');
  return (
    <AnalyticsProvider
      enable={isConfigEnabled(ModuleName.COMMON, 'adobeAnalyticsEnabled')}
      launchScriptUrl={launchScriptUrl ?? ''}
      translations={i18n.t}
      pageConfigJSON={getDiscoverAnalyticsConfig(getMarket())}
    >
      {children}
    </AnalyticsProvider>
  );
}
