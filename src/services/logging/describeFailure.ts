import { asText, isFields } from '@/services/unknownValues';

/** All that a log may say of a failure: tokens, passwords and account data travel in the rest. */
export interface FailureDescription {
  message: string;
  code?: string | number;
  status?: number;
  /** See `toLoggablePath`. */
  path?: string;
}

/** Cuts an address down to its path, without the numbers of clients and accounts in it. */
export function toLoggablePath(address: string): string {
  return address
    .replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '')
    .replace(/[?#].*$/s, '')
    .replace(/\d{4,}/g, '…');
}

const asFilledText = (value: unknown) => asText(value) || undefined;
const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Reduces anything thrown, rejected or answered to what may be logged. */
export function describeFailure(failure: unknown): FailureDescription {
  if (!isFields(failure)) return { message: asFilledText(failure) ?? 'No message' };

  const response = isFields(failure.response) ? failure.response : failure;
  const request = [failure.config, response.config].find(isFields);
  const code = asFilledText(failure.code) ?? asNumber(failure.code);
  const status = asNumber(failure.status) ?? asNumber(response.status);
  const address =
    asFilledText(request?.url) ?? asFilledText(failure.url) ?? asFilledText(failure.responseURL);
  return {
    message: asFilledText(failure.message) ?? asFilledText(failure.statusText) ?? 'No message',
    ...(code !== undefined && { code }),
    ...(status !== undefined && { status }),
    ...(address !== undefined && { path: toLoggablePath(address) }),
  };
}
