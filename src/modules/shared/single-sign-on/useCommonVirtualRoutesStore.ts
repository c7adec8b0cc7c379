import type { Params } from 'react-router';
import { create } from 'zustand';

export const CommonVirtualRoutesPath = { SSO: 'sso', OPEN_LINK: 'openlink' } as const;
export type CommonVirtualRoutesPath = (typeof CommonVirtualRoutesPath)[keyof typeof CommonVirtualRoutesPath];

/** A link that was followed to one of the common virtual routes. */
export interface CommonVirtualRouteRecord {
  route: { path: CommonVirtualRoutesPath };
  pathParams: Params;
  searchParams: URLSearchParams;
}

interface CommonVirtualRoutesState {
  virtualRoute: CommonVirtualRouteRecord | null;
  setVirtualRoute: (virtualRoute: CommonVirtualRouteRecord | null) => void;
}

/** The link that waits for `CommonVirtualRoutesHandler`. */
export const useCommonVirtualRoutesStore = create<CommonVirtualRoutesState>()((set) => ({
  virtualRoute: null,
  setVirtualRoute: (virtualRoute) => set({ virtualRoute }),
}));
