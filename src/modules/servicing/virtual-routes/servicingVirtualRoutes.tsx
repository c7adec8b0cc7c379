import { Route } from 'react-router';
import { VirtualRoute } from '@/services/navigation/VirtualRoute';
import { ServicingVirtualRoutesPath } from '../paths';
import {
  type ServicingVirtualRoute,
  useServicingVirtualRoutesStore,
} from '../stores/useServicingVirtualRoutesStore';

function getServicingVirtualRoutesConfig(): ServicingVirtualRoute[] {
  const chatService = { targetSystem: 'C2C', targetWebview: 'system' };
  return [
    { path: ServicingVirtualRoutesPath.CLICK_CHAT_ENQUIRY, ...chatService, targetFunction: 'enquiry' },
    { path: ServicingVirtualRoutesPath.CLICK_CHAT_PRODUCT, ...chatService, targetFunction: 'prodServ' },
    { path: ServicingVirtualRoutesPath.CHANGE_SOFT_TOKEN_PIN },
    { path: ServicingVirtualRoutesPath.CHANGE_CFCA_PIN },
    { path: ServicingVirtualRoutesPath.CLICK_TO_CHAT },
    { path: ServicingVirtualRoutesPath.RELVO },
  ];
}

/** For the shell's route table, which navigation reads as elements. */
export function renderServicingVirtualRoutes() {
  const { setVirtualRoute } = useServicingVirtualRoutesStore.getState();
  return getServicingVirtualRoutesConfig().map((route) => (
    <Route
      key={route.path}
      path={route.path}
      element={<VirtualRoute onRoute={() => setVirtualRoute(route)} />}
    />
  ));
}
