/*
 * Builds one route per virtual path; following it stores the path with its parameters, and
 * DiscoverVirtualRoutesHandler acts on them.
 */
import { Route } from 'react-router';
import { VirtualRoute } from '@/services/navigation/VirtualRoute';
import { DiscoverVirtualRoutesPath } from '../paths';
import { useDiscoverVirtualRoutesStore } from './useDiscoverVirtualRoutesStore';

const getDiscoverVirtualRoutesConfig = () =>
  Object.values(DiscoverVirtualRoutesPath).map((path) => ({ path }));

export function renderDiscoverVirtualRoutes() {
  // Read through getState, so the caller does not subscribe to the store; the setter stays the
  // same.
  const { setVirtualRoute } = useDiscoverVirtualRoutesStore.getState();
  return getDiscoverVirtualRoutesConfig().map(({ path }) => (
    <Route
      key={path}
      path={path}
      element={
        <VirtualRoute
          onRoute={(pathParams, searchParams) => setVirtualRoute({ path, pathParams, searchParams })}
        />
      }
    />
  ));
}
