import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';

export const CustomerPreferenceOperation = { CREATE: 'CREATE', FETCH: 'FETCH' } as const;
export type CustomerPreferenceOperation =
  (typeof CustomerPreferenceOperation)[keyof typeof CustomerPreferenceOperation];

export interface CustomerPreferenceRequest {
  id: string;
  value?: string;
  operation: CustomerPreferenceOperation;
  channel?: string;
}

export interface CustomerPreference {
  id: string;
  value: string;
}

/** What the bank remembers of a client's choices, such as the version of the terms that he accepted. */
export function useCustomerPreference() {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<
    { customerPreferences?: CustomerPreference[] } | undefined,
    CustomerPreferenceRequest
  >({ endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.CUSTOMER_PREFERENCE) });

  const queryCustomerPreferences = async (
    request: CustomerPreferenceRequest,
  ): Promise<CustomerPreference[]> => (await mutateAsync(request)).data.data?.customerPreferences ?? [];

  return { queryCustomerPreferences };
}
