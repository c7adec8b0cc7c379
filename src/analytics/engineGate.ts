import type { AnalyticsContextValue } from './AnalyticsContext';
import type { LoadedConfigs } from './ConfigurationService';
import type { AnalyticsEngine } from './engine/AnalyticsEngine';
import { maskAccountNumber } from './maskAccountNumber';
import type { PlaceholderSources } from './placeholders/PlaceholderFunctionEvaluator';
import { quietly } from './quietly';

type Operations = AnalyticsContextValue;
type Operation = (...values: unknown[]) => unknown;

/** Every operation, and what it answers until the engine is there. */
const EARLY_ANSWERS: { [Name in keyof Operations]: ReturnType<Operations[Name]> } = {
  setCountry: undefined,
  setCurrency: undefined,
  setLanguage: undefined,
  setPlatform: undefined,
  setSegment: undefined,
  setPageType: undefined,
  setLoginType: undefined,
  setLogoutType: undefined,
  setDeviceType: undefined,
  setProfileId: undefined,
  setLoginStatus: undefined,
  setUserStatus: undefined,
  setUserType: undefined,
  setEntryPoint: undefined,
  setProductFindingMethod: undefined,
  setLastAccessedField: undefined,
  setRouteBasedData: undefined,
  getCtaPosition: '',
  setNativeEntryPoint: undefined,
  maskAccountNumber: '',
  setServerError: [],
  setAppDataModel: undefined,
  getAppDataModel: {},
  checkAnalyticsContextUpdated: false,
  adobeAnalyticsCall: undefined,
  addPopupTracking: undefined,
  getPopupViewData: {},
  appsflyerInAppEventsCall: undefined,
};

export interface EngineGate {
  /** They stand from the start; calls wait for the engine, in their order. */
  operations: Operations;
  updateRoute: (location: string) => void;
  /** Fetches and starts the engine; the answer ends it. */
  start: () => () => void;
}

/** Stands for the engine, which is too large to load before the first page. */
export function createEngineGate(sources: PlaceholderSources): EngineGate {
  let created: AnalyticsEngine | undefined;
  let running: AnalyticsEngine | undefined;
  /** Undefined once nobody will ever ask for them. */
  let waiting: ((engine: AnalyticsEngine) => unknown)[] | undefined = [];

  function pass(call: (engine: AnalyticsEngine) => unknown): unknown {
    const engine = running;
    if (engine) return quietly(() => call(engine));
    waiting?.push(call);
    return undefined;
  }

  async function load(life: AbortSignal): Promise<void> {
    const configs = await readConfigs(sources);
    if (life.aborted) return;
    const { AnalyticsEngine } = await import('./engine/AnalyticsEngine');
    if (life.aborted) return;
    created ??= new AnalyticsEngine(sources);
    await created.init(configs, life);
    if (life.aborted) return;
    running = created;
    waiting?.forEach(pass);
    waiting = undefined;
  }

  const operations = Object.entries(EARLY_ANSWERS).map(([name, early]) => [
    name,
    (...values: unknown[]) =>
      pass(({ operations }) => (operations[name as keyof Operations] as Operation)(...values)) ?? early,
  ]);

  return {
    operations: { ...(Object.fromEntries(operations) as Operations), maskAccountNumber },
    updateRoute: (location) => void pass((engine) => engine.updateRoute(location)),
    start: () => {
      const life = new AbortController();
      load(life.signal).catch(() => {
        waiting = undefined;
      });
      return () => life.abort();
    },
  };
}

/** The application may hold its page configuration back until its first page can be used. */
async function readConfigs({ service }: PlaceholderSources): Promise<LoadedConfigs> {
  const configs = service.fetchConfigFromApp?.() ?? service.Configs;
  const { ADOBE_CONFIG_JSON: given } = configs;
  return { ...configs, ADOBE_CONFIG_JSON: typeof given === 'function' ? await given() : given };
}
