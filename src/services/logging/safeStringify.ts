import { isFields } from '@/services/unknownValues';
import { describeFailure } from './describeFailure';

/** Errors, requests and answers of any HTTP client, told by their shape. */
function isFailureOrHttp(value: unknown): boolean {
  if (!isFields(value)) return false;
  if (value instanceof Error || 'responseURL' in value) return true;
  const isMessage = isFields(value.headers) && ('status' in value || 'url' in value || 'method' in value);
  return isMessage || isFailureOrHttp(value.config);
}

/**
 * The JSON text of a value for the logs. Errors, requests and answers inside it, at any depth, are reduced to
 * what may be logged of them. Empty when the value can't be written, undefined when there is none.
 */
export function safeStringify(value: unknown): string | undefined {
  try {
    return JSON.stringify(value, function (this: Record<string, unknown>, key, json: unknown) {
      // The value itself, since an error that writes itself as JSON brings its whole request along.
      const original = this[key];
      return isFailureOrHttp(original) ? describeFailure(original) : json;
    });
  } catch {
    return '';
  }
}
