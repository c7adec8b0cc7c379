import { create } from 'zustand';
import type { ModuleName } from '../configuration/moduleName';
import type { RouteObject } from './buildRouteObjects';

export interface ModuleRouteEntry {
  module: ModuleName;
  /** As written in the module's table, relative to its parent. */
  path: string;
  pathParams: string[];
}

export type NavigationState = Record<string, unknown>;

export interface RouteStackEntry {
  /** Path and query. */
  path: string;
  state?: NavigationState | null;
}

interface RouteRegistryState {
  routesMap: Partial<Record<ModuleName, { routes: ModuleRouteEntry[] }>>;
  /** Visited routes; kept only while the page runs from local files. */
  routeStack: RouteStackEntry[];
  currentIndex: number;
  /** What navigation matches against. */
  routeObjects: RouteObject[];
  registerRouteObjects: (routeObjects: RouteObject[]) => void;
  getRouteObjects: () => RouteObject[];
  registerToRoutesMap: (module: ModuleName, routes: ModuleRouteEntry[]) => void;
  /** Drops what lay ahead and puts the route on top; a route that is on top already changes nothing. */
  pushRoute: (path: string, state?: NavigationState | null) => void;
  replaceRoute: (path: string, state?: NavigationState | null) => void;
  /** One back; stays at the bottom and then answers nothing. */
  popRoute: () => RouteStackEntry | undefined;
  forwardRoute: () => RouteStackEntry | undefined;
  getCurrentRoute: () => RouteStackEntry | undefined;
  resetRouteStack: () => void;
  /** Keeps only the page now shown, so that nobody walks back into another client's pages. */
  cutRouteStackToCurrent: () => void;
}

export const useRouteRegistryStore = create<RouteRegistryState>()((set, get) => {
  const moveTo = (index: number): RouteStackEntry | undefined => {
    const entry = get().routeStack[index];
    if (entry) set({ currentIndex: index });
    return entry;
  };

  return {
    routesMap: {},
    routeStack: [],
    currentIndex: 0,
    routeObjects: [],
    registerRouteObjects: (routeObjects) => set({ routeObjects }),
    getRouteObjects: () => get().routeObjects,
    registerToRoutesMap: (module, routes) => {
      if (routes.length === 0) return;
      const { routesMap } = get();
      if (JSON.stringify(routesMap[module]?.routes) === JSON.stringify(routes)) {
        console.log(`Module ${module} routes unchanged, skipping...`);
        return;
      }
      set({ routesMap: { ...routesMap, [module]: { routes } } });
    },
    pushRoute: (path, state) => {
      const { routeStack, currentIndex } = get();
      if (routeStack[currentIndex]?.path === path) return;
      const visited = routeStack.slice(0, currentIndex + 1);
      set({ routeStack: [...visited, { path, state }], currentIndex: visited.length });
    },
    replaceRoute: (path, state) => {
      const { routeStack, currentIndex } = get();
      const replaced = [...routeStack];
      replaced[currentIndex] = { path, state };
      set({ routeStack: replaced });
    },
    popRoute: () => {
      const { currentIndex } = get();
      console.log('state.currentIndex', currentIndex);
      return moveTo(currentIndex - 1);
    },
    forwardRoute: () => moveTo(get().currentIndex + 1),
    getCurrentRoute: () => get().routeStack[get().currentIndex],
    resetRouteStack: () => set({ routeStack: [], currentIndex: 0 }),
    cutRouteStackToCurrent: () => {
      const current = get().getCurrentRoute();
      set({ routeStack: current ? [current] : [], currentIndex: 0 });
    },
  };
});
