/*
 * Sets up in the page the globals that the phone app would offer: device, app info, event bus,
 * bridge and HTML editor. One controls object ties them together and is returned to steer them:
 * the bus pushes each emitted event to `events`, and the bridge pushes each call to `calls` before
 * it looks for a prepared outcome. The controls are made first, because the bus, the bridge and
 * the editor are built around them.
 */
import EventEmitter from 'eventemitter3';
import type { NativeBridge } from '@/services/bridge/NativeBridge';
import { DevicePlatform } from '@/services/bridge/records';
import { installAudioPlayer } from './audioPlayer';
import { type HostControls, installHostControls } from './hostControls';
import { createHostServices } from './hostServices';
import { createHtmlEditor } from './htmlEditor';

const DEVICES = {
  ios: { manufacturer: 'Apple', model: 'iPhone', platform: DevicePlatform.iOS, OSVersion: '17.4' },
  android: { manufacturer: 'Google', model: 'Pixel', platform: DevicePlatform.ANDROID, OSVersion: '14' },
  harmony: { manufacturer: 'HUAWEI', model: 'Mate', platform: DevicePlatform.Harmony, OSVersion: '5.0' },
};

export type HostKind = keyof typeof DEVICES;

/**
 * `Object.hasOwn` leaves inherited names out: "ios" passes, while "toString" does not, though `in`
 * would find it.
 */
export const isHostKind = (value: unknown): value is HostKind =>
  typeof value === 'string' && Object.hasOwn(DEVICES, value);

/** Puts onto the page what the phone app would; see `HostControls` for how to steer it. */
export function installHost(kind: HostKind): HostControls {
  const controls = installHostControls();
  const bus = new EventEmitter();
  // Bound before `bus.emit` is replaced. The new function has to call this one, since calling
  // `bus.emit` would make it call itself without end.
  const deliver = bus.emit.bind(bus);
  bus.emit = (eventType, ...payload) => {
    controls.events.push({ eventType: String(eventType), payload });
    return deliver(eventType, ...payload);
  };

  window.device = DEVICES[kind];
  window.appInfo = {
    appName: 'Private Bank',
    appVersion: '10.0.0',
    buildVersion: '1',
    packageName: 'example.bank.app',
  };
  window.zvEventBus = bus as typeof window.zvEventBus;
  // `bus.emit` is by now the recording function, so events that the services send are noted too.
  window.zvBridge = recordCalls(createHostServices(DEVICES[kind], controls, bus.emit), controls);
  window.HtmlEditor = createHtmlEditor(controls);

  installAudioPlayer(bus);
  document.addEventListener('visibilitychange', () =>
    bus.emit(document.hidden ? 'applicationDidEnterBackground' : 'applicationDidEnterForeground'),
  );
  return controls;
}

type Method = (...args: unknown[]) => unknown;

/** Notes each call and lets the controls answer or reject it in place of the service. */
function recordCalls(bridge: NativeBridge, controls: HostControls): NativeBridge {
  const recorded = Object.entries(bridge).map(([service, methods]) => {
    const entries = Object.entries(methods as Record<string, Method>).map(([method, run]) => {
      const name = `${service}.${method}`;
      const call = async (...args: unknown[]) => {
        // Read at call time, so a map that is replaced on the controls after the install still
        // takes effect.
        const { calls, answers, rejections } = controls;
        calls.push({ service, method, args });
        // A rejection wins over an answer of the same name. Both are looked up by key, not by
        // value, so an answer of `false` or `undefined` still replaces the service.
        if (name in rejections) throw rejections[name];
        return name in answers ? answers[name] : run(...args);
      };
      return [method, call];
    });
    return [service, Object.fromEntries(entries)];
  });
  return { ...(Object.fromEntries(recorded) as NativeBridge), isStandIn: true };
}
