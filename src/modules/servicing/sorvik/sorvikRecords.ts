import type { EncryptionKey } from '../credentials/useChangePasswordSubmit';
import { SERVICING_HOME } from '../paths';

export const SorvikRoutes = {
  HOME_SERVICING: SERVICING_HOME,
  CONNECT: '/sorvik/connect',
  CONNECT_SUCCESS: '/sorvik/connect/success',
  DISCONNECT_SUCCESS: '/sorvik/disconnect/success',
} as const;

export const SorvikFlag = { Yes: 'Y', No: 'N', EmptyState: '' } as const;

export interface SorvikCountry {
  countryCode: string;
  countryDesc?: string;
}

/** A market that the back end does not name goes by its code. */
export const getCountryName = ({ countryCode, countryDesc }: SorvikCountry) => countryDesc || countryCode;

export interface LinkedAccount {
  accountDescription?: string;
  /** Masked by the back end. */
  accountNumber?: string;
  currencyCode?: string;
  availableBalance?: number;
}

export interface LinkedMarket extends SorvikCountry {
  accountList?: readonly LinkedAccount[];
}

/** How a market wants the credentials of its online banking sent. */
export interface SorvikInitResult extends EncryptionKey {
  e2EEEnabled?: string;
  userIdHash?: string;
  keyAlias?: string;
}

export interface AddSorvikRequest {
  country: string;
  username: string;
  password: string;
  termsAcceptance: boolean;
  e2EEEnabled: string;
  keyAlias: string;
  securityNonce: string;
}
