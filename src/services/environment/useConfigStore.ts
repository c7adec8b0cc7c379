/*
 * Keeps the business unit, market, environment and registered configuration sections in one
 * zustand store. Setters write what they are given without checking it. Getters read the state at
 * the time of the call, so they stay right even when taken once from an early snapshot. Loading
 * the module creates the store and logs its id.
 */
import { create } from 'zustand';
import type { ConfigSection } from './configEntry';
import { BusinessUnit, Envs, Market } from './environment';
import { createInstanceId } from './instanceId';

interface ConfigState {
  instanceId: string;
  currentBusinessUnit: BusinessUnit;
  currentMarket: Market;
  currentEnv: Envs;
  /** The registered configuration sections by name. */
  currentConfig: Readonly<Record<string, ConfigSection>>;
  setBusinessUnit: (businessUnit: BusinessUnit) => void;
  getBusinessUnit: () => BusinessUnit;
  setMarket: (market: Market) => void;
  getMarket: () => Market;
  setEnv: (env: Envs) => void;
  getEnv: () => Envs;
  setConfig: (section: string, entries: ConfigSection) => void;
  getConfig: (section: string) => ConfigSection;
}

/**
 * One shared object, so repeated reads of an unknown section return the same reference.
 */
const NO_ENTRIES: ConfigSection = {};

export const useConfigStore = create<ConfigState>()((set, get) => ({
  instanceId: createInstanceId(),
  currentBusinessUnit: BusinessUnit.RB,
  currentMarket: Market.AE,
  currentEnv: Envs.MOCK,
  currentConfig: { common: {} },
  setBusinessUnit: (currentBusinessUnit) => set({ currentBusinessUnit }),
  getBusinessUnit: () => get().currentBusinessUnit,
  setMarket: (currentMarket) => set({ currentMarket }),
  getMarket: () => get().currentMarket,
  setEnv: (currentEnv) => set({ currentEnv }),
  getEnv: () => get().currentEnv,
  // A section is replaced whole, while the copied record keeps the other sections and gives
  // subscribers a new reference.
  setConfig: (section, entries) =>
    set(({ currentConfig }) => ({ currentConfig: { ...currentConfig, [section]: entries } })),
  getConfig: (section) => get().currentConfig[section] ?? NO_ENTRIES,
}));

console.log('useConfigStore - instanceId', useConfigStore.getState().instanceId);
