import { useEffect, useEffectEvent } from 'react';
import { useNavigate } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { ServicingVirtualRoutesPath } from '../paths';
import {
  type ServicingVirtualRoute,
  useServicingVirtualRoutesStore,
} from '../stores/useServicingVirtualRoutesStore';
import { useChatStarts } from './useChatStarts';
import { usePinChanges } from './usePinChanges';

/** Does what the module's virtual routes ask for. It stands beside all pages, outside the module, and draws nothing. */
export function ServicingVirtualRoutesHandler() {
  const { goto } = useRouterDirection(useNavigate());
  const { changeSoftTokenPin, changeCfcaPin } = usePinChanges();
  const { startRelvo, startClickToChat } = useChatStarts();
  const virtualRoute = useServicingVirtualRoutesStore((store) => store.virtualRoute);

  const actions: Partial<Record<string, () => unknown>> = {
    [ServicingVirtualRoutesPath.CHANGE_SOFT_TOKEN_PIN]: changeSoftTokenPin,
    [ServicingVirtualRoutesPath.CHANGE_CFCA_PIN]: changeCfcaPin,
    [ServicingVirtualRoutesPath.RELVO]: startRelvo,
    [ServicingVirtualRoutesPath.CLICK_TO_CHAT]: startClickToChat,
  };

  const run = useEffectEvent(
    ({ path, targetSystem, targetFunction, targetWebview = '' }: ServicingVirtualRoute) => {
      if (targetSystem && targetFunction) {
        const search = { targetSystem, targetFunction, targetWebview };
        goto({ module: ModuleName.COMMON, pathname: '/sso', search });
      } else {
        actions[path]?.();
      }
    },
  );

  useEffect(() => {
    const store = useServicingVirtualRoutesStore.getState();
    if (!virtualRoute || store.virtualRoute !== virtualRoute) return;
    store.setVirtualRoute(null);
    run(virtualRoute);
  }, [virtualRoute]);

  return null;
}
