import EventEmitter from 'eventemitter3';
import type { AppEvent, AppEventArguments, AppEventListener } from './AppEvent';

interface AppEventEmitter {
  emit<E extends AppEvent>(eventType: E, ...payload: AppEventArguments<E>): unknown;
  on<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): unknown;
  off<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): unknown;
  once<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): unknown;
  removeAllListeners(eventType: AppEvent): unknown;
}

declare global {
  interface Window {
    /** The emitter that the phone app shares with the page. */
    zvEventBus?: AppEventEmitter | null;
  }
}

/**
 * The page's one event bus. Inside the phone app it is the emitter that the host shares, so events pass both ways;
 * which emitter it is, is settled on the first use. Listeners are called before `emit` returns.
 */
export class EventBus implements AppEventEmitter {
  private static instance: EventBus | undefined;

  private constructor(private readonly emitter: AppEventEmitter) {}

  static getInstance(): EventBus {
    EventBus.instance ??= new EventBus(window.zvEventBus ?? (new EventEmitter() as AppEventEmitter));
    return EventBus.instance;
  }

  emit<E extends AppEvent>(eventType: E, ...payload: AppEventArguments<E>): void {
    this.emitter.emit(eventType, ...payload);
  }

  on<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): void {
    this.emitter.on(eventType, listener);
  }

  off<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): void {
    this.emitter.off(eventType, listener);
  }

  once<E extends AppEvent>(eventType: E, listener: AppEventListener<E>): void {
    this.emitter.once(eventType, listener);
  }

  removeAllListeners(eventType: AppEvent): void {
    this.emitter.removeAllListeners(eventType);
  }
}
