import { create } from 'zustand';
import type { TarselFilter, WealthNeedsFilter } from '../api';

export const buildEmptyFilterForWealthNeeds = (): WealthNeedsFilter => ({
  'wealth-needs': [],
  types: [],
  tags: [],
});
export const buildEmptyFilterForTarsel = (): TarselFilter => ({ categories: [], types: [], tags: [] });

interface FilterState {
  /** As the drawer edits it; the page keeps the applied one. */
  wealthNeedsSelectedFilter: WealthNeedsFilter;
  setWealthNeedsSelectedFilter: (filter: WealthNeedsFilter) => void;
  resetWealthNeedsSelectedFilter: () => void;

  tarselDefaultFilter: TarselFilter;
  /** What the list of market views applies. */
  tarselSelectedFilter: TarselFilter;
  /** As the drawer edits it. */
  tarselSelectedFilterTemp: TarselFilter;
  setTarselSelectedFilterTemp: (filter: TarselFilter) => void;
  setTarselDefaultFilter: (filter: TarselFilter) => void;
  setTarselSelectedFilter: (filter: TarselFilter) => void;
  resetTarselSelectedFilter: () => void;
  resetTarselSelectedFilterTemp: () => void;
}

/** What the client has chosen in the two libraries. */
export const useFilterStore = create<FilterState>()((set) => ({
  wealthNeedsSelectedFilter: buildEmptyFilterForWealthNeeds(),
  setWealthNeedsSelectedFilter: (wealthNeedsSelectedFilter) => set({ wealthNeedsSelectedFilter }),
  resetWealthNeedsSelectedFilter: () => set({ wealthNeedsSelectedFilter: buildEmptyFilterForWealthNeeds() }),

  tarselDefaultFilter: buildEmptyFilterForTarsel(),
  tarselSelectedFilter: buildEmptyFilterForTarsel(),
  tarselSelectedFilterTemp: buildEmptyFilterForTarsel(),
  setTarselSelectedFilterTemp: (tarselSelectedFilterTemp) => set({ tarselSelectedFilterTemp }),
  setTarselDefaultFilter: (tarselDefaultFilter) => set({ tarselDefaultFilter }),
  setTarselSelectedFilter: (tarselSelectedFilter) => set({ tarselSelectedFilter }),
  resetTarselSelectedFilter: () => set({ tarselSelectedFilter: buildEmptyFilterForTarsel() }),
  resetTarselSelectedFilterTemp: () => set({ tarselSelectedFilterTemp: buildEmptyFilterForTarsel() }),
}));

export const useFilter = () => useFilterStore();
