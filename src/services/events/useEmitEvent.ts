/*
 * Hands components one module-level emit function, so its identity stays stable between renders.
 */
import type { AppEvent, AppEventArguments } from './AppEvent';
import { EventBus } from './EventBus';

function emit<E extends AppEvent>(eventType: E, ...payload: AppEventArguments<E>): void {
  EventBus.getInstance().emit(eventType, ...payload);
}

export const useEmitEvent = () => emit;
