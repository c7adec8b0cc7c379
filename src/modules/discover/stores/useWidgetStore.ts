/*
 * Holds the widgets of the discover page in a zustand store, with their loaded flag and the shared
 * list state. Setting the widgets raises the flag in the same update, and a reset restores the
 * initial state after resetting the module-level request object.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { DiscoverWidget } from '../records/postLoginRecords';
import { type ListState, NOT_ASKED } from './listState';

interface WidgetState extends ListState {
  widgetDataLoaded: boolean;
  widgetData: readonly DiscoverWidget[];
  setWidgetData: (widgetData: readonly DiscoverWidget[]) => void;
  resetWidgetStore: () => void;
}

export const widgetRequest = createLatestRequest();

export const useWidgetStore = create<WidgetState>()((set, _get, store) => ({
  ...NOT_ASKED,
  widgetDataLoaded: false,
  widgetData: [],
  setWidgetData: (widgetData) => set({ widgetData, widgetDataLoaded: true }),
  resetWidgetStore: () => {
    // Kept outside the state, the request object needs its own reset.
    widgetRequest.reset();
    set(store.getInitialState());
  },
}));
