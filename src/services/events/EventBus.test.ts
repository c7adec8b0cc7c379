/*
 * Checks that the event bus adopts the host's emitter, settles on one emitter at its first use,
 * and serves mounted components through the hooks. The bus is kept in a static field of its
 * module, so the tests load the modules afresh. What the window offers before the first use
 * therefore decides which emitter a test runs on.
 */
import { renderHook } from '@testing-library/react';
import EventEmitter from 'eventemitter3';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AppEvent } from './AppEvent';

beforeEach(() => vi.resetModules());
// A host emitter left on the window would be adopted by the next test's bus.
afterEach(() => Reflect.deleteProperty(window, 'zvEventBus'));

/**
 * All three are imported after the reset, so the hooks share the fresh EventBus that the test
 * gets.
 */
async function loadBus() {
  const { EventBus } = await import('./EventBus');
  const { useSubscribeEvent } = await import('./useSubscribeEvent');
  const { useEmitEvent } = await import('./useEmitEvent');
  return { EventBus, useSubscribeEvent, emit: renderHook(() => useEmitEvent()).result.current };
}

it('shares the events with the host when the host offers its bus', async () => {
  const host = new EventEmitter();
  window.zvEventBus = host as typeof window.zvEventBus;
  const { EventBus, emit } = await loadBus();
  const heard: unknown[] = [];
  host.on('sendDataToNative', (data) => heard.push(['host', data]));
  EventBus.getInstance().on(AppEvent.UpdateUnixTimeOffset, (seconds) => heard.push(['page', seconds]));

  emit(AppEvent.SendDataToNative, '{"hasNewContentFeed":true}');
  host.emit('updateUnixTimeOffset', 12);
  expect(heard).toEqual([
    ['host', '{"hasNewContentFeed":true}'],
    ['page', 12],
  ]);
});

it('keeps the bus of its first use', async () => {
  const { EventBus, emit } = await loadBus();
  const listener = vi.fn();
  EventBus.getInstance().on(AppEvent.HideSplash, listener);
  // This comes too late: the line above has already settled the emitter, so the listener still
  // hears the emit.
  window.zvEventBus = new EventEmitter() as typeof window.zvEventBus;
  emit(AppEvent.HideSplash);
  emit(AppEvent.ZvHoldingsReady);
  expect(listener).toHaveBeenCalledTimes(1);
});

it('calls the listeners of mounted components, in the order of their mounting, once each', async () => {
  const { useSubscribeEvent, emit } = await loadBus();
  const heard: string[] = [];
  const mount = (name: string) =>
    renderHook(
      ({ draw }) =>
        useSubscribeEvent({
          eventType: AppEvent.SessionInvalidated,
          listener: () => heard.push(`${name}${draw}`),
        }),
      { initialProps: { draw: 1 } },
    );
  const first = mount('a');
  mount('b');
  emit(AppEvent.SessionInvalidated);
  // Splicing from 0 returns what was heard and empties the list for the next step.
  expect(heard.splice(0)).toEqual(['a1', 'b1']);

  first.rerender({ draw: 2 });
  emit(AppEvent.SessionInvalidated);
  // After its redraw the first component is heard with its new listener, "a2", and behind "b1": it
  // has lost its earlier place in the order.
  expect(heard.splice(0)).toEqual(['b1', 'a2']);

  first.unmount();
  emit(AppEvent.SessionInvalidated);
  expect(heard).toEqual(['b1']);
});
