import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { act } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useModularMaintenance } from '@/modules/shared/log-in/useModularMaintenance';
import { useMaintenanceStore } from '@/services/navigation/useMaintenanceStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useDxaCustomerProfile } from './useDxaCustomerProfile';

const useFetches = () => ({ ...useModularMaintenance(), ...useDxaCustomerProfile() });
const ON = { enableModularMaintenance: { value: 'Y' }, enableCustomerProfile: { value: 'Y' } };

async function fetchAll(steps: Parameters<typeof fakeBackEnd>, config = ON) {
  const sent = fakeBackEnd(...steps);
  const page = renderInLogin(useFetches, config);
  await act(async () => {
    await page.current.app.fetchModularMaintenanceList();
    await page.current.app.fetchCustomerProfile();
  });
  return sent.map(({ url }) => url);
}

it('prepares the landing; what fails or is empty changes nothing', async () => {
  const closed = { featureEndpoint: '/landing/holdings', startDateSecond: 1, endDateSecond: 2 };
  const profile = restAccepted({ icmProfileId: '1000000000118091' });
  const paths = await fetchAll([restAccepted({ modularMaintenanceList: [closed] }), profile]);
  expect(paths).toEqual(['/exp/security/modular-maintenance/fetch', '/exp/security/customer-profile/fetch']);

  await fetchAll([restAccepted({ modularMaintenanceList: [] }), restAccepted({})]);
  await fetchAll([{ status: 500 }, restAccepted()]);
  expect(useMaintenanceStore.getState().maintenanceList).toEqual({ '/landing/holdings': closed });
  expect(sessionStorage.getItem('customeranalyticsid')).toBe('1000000000118091');
  expect(useRestRequestHeaderStore.getState().restRequestHeader.icmId).toBeUndefined();

  const off = { enableModularMaintenance: { value: 'N' }, enableCustomerProfile: { value: 'N' } };
  expect(await fetchAll([], off)).toEqual([]);
});
