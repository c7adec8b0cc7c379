import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AnalyticsProvider } from '@/services/tracking/AnalyticsProvider';
import type { PageConfigSource } from '@/services/tracking/AnalyticsServiceFactory';

interface ConfiguredAnalyticsProps {
  pageConfig: PageConfigSource;
  children: ReactNode;
}

/** Reports what clients use, in the markets where analytics is switched on. Of nested ones the outermost holds. */
export function ConfiguredAnalytics({ pageConfig, children }: ConfiguredAnalyticsProps) {
  const { i18n } = useTranslation();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const isMock = useConfigStore(({ currentEnv }) => currentEnv) === Envs.MOCK;
  return (
    <AnalyticsProvider
      enable={isConfigEnabled('common', 'adobeAnalyticsEnabled')}
      // The mock environment asks nobody outside for anything.
      launchScriptUrl={(!isMock && getConfigByKey('common', 'adobeLaunchUrl')) || ''}
      translations={i18n.t}
      pageConfigJSON={pageConfig}
    >
      {children}
    </AnalyticsProvider>
  );
}
