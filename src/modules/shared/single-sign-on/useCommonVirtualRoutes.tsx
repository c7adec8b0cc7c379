import { Route } from 'react-router';
import { VirtualRoute } from '@/services/navigation/VirtualRoute';
import { CommonVirtualRoutesPath, useCommonVirtualRoutesStore } from './useCommonVirtualRoutesStore';

const getCommonVirtualRoutes = () => Object.values(CommonVirtualRoutesPath).map((path) => ({ path }));

/** For a route table, which navigation reads as elements. */
function renderCommonVirtualRoutes() {
  const { setVirtualRoute } = useCommonVirtualRoutesStore.getState();
  return getCommonVirtualRoutes().map((route) => (
    <Route
      key={route.path}
      path={route.path}
      element={
        <VirtualRoute
          onRoute={(pathParams, searchParams) => setVirtualRoute({ route, pathParams, searchParams })}
        />
      }
    />
  ));
}

const operations = { renderCommonVirtualRoutes };

/** The routes by which links open another system or an address, from wherever they come. */
export const useCommonVirtualRoutes = () => operations;
