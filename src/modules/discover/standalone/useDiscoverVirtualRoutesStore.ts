import type { Params } from 'react-router';
import { create } from 'zustand';

/** A link that was followed to one of the module's virtual routes. */
interface DiscoverVirtualRoute {
  path: string;
  pathParams: Params;
  searchParams: URLSearchParams;
}

interface DiscoverVirtualRoutesState {
  virtualRoute: DiscoverVirtualRoute | null;
  setVirtualRoute: (virtualRoute: DiscoverVirtualRoute | null) => void;
}

/** The link that waits for `DiscoverVirtualRoutesHandler`. */
export const useDiscoverVirtualRoutesStore = create<DiscoverVirtualRoutesState>()((set) => ({
  virtualRoute: null,
  setVirtualRoute: (virtualRoute) => set({ virtualRoute }),
}));
