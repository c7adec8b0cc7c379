import { Envs } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { ModuleName } from './moduleName';
import { useConfig } from './useConfig';

/** The address prefix under which the mock server answers. Local files have no path to prefix. */
export function getMockNamespace(): string {
  return window.location.protocol === 'file:' ? '' : '/mock-api';
}

interface BackEnd {
  domainKey: string;
  contextPathKey: string;
  /** Static content comes from one environment, whichever the page runs in. */
  fixedEnv?: Envs;
}

const EXP: BackEnd = { domainKey: 'expDomain', contextPathKey: 'expContextPath' };
const KOPA: BackEnd = { domainKey: 'kopaDomain', contextPathKey: 'kopaContextPath' };
const CSL: BackEnd = { domainKey: 'cslDomain', contextPathKey: 'cslContextPath' };
const ASSET: BackEnd = { domainKey: 'assetDomain', contextPathKey: 'assetContextPath', fixedEnv: Envs.OAT };

/** Where a back end is reached from this page: directly, or through the page's own origin. */
export function resolveBaseUrl(
  env: Envs,
  domain: string,
  contextPath: string,
  page: Pick<Location, 'protocol' | 'origin'>,
): string {
  if (page.protocol === 'file:') {
    return domain + contextPath;
  }
  const isProxied = domain !== page.origin && env !== Envs.STAGING && env !== Envs.PROD;
  return isProxied ? `/${env}${contextPath}` : contextPath;
}

/** The base URL of each back end for the configuration that holds at the moment of the call. */
export function useBaseUrl() {
  const { getConfig } = useConfig();
  const { getEnv } = useEnvContext();

  const baseUrlOf =
    ({ domainKey, contextPathKey, fixedEnv }: BackEnd) =>
    (forceMock = false): string => {
      const env = fixedEnv ?? getEnv();
      if (forceMock || env === Envs.MOCK) {
        return getMockNamespace();
      }
      const common = getConfig(ModuleName.COMMON);
      return resolveBaseUrl(env, common[domainKey] ?? '', common[contextPathKey] ?? '', window.location);
    };

  return {
    getExpBaseUrl: baseUrlOf(EXP),
    getKopaBaseUrl: baseUrlOf(KOPA),
    getCslBaseUrl: baseUrlOf(CSL),
    getAssetBaseUrl: baseUrlOf(ASSET),
  };
}
