import { restrictedTokens } from '@/modules/shared/change-credential/restrictedTokens';

export const USERNAME_MIN_LENGTH = 8;
export const USERNAME_MAX_LENGTH = 16;
const USERNAME_PATTERN = /^\w+$/;

const { userNameRestrict } = restrictedTokens.language.en.data;

/** The rules of a new user name in the order in which they are told; each with the key of its text. */
const faults = [
  [
    'pages.account-modification.usernameRestrictedValidation',
    (userName: string) => userNameRestrict.includes(userName),
  ],
  ['pages.validationMessage.requiredField', (userName: string) => userName === ''],
  [
    'pages.account-modification.usernameLengthValidation',
    ({ length }: string) => length < USERNAME_MIN_LENGTH || length > USERNAME_MAX_LENGTH,
  ],
  [
    'pages.account-modification.usernameAlphanumericValidation',
    (userName: string) => !USERNAME_PATTERN.test(userName),
  ],
] as const;

/** The first thing that is wrong with a new user name, as the key of the text that says so. */
export function findUserNameFault(userName: string): string | undefined {
  return faults.find(([, isAtFault]) => isAtFault(userName))?.[0];
}
