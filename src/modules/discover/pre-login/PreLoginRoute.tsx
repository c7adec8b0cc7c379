/*
 * Wraps the visitor routes and listens for native events. When the module appears the catalogue is
 * fetched, and when the language changes or a login happens the stored one is dropped. The screens
 * themselves are drawn by the outlet.
 */
import { Outlet } from 'react-router';
import { ModuleName } from '@/services/configuration/moduleName';
import { useLocale } from '@/services/environment/useLocale';
import { AppEvent, type NativeEventMessage } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useRestContext } from '@/services/session/useRestContext';
import { useGetPreLoginDiscoverData } from '../data/useGetPreLoginDiscoverData';
import { usePreLoginDiscoverDataStore } from '../stores/usePreLoginDiscoverDataStore';

const DISCOVER_NATIVE_EVENT = {
  MODULE_DID_APPEAR: 'moduleDidAppear',
  CHANGE_LANGUAGE: 'changeLanguage',
  LOGIN_ACTION: 'loginAction',
} as const;

/** Around the screens for visitors: it keeps their catalogue in step with what happens in the phone app. */
export function PreLoginRoute() {
  const { fetchPreLoginDiscoverData } = useGetPreLoginDiscoverData('host');
  const resetPreLoginDiscoverStore = usePreLoginDiscoverDataStore(
    (state) => state.resetPreLoginDiscoverStore,
  );
  const { getLocale, setLocale } = useLocale();
  const { updateRestContext } = useRestContext();

  // A missing message or an unknown event type matches no case and changes nothing.
  const listener = (message: NativeEventMessage | undefined) => {
    switch (message?.eventType) {
      case DISCOVER_NATIVE_EVENT.MODULE_DID_APPEAR:
        // The event names the module that appeared, so other modules do not cause a fetch.
        if (message.value === ModuleName.DISCOVER) void fetchPreLoginDiscoverData();
        break;
      case DISCOVER_NATIVE_EVENT.CHANGE_LANGUAGE:
        // The same language again must not empty a store that is still right.
        if (message.value === getLocale()) break;
        // The new locale goes to the app and to the request context before the store is emptied,
        // since its texts are in the old language.
        void setLocale(message.value);
        updateRestContext({ locale: message.value });
        resetPreLoginDiscoverStore();
        break;
      case DISCOVER_NATIVE_EVENT.LOGIN_ACTION:
        resetPreLoginDiscoverStore();
        break;
    }
  };
  useSubscribeEvent({ eventType: AppEvent.NativeEvents, listener });

  return <Outlet />;
}
