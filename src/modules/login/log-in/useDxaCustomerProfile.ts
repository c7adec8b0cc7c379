import { CUSTOMER_ANALYTICS_ID } from '@/analytics/AnalyticsConstants';
import { safeSessionStorage } from '@/services/browserStorage';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { useRestContext } from '@/services/session/useRestContext';
import { type CustomerProfileResponse, DXA_API_PATHS, DXA_BASE_PATH } from '../api';

export function useDxaCustomerProfile() {
  const { getPath } = useApiPath();
  const { isConfigEnabled } = useConfig();
  const { updateRestContext } = useRestContext();
  const { mutateAsync } = useRestPost<CustomerProfileResponse | undefined, object>({
    endpoint: getPath(DXA_BASE_PATH.SECURITY, DXA_API_PATHS.CUSTOMER_PROFILE),
  });

  /** Never rejects: analytics can do without. */
  const fetchCustomerProfile = async (): Promise<void> => {
    if (!isConfigEnabled(ModuleName.LOGIN, 'enableCustomerProfile')) return;
    try {
      const icmId = (await mutateAsync({})).data.data?.icmProfileId;
      if (!icmId) return;
      updateRestContext({ icmId });
      safeSessionStorage.setItem(CUSTOMER_ANALYTICS_ID, icmId);
    } catch {
      // The application's own handlers have seen the failure.
    }
  };

  return { fetchCustomerProfile };
}
