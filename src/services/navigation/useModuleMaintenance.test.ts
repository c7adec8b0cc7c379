import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AppEvent } from '../events/AppEvent';
import { EventBus } from '../events/EventBus';
import { useAppContextStore } from '../session/useAppContext';
import { type MaintenanceList, useMaintenanceStore } from './useMaintenanceStore';
import { checkMaintenance } from './useModuleMaintenance';

const NOW = 1_800_000_000;
const SSO = '/landing/common/sso?targetSystem=trading&targetFunction=buy';
const onMaintenance = vi.fn();

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 + 999 });
  const window = { startDateSecond: NOW - 1800, endDateSecond: NOW + 1800 };
  useMaintenanceStore
    .getState()
    .setMaintenanceList(
      Object.fromEntries(
        ['/landing/payment', SSO].map((key) => [key, { featureEndpoint: key, header: key, ...window }]),
      ),
    );
  onMaintenance.mockReset();
  EventBus.getInstance().on(AppEvent.ModuleUnderMaintenance, onMaintenance);
});

afterEach(() => {
  vi.useRealTimers();
  EventBus.getInstance().off(AppEvent.ModuleUnderMaintenance, onMaintenance);
});

it.each([
  ['/landing/payment?id=1', 0, true],
  ['/landing/payment', 1799, true],
  ['/landing/payment', 1800, false],
  ['/landing/payment', -1800, true],
  ['/landing/payment', -1801, false],
  ['/landing/payment/detail', 0, false],
  [`${SSO}&amount=5`, 0, true],
  ['/landing/common/sso?targetSystem=trading&targetFunction=sell', 0, false],
])('%s with the server %i s ahead is closed: %s', (path, unixTimeOffset, expected) => {
  useAppContextStore.getState().setAppContext({ unixTimeOffset });
  expect(checkMaintenance(path)).toBe(expected);
  expect(onMaintenance).toHaveBeenCalledTimes(expected ? 1 : 0);
});

it('can ask without raising the dialog, and keeps the record for it', () => {
  useAppContextStore.getState().resetAppContext();
  expect(checkMaintenance('/landing/payment', false)).toBe(true);
  expect(onMaintenance).not.toHaveBeenCalled();
  expect(useMaintenanceStore.getState().getMaintenanceModule()?.header).toBe('/landing/payment');
});

it('never locks the client out for a malformed list', () => {
  useMaintenanceStore
    .getState()
    .setMaintenanceList({ '/landing/payment': 'closed' } as unknown as MaintenanceList);
  expect(checkMaintenance('/landing/payment')).toBe(false);
});
