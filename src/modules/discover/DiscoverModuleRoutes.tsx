import { Navigate, Route } from 'react-router';
import { DiscoverFrame } from './DiscoverFrame';
import { DISCOVER_PATH } from './paths';

/** What the bank offers: its products, their pages and the way to apply. */
export function DiscoverModuleRoutes() {
  return (
    <DiscoverFrame>
      <Route path="*" element={<Navigate to={DISCOVER_PATH} replace />} />
    </DiscoverFrame>
  );
}
