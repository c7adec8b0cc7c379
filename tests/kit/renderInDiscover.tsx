import { act } from '@testing-library/react';
import { Route, Routes } from 'react-router';
import { onTestFinished, vi } from 'vitest';
import { AdobeAnalyticsContext, type AnalyticsEventData } from '@/analytics/AnalyticsContext';
import { discoverConfig } from '@/modules/discover/config';
import { DiscoverModuleRoutes } from '@/modules/discover/DiscoverModuleRoutes';
import { DISCOVER_PATH } from '@/modules/discover/paths';
import { clearDiscoverCache } from '@/modules/discover/stores/clearDiscoverCache';
import { usePreLoginDiscoverDataStore } from '@/modules/discover/stores/usePreLoginDiscoverDataStore';
import type { NativeBridge } from '@/services/bridge/NativeBridge';
import type { WebviewModalOptions } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { type RenderOptions, renderInModule, type TestedModule } from './renderInModule';

const discover: TestedModule = {
  name: ModuleName.DISCOVER,
  texts: { en: {} },
  config: discoverConfig,
  clearCache: clearDiscoverCache,
  stores: [usePreLoginDiscoverDataStore],
};

const SHELL_EVENTS = [
  AppEvent.hideTopBar,
  AppEvent.showTopBar,
  AppEvent.hideBottomBar,
  AppEvent.showBottomBar,
  AppEvent.hideLogout,
  AppEvent.showLogout,
  AppEvent.HideSplash,
];

/** Opens the module at one of its paths. Gives what it tells analytics and the shell, and the windows that it opens. */
export function openDiscover(route: string, options: RenderOptions = {}) {
  const reported: AnalyticsEventData[] = [];
  const emitted: string[] = [];
  const opened: unknown[] = [];
  const analytics = {
    adobeAnalyticsCall: (event: AnalyticsEventData) => reported.push(event),
    setNativeEntryPoint: (entryPoint: string) => reported.push({ entryPoint }),
  };
  for (const event of SHELL_EVENTS) {
    const listener = () => emitted.push(event);
    EventBus.getInstance().on(event, listener);
    onTestFinished(() => void EventBus.getInstance().off(event, listener));
  }
  vi.spyOn(window, 'open').mockImplementation((address) => {
    opened.push(address);
    return null;
  });
  // The simulated browser tells neither origin nor source.
  vi.spyOn(window, 'postMessage').mockImplementation((data) => dispatchMessage(data));

  const path = DISCOVER_PATH + route;
  window.location.hash = path;
  const { unmount } = renderInModule(
    discover,
    <AdobeAnalyticsContext value={analytics}>
      <Routes>
        <Route path={`${DISCOVER_PATH}/*`} element={<DiscoverModuleRoutes />} />
        <Route path="*" element={null} />
      </Routes>
    </AdobeAnalyticsContext>,
    { market: Market.IN, ...options, path },
  );
  return { reported, emitted, opened, unmount };
}

function dispatchMessage(data: unknown, origin = window.location.origin, source: Window | null = null) {
  window.dispatchEvent(new MessageEvent('message', { data, origin, source }));
}

export const receiveMessage = (...message: Parameters<typeof dispatchMessage>) =>
  act(async () => dispatchMessage(...message));

/** Gives the page a phone app with these services, and with a modal that stays up until `answer` is called. */
export function installPhone(services: object = {}) {
  const shown: WebviewModalOptions[] = [];
  let close: (result: string) => void = () => {};
  const show = (options: WebviewModalOptions) => {
    shown.push(options);
    return new Promise<string>((resolve) => {
      close = resolve;
    });
  };
  window.zvBridge = { webviewModal: { show }, ...services } as unknown as NativeBridge;
  onTestFinished(() => void Reflect.deleteProperty(window, 'zvBridge'));
  return { shown, answer: (result = 'BUTTON_APPLY_NOW') => act(async () => close(result)) };
}

export function setOnline(isOnline: boolean): void {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
}
