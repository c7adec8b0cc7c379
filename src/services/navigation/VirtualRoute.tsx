import { Navigate, type Params } from 'react-router';

export interface VirtualRouteProps {
  /** Runs instead of a change of page, with the path's parameters and those of its query. */
  onRoute: (pathParams: Params, searchParams: URLSearchParams) => void;
}

/**
 * The element of a route that runs an action. Only navigation through `useRouterDirection` runs it; the router
 * draws it when the client typed the address or came by history, and then leads him to the start.
 */
export function VirtualRoute(_props: VirtualRouteProps) {
  return <Navigate to="/" replace />;
}
