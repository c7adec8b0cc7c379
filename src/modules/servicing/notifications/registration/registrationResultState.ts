import { RegistrationSource } from '../../stores/useCommunicationHubStore';

export const RegistrationResultState = {
  ERROR: 'ERROR',
  /** Soft token and inbox. */
  SUCCESS_ALL: 'SUCCESS_ALL',
  /** The soft token alone. */
  SUCCESS_ST: 'SUCCESS_ST',
  SUCCESS_INBOX: 'SUCCESS_INBOX',
} as const;
export type RegistrationResultState = (typeof RegistrationResultState)[keyof typeof RegistrationResultState];

export interface RegistrationOutcome {
  source: RegistrationSource | '';
  isError: boolean;
  /** The client did not register for notices on this journey. */
  skipInbox: boolean;
}

export function getRegistrationResultState({
  source,
  isError,
  skipInbox,
}: RegistrationOutcome): RegistrationResultState {
  if (isError) return RegistrationResultState.ERROR;
  if (source === RegistrationSource.SOFT_TOKEN_RELOGIN) {
    return skipInbox ? RegistrationResultState.SUCCESS_ST : RegistrationResultState.SUCCESS_ALL;
  }
  return skipInbox ? RegistrationResultState.SUCCESS_ALL : RegistrationResultState.SUCCESS_INBOX;
}
