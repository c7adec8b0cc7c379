/** How the log-in says that a password has expired or will; the legacy context holds it. */
export const ExpirationType = {
  FORCE: 'force',
  BANNER: 'banner',
  REMINDER_WITH_DELAY: 'reminder-with-delay',
  DEFAULT: '',
} as const;
export type ExpirationType = (typeof ExpirationType)[keyof typeof ExpirationType];

/** How a change ended. */
export const ChangeCredentialCompleteType = {
  /** The client went back although the password had to be changed. */
  FORCE_BACK: 'force-back',
  BACK: 'back',
  SUCCESS: 'success',
  DEFAULT: '',
  /** Only the caller hears this; the store never holds it. */
  RE_LOGIN_REQUIRED: 're-login-required',
} as const;
export type ChangeCredentialCompleteType =
  (typeof ChangeCredentialCompleteType)[keyof typeof ChangeCredentialCompleteType];

export type CredentialType = 'password' | 'username';

/** The message of a failure of our own; the client reads the general text. */
export const GENERAL_EXCEPTION = 'GENERAL_EXCEPTION';
