import { QueryClientProvider } from '@tanstack/react-query';
import { createContext, type ReactNode, use, useEffect, useMemo } from 'react';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AdapterProvider, type AdapterProviderProps } from '@/services/http/AdapterContext';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { restAdapter } from '@/services/http/RestAdapter';
import type { AdapterHooks, ForbiddenHandler } from '@/services/http/records';
import { ServiceContextProvider, type ServiceContextProviderProps } from '@/services/http/ServiceContext';
import type { MockConfig } from '@/services/mock/records';
import { RouteRegistrar } from '@/services/navigation/RouteRegistrar';
import { getCssPrefix, getCssSuffix } from './scopeClasses';
import { type MockTable, useMockTable } from './useMockTable';
import { type ConfigSections, useRegisteredConfig } from './useRegisteredConfig';

export interface HttpProviderProps extends Partial<Omit<ServiceContextProviderProps, 'children'>> {
  onRestSuccessHandler?: {
    additionalAuthTokenHandler?: AdapterHooks['onAuthTokenRotated'];
    authTokenElevationHandler?: AdapterHooks['onOtpElevation'];
  };
  onRestUnauthorizedError?: AdapterHooks['onUnauthorized'];
  onRestForbiddenHandler?: ForbiddenHandler;
  onRestDefaultError?: AdapterHooks['onError'];
}

export interface ModuleServiceProviderProps extends ConfigSections {
  /** What the module's back end answers in the mock environment. */
  mockConfig?: MockTable;
  httpProviderProps?: HttpProviderProps;
  adapterProviderProps?: Omit<AdapterProviderProps, 'children'>;
  children: ReactNode;
}

const NestedProviderContext = createContext(false);
const NO_MOCKS: MockConfig = {};

/**
 * What every module root and the shell's root wrap themselves in: configuration, base URLs, HTTP handlers, query
 * cache, routes, mock answers and style scope. Providers nest; of the first four, those of the outermost hold.
 */
export function ModuleServiceProvider({
  module,
  moduleConfig,
  commonConfig,
  subModulesConfig,
  mockConfig = NO_MOCKS,
  httpProviderProps = {},
  adapterProviderProps,
  children,
}: ModuleServiceProviderProps) {
  useMockTable(module, mockConfig);
  const ready = useRegisteredConfig({ module, moduleConfig, commonConfig, subModulesConfig });
  return (
    ready && (
      <ReadyProvider module={module} http={httpProviderProps} adapters={adapterProviderProps}>
        {children}
      </ReadyProvider>
    )
  );
}

interface ReadyProviderProps extends Pick<ModuleServiceProviderProps, 'module' | 'children'> {
  http: HttpProviderProps;
  adapters: ModuleServiceProviderProps['adapterProviderProps'];
}

function ReadyProvider({ module, http, adapters, children }: ReadyProviderProps) {
  const { expBaseUrl, cslBaseUrl, assetBaseUrl, override } = http;
  const isNested = use(NestedProviderContext);
  const hookedAdapter = useHookedAdapter(http);
  const baseUrls = useCurrentBaseUrls(!isNested);
  const market = useConfigStore(({ currentMarket }) => currentMarket);

  const services = (
    <RouteRegistrar module={module}>
      <ServiceContextProvider
        expBaseUrl={expBaseUrl ?? baseUrls.expBaseUrl}
        cslBaseUrl={cslBaseUrl ?? baseUrls.cslBaseUrl}
        assetBaseUrl={assetBaseUrl ?? baseUrls.assetBaseUrl}
        override={override}
      >
        <AdapterProvider {...adapters} restAdapter={adapters?.restAdapter ?? hookedAdapter}>
          {children}
        </AdapterProvider>
      </ServiceContextProvider>
    </RouteRegistrar>
  );
  return (
    <NestedProviderContext value={true}>
      <div className={`${getCssPrefix(module)} ${getCssSuffix(module, market)}`}>
        {isNested ? (
          services
        ) : (
          <QueryClientProvider client={QueryClientManager.getQueryClient()}>{services}</QueryClientProvider>
        )}
      </div>
    </NestedProviderContext>
  );
}

/** The shared adapter with the given handlers; nothing when there are none. */
function useHookedAdapter({
  onRestSuccessHandler,
  onRestUnauthorizedError: onUnauthorized,
  onRestForbiddenHandler: onForbidden,
  onRestDefaultError: onError,
}: HttpProviderProps) {
  const onAuthTokenRotated = onRestSuccessHandler?.additionalAuthTokenHandler;
  const onOtpElevation = onRestSuccessHandler?.authTokenElevationHandler;
  return useMemo(() => {
    const hooks = { onAuthTokenRotated, onOtpElevation, onUnauthorized, onForbidden, onError };
    return Object.values(hooks).some(Boolean) ? restAdapter.withHooks(hooks) : undefined;
  }, [onAuthTokenRotated, onOtpElevation, onUnauthorized, onForbidden, onError]);
}

/** The base URLs for the environment, drawn again when it changes. */
function useCurrentBaseUrls(isLogged: boolean) {
  const isMock = useConfigStore(({ currentEnv }) => currentEnv) === Envs.MOCK;
  const { getExpBaseUrl, getCslBaseUrl, getAssetBaseUrl } = useBaseUrl();
  const expBaseUrl = getExpBaseUrl(isMock);
  const cslBaseUrl = getCslBaseUrl(isMock);
  const assetBaseUrl = getAssetBaseUrl(isMock);

  useEffect(() => {
    if (isLogged) {
      console.log('current exp api base url:', expBaseUrl);
      console.log('current csl api base url:', cslBaseUrl);
      console.log('current asset api base url:', assetBaseUrl);
    }
  }, [isLogged, expBaseUrl, cslBaseUrl, assetBaseUrl]);

  return { expBaseUrl, cslBaseUrl, assetBaseUrl };
}
