/*
 * Composes the holdings routes with what they need when they run alone: an error handler for HTTP
 * calls, an analytics wrapper and three hosts. The market read from the configuration store picks
 * the analytics rules, and the hosts are handed to the routes as one fragment.
 */
import type { ReactNode } from 'react';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { ConfiguredAnalytics } from '@/modules/shared/frame/ConfiguredAnalytics';
import { MultiFactorForm } from '@/modules/shared/multi-factor/MultiFactorForm';
import { useConfigStore } from '@/services/environment/useConfigStore';
import type { RestError } from '@/services/http/records';
import type { HttpProviderProps } from '@/services/provider/ModuleServiceProvider';
import { HoldingsModuleRoutes } from '../HoldingsModuleRoutes';
import { getAnalyticsPageConfig } from './holdingsAnalyticsPageConfig';
import { WebviewCloseRefresher } from './WebviewCloseRefresher';

/** For a failure that its caller does not handle. */
export function reportUnavailableSystem({ code }: RestError): void {
  // Codes other than this one pass without a trace, so E1 logs nothing.
  if (code === 'ERR_SYSTEM_UNAVAILABLE') console.error('System unavailable');
}

/**
 * Defined once outside the component, so that the routes get the same object at every render.
 */
const HTTP_HANDLERS: HttpProviderProps = { onRestDefaultError: reportUnavailableSystem };

function HoldingsAnalyticsProvider({ children }: { children: ReactNode }) {
  const market = useConfigStore(({ currentMarket }) => currentMarket);
  return <ConfiguredAnalytics pageConfig={getAnalyticsPageConfig(market)}>{children}</ConfiguredAnalytics>;
}

/** The holdings as an application of their own: they bring what the shell would. No release holds this. */
export function HoldingsStandalone() {
  return (
    <HoldingsModuleRoutes
      httpProviderProps={HTTP_HANDLERS}
      wrapper={HoldingsAnalyticsProvider}
      hosts={
        <>
          <WebviewCloseRefresher />
          <MultiFactorForm />
          <GlobalComponents />
        </>
      }
    />
  );
}
