import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { AdobeAnalyticsContext } from './AnalyticsContext';
import type { ConfigurationService } from './ConfigurationService';
import { createEngineGate } from './engineGate';
import type { Fields } from './fields';
import { quietly } from './quietly';

interface AdobeAnalyticsProps {
  ApplicationConfigsInstance: ConfigurationService;
  /** Texts for the expressions of the page configuration. */
  AppTranslationObject?: Fields;
  /** The operations of the service that those expressions may call. */
  AppFunctionPlaceholders?: readonly string[];
  children: ReactNode;
}

/** Offers the operations of analytics to the screens below, and reports every change of the route. */
export function AdobeAnalytics({
  ApplicationConfigsInstance: service,
  AppTranslationObject: translations,
  AppFunctionPlaceholders: appFunctions,
  children,
}: AdobeAnalyticsProps) {
  const [gate] = useState(() => createEngineGate({ service, translations, appFunctions }));
  const freshConfigs = service.fetchConfigFromApp?.();
  // biome-ignore lint/correctness/useExhaustiveDependencies: new settings start the engine anew
  useEffect(() => gate.start(), [gate, freshConfigs]);
  useRoute(service, gate.updateRoute);
  return <AdobeAnalyticsContext value={gate.operations}>{children}</AdobeAnalyticsContext>;
}

/** Tells of the current route and of its changes, before the new screen reports anything itself. */
function useRoute(service: ConfigurationService, tell: (location: string) => void): void {
  const routerLocation = useLocation();
  const [history] = useState(() =>
    quietly(() => {
      const source = service.getAppHistoryProvider?.();
      return typeof source === 'function' ? source() : source;
    }),
  );
  const { hash, pathname = '' } = history?.location ?? routerLocation;
  useLayoutEffect(() => tell(hash || pathname), [tell, hash, pathname]);
  useEffect(
    () => history?.listen?.(() => tell(history.location.hash || history.location.pathname || '')),
    [history, tell],
  );
}
