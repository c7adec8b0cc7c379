/*
 * Checks which session event each hook emits for an error code and whether the returning-customer
 * flag survives. Listeners on the shared `EventBus` note the events in `emitted`, which starts
 * empty for each row.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { deploymentSettings } from '@/services/settings';
import { useCfcaError } from './useCfcaError';
import { useSoftTokenError } from './useSoftTokenError';

const FLAG = deploymentSettings.returningCustomerKey;
const EVENTS = [AppEvent.SessionInvalidated, AppEvent.ForceRedirectLogin, AppEvent.LogoutAction] as const;
let emitted: string[];
/**
 * Kept in a list because `off` needs the very functions that `on` was given. They read `emitted`
 * when called, so they write to the fresh array of each test.
 */
const listeners = EVENTS.map((event) => [event, () => emitted.push(event)] as const);

beforeEach(() => {
  emitted = [];
  localStorage.setItem(FLAG, 'Y');
  for (const [event, listener] of listeners) EventBus.getInstance().on(event, listener);
});
afterEach(() => {
  for (const [event, listener] of listeners) EventBus.getInstance().off(event, listener);
});

// A code that belongs to the other hook, or none at all, must emit nothing. Only a disabled soft
// token removes the flag.
it.each([
  [useSoftTokenError, 'ERR_SEC_SESSION_TIMEOUT', [AppEvent.SessionInvalidated], 'Y'],
  [useSoftTokenError, 'ERR_SOFT_TOKEN_PIN_LOCKED', [AppEvent.ForceRedirectLogin], 'Y'],
  [useSoftTokenError, 'ERR_SOFT_TOKEN_DISABLED', [AppEvent.LogoutAction], null],
  [useSoftTokenError, 'ERR_CFCA_DISABLED', [], 'Y'],
  [useSoftTokenError, undefined, [], 'Y'],
  [useCfcaError, 'ERR_CFCA_PIN_LOCKED', [AppEvent.ForceRedirectLogin], 'Y'],
  [useCfcaError, 'ERR_CFCA_DISABLED', [AppEvent.LogoutAction], 'Y'],
  [useCfcaError, 'ERR_SOFT_TOKEN_DISABLED', [], 'Y'],
])('%o ends the session as %s asks', (useError, code, events, flag) => {
  renderHook(useError).result.current.handleError(code);
  expect(emitted).toEqual(events);
  expect(localStorage.getItem(FLAG)).toBe(flag);
});
