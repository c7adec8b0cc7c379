import { readErrorCode } from '@/services/private-bank/envelope';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';

export const ApiErrorCode = {
  /** The other market does not know this user name and password. */
  ERR_SEC_VALIDATE_USER_FAILED: 'ERR_SEC_VALIDATE_USER_FAILED',
  ERR_ADD_CIF_DUPLICATE: 'ERR_ADD_CIF_DUPLICATE',
  ERR_ADD_CIF_FULL: 'ERR_ADD_CIF_FULL',
} as const;

const apiErrorMessageKeys = new Map<string | undefined, string>([
  [ApiErrorCode.ERR_SEC_VALIDATE_USER_FAILED, 'pages.error.ERR_SEC_VALIDATE_USER_FAILED'],
]);

/** Whatever its name, it words the general failure. */
const DEFAULT_API_ERROR_MESSAGE_KEY = 'pages.error.invalidCredentials';

export function getApiErrorMessage(translate: (key: string) => string, code?: string) {
  const key = apiErrorMessageKeys.get(code) ?? DEFAULT_API_ERROR_MESSAGE_KEY;
  return { title: translate(`${key}.title`), content: translate(`${key}.content`) };
}

/** Where the envelope of a failed call may be: in an HTTP error's answer, in a refusal, in what tester mode resolves with. */
function listAnswers(error: unknown): unknown[] {
  return isFields(error) ? [error.response, error, error.data] : [];
}

/** The back end's code for a failed call; empty when it gave none. */
export function getApiErrorCode(error: unknown): string {
  return (
    listAnswers(error)
      .map(readErrorCode)
      .find((code) => code !== undefined) ?? ''
  );
}

/** The header of a refusal; empty for a failure without one. */
export function readResponseHeader(error: unknown): Readonly<Record<string, unknown>> {
  const headers = listAnswers(error).map(
    (answer) => isFields(answer) && isFields(answer.data) && answer.data.responseHeader,
  );
  return headers.find(isFields) ?? {};
}

/** The session has ended or is ending, so there is nobody to tell. A wait that it cancelled fails with no value. */
export function isSessionOver(error: unknown): boolean {
  return (
    error === undefined ||
    error instanceof StaleSessionError ||
    getApiErrorCode(error) === 'ERR_SEC_SESSION_TIMEOUT'
  );
}
