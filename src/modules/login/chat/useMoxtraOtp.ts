import { DxaResponseStatus } from '@/services/private-bank/envelope';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import {
  type DxaRequestHeader,
  useDxaRequestHeaderStore,
} from '@/services/private-bank/useDxaRequestHeaderStore';
import { asText, isFields } from '@/services/unknownValues';
import { DXA_API_PATHS } from '../api';
import { readOtpErrorCode } from '../one-time-password/otpFailure';
import type { RelvoTransaction } from './relvo2FACheck';

type OtpHeader = Required<Pick<DxaRequestHeader, 'otpId' | 'otpToken'>>;

/** Asks for a new code. */
const EMPTY_OTP_HEADER: OtpHeader = { otpId: '', otpToken: '' };

export interface MoxtraOtpAnswer {
  isAccepted: boolean;
  /** In upper case; "SUCCESS" when the transaction needs no code. */
  type: string;
  errorCode: string;
  /** The code that was sent to the client, and where it went. */
  otpId: string;
  maskedMobileNumber: string;
  maskedEmailId: string;
}

/** Reads an answer and a refusal alike; the envelope of an answer lies one level deeper. */
function readAnswer(answer: unknown): MoxtraOtpAnswer {
  const data = isFields(answer) && isFields(answer.data) ? answer.data : {};
  const envelope = isFields(data.data) ? data.data : data;
  const header = isFields(envelope.responseHeader) ? envelope.responseHeader : {};
  const body = isFields(envelope.responseBody) ? envelope.responseBody : {};
  return {
    isAccepted: header.status === DxaResponseStatus.SUCCESS,
    type: asText(body.type).toUpperCase(),
    errorCode: asText(header.errorCode),
    otpId: asText(header.otpId),
    maskedMobileNumber: asText(header.maskedMobileNumber),
    maskedEmailId: asText(header.maskedEmailId),
  };
}

/** Asks the back end about a transaction of the chat: without a code whether it needs one, with a code whether it is right. */
export function useMoxtraOtp() {
  const { mutateAsync, isLoading } = useDxaMutation<unknown, RelvoTransaction>({
    endpoint: DXA_API_PATHS.MOXTRA_OTP,
  });

  /** Never rejects: a failure without an answer gives one without a code. */
  const askMoxtraOtp = async (
    { binderId, requestId }: RelvoTransaction,
    code = EMPTY_OTP_HEADER,
  ): Promise<MoxtraOtpAnswer> => {
    const { updateRequestHeader, removeOtp } = useDxaRequestHeaderStore.getState();
    updateRequestHeader(code);
    try {
      return readAnswer(await mutateAsync({ binderId, requestId }));
    } catch (failure) {
      return { ...readAnswer(failure), errorCode: readOtpErrorCode(failure) ?? '' };
    } finally {
      removeOtp();
    }
  };

  return { askMoxtraOtp, isAsking: isLoading };
}
