/*
 * Supplies canned answers for the configure and disable operations, keyed by the same joined paths
 * that the real calls use. Only the TW market answers both; VN has no entry for disabling.
 */
import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { BASE_PATH, SHARED_API_PATHS } from '../api';

const CONFIGURE = BASE_PATH.SECURITY + SHARED_API_PATHS.BIOMETRIC_REGISTER;
const DISABLE = BASE_PATH.SECURITY + SHARED_API_PATHS.BIOMETRIC_DISABLE;

const device = { userId: 'mock_user_id', identifier: 'mock_identifier', status: 'mock_status' };

/**
 * Being a function, it builds a new answer for each request, with the shared device fields and a
 * log-in token.
 */
const configured = () => ({
  status: '1',
  data: {
    preLogin: {
      ...device,
      key: 'mock_login_token',
      createdDate: '2025-03-07T10:03:00',
      createdBy: 'mock_created_by',
      updatedDate: '2025-03-07T10:05:00',
      updatedBy: 'mock_updated_by',
    },
  },
});

/** What the mock environment answers when a device is enrolled for biometric log-in, or no longer. */
export const biometricMocks: Partial<Record<Market, MockConfig>> = {
  [Market.TW]: { [CONFIGURE]: configured, [DISABLE]: () => ({ status: '1', data: { preLogin: device } }) },
  [Market.VN]: { [CONFIGURE]: configured },
};
