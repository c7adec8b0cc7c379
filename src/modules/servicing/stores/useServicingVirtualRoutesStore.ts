import { create } from 'zustand';

/** A path that names an action in place of a page. With a target, the action is a single sign-on. */
export interface ServicingVirtualRoute {
  path: string;
  targetSystem?: string;
  targetFunction?: string;
  targetWebview?: string;
}

interface ServicingVirtualRoutesState {
  virtualRoute: ServicingVirtualRoute | null;
  setVirtualRoute: (virtualRoute: ServicingVirtualRoute | null) => void;
}

/** The route that waits for `ServicingVirtualRoutesHandler`. */
export const useServicingVirtualRoutesStore = create<ServicingVirtualRoutesState>()((set) => ({
  virtualRoute: null,
  setVirtualRoute: (virtualRoute) => set({ virtualRoute }),
}));
