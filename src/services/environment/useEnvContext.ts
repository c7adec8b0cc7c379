/*
 * Puts checked access to business unit, market and environment in front of the configuration
 * store. A text is written if it is a known value that differs from the current one, and
 * subscribers learn which of the three fields changed. The functions for predefined values work
 * out what to start with from the page's address and the build, and leave writing it to the
 * caller.
 */
import type { DependencyList } from 'react';
import { chooseEnvironment, getPageHost } from './chooseEnvironment';
import { type BuildEnvironment, BusinessUnit, Envs, isMember, Market } from './environment';
import { getUrlParam } from './urlParams';
import { useConfigStore } from './useConfigStore';
import { useStoreListener } from './useStoreListener';

export interface EnvChange {
  businessUnit?: BusinessUnit;
  market?: Market;
  env?: Envs;
}

/**
 * A snapshot from loading time: its functions read the live state, but its data fields, such as
 * currentMarket, go stale after the first write.
 */
const store = useConfigStore.getState();

/** Calls back with what changed of business unit, market and environment. */
function useSubscribeEnvContext(
  callback: (change: EnvChange) => void,
  dependencies: DependencyList = [],
): void {
  useStoreListener(
    useConfigStore,
    (now, before) => {
      // Spreading false adds no key, so a field that stayed the same is absent, not undefined.
      const change: EnvChange = {
        ...(now.currentBusinessUnit !== before.currentBusinessUnit && {
          businessUnit: now.currentBusinessUnit,
        }),
        ...(now.currentMarket !== before.currentMarket && { market: now.currentMarket }),
        ...(now.currentEnv !== before.currentEnv && { env: now.currentEnv }),
      };
      // Writes to the configuration sections and writes of equal values wake this listener too and
      // end here.
      if (Object.keys(change).length > 0) callback(change);
    },
    dependencies,
  );
}

/**
 * One object for all callers, so it and its functions keep their identity between renders and can
 * stand in dependency lists.
 */
const operations = {
  getBusinessUnit: store.getBusinessUnit,
  getMarket: store.getMarket,
  getEnv: store.getEnv,
  setBusinessUnit: (value: string | undefined): void => {
    // The store notifies its listeners even when the value written is equal, hence the comparison
    // first.
    if (isMember(BusinessUnit, value) && value !== store.getBusinessUnit()) store.setBusinessUnit(value);
  },
  setMarket: (value: string | undefined): void => {
    if (isMember(Market, value) && value !== store.getMarket()) store.setMarket(value);
  },
  setEnv: (value: string | undefined): void => {
    if (isMember(Envs, value) && value !== store.getEnv()) store.setEnv(value);
  },
  getPreDefinedBusinessUnit: (build: Pick<BuildEnvironment, 'businessUnit'>): BusinessUnit => {
    const named = getUrlParam('businessUnit');
    return isMember(BusinessUnit, named) ? named : build.businessUnit;
  },
  // Undefined when neither the address nor the build names a known market; the caller has to
  // handle that.
  getPreDefinedMarket: (build: Pick<BuildEnvironment, 'market'>): Market | undefined => {
    const named = getUrlParam('market');
    return isMember(Market, named) ? named : build.market;
  },
  /** The environment to start in; inside the phone app that is always production. */
  getPreDefinedEnv: (build: Pick<BuildEnvironment, 'env'>): Envs => {
    const { search, hash, port, hostname, protocol } = window.location;
    return chooseEnvironment({
      search,
      hash,
      port,
      hostname,
      protocol,
      host: getPageHost(),
      buildEnv: build.env,
    });
  },
  useSubscribeEnvContext,
};

/** Reads and writes the values without redrawing the caller. The setters ignore values that name nothing. */
export function useEnvContext() {
  return operations;
}
