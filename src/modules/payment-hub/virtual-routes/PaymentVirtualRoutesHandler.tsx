/*
 * Waits for a route in the store, empties the store, and opens either a legacy view or a path of
 * the common module. A route that fits neither is dropped silently.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigate } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { useLegacyView } from '@/services/legacy/useLegacyView';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import {
  type PaymentVirtualRoute,
  usePaymentVirtualRoutesStore,
} from '../stores/usePaymentVirtualRoutesStore';

function toSsoPath({
  targetSystem,
  targetFunction,
  targetWebview,
  showCustomCloseBtn,
}: PaymentVirtualRoute): string {
  // Parts that are unset fall out before the join: S and F alone give
  // '/sso?targetSystem=S&targetFunction=F', without a trailing '&'.
  return [
    `/sso?targetSystem=${targetSystem}&targetFunction=${targetFunction}`,
    targetWebview && `targetWebview=${targetWebview}`,
    showCustomCloseBtn && 'plugin_floatCloseButton=true',
  ]
    .filter(Boolean)
    .join('&');
}

/** Opens what a virtual route of the hub asks for. It is mounted once and draws nothing. */
export function PaymentVirtualRoutesHandler() {
  const { virtualRoute, setVirtualRoute } = usePaymentVirtualRoutesStore();
  const { goto } = useRouterDirection(useNavigate());
  const { openLegacyView } = useLegacyView();

  const consume = useEffectEvent((route: PaymentVirtualRoute) => {
    // Emptied first, so that the same record set again later counts as a change and is opened
    // again.
    setVirtualRoute(null);
    if (route.legacyFunction) openLegacyView(route.legacyFunction);
    else if (route.targetSystem && route.targetFunction)
      goto({ module: ModuleName.COMMON, pathname: toSsoPath(route) });
  });
  useEffect(() => {
    if (virtualRoute) consume(virtualRoute);
  }, [virtualRoute]);

  return null;
}
