import { isFields } from '@/services/logging/describeFailure';

/** What the private-bank back end says of a call that it refused; nothing when the call failed on its way. */
export function readRefusal(failure: unknown): { errorCode: string; errorMessage: string } {
  const envelope = isFields(failure) && isFields(failure.data) ? failure.data : {};
  const { errorCode, errorMessage } = isFields(envelope.responseHeader) ? envelope.responseHeader : {};
  return { errorCode: String(errorCode ?? ''), errorMessage: String(errorMessage ?? '') };
}
