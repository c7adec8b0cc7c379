import type { AxiosResponse } from 'axios';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { BaseRestAdapter } from '@/services/http/BaseRestAdapter';
import {
  type RestAdapterContract,
  type RestCall,
  type RestError,
  type RestRequestConfig,
  ServiceError,
  type TransformedRequest,
  UNREADABLE_ANSWER,
} from '@/services/http/records';
import { isFields } from '@/services/unknownValues';
import {
  type DxaEnvelope,
  DxaResponseStatus,
  type DxaResult,
  normalizeDxaResponse,
  readErrorCode,
} from './envelope';
import { answerWith, findTesterMock } from './testerMocks';
import { type DxaRequestHeader, useDxaRequestHeaderStore } from './useDxaRequestHeaderStore';
import { useTesterModeStore } from './useTesterModeStore';

const SESSION_TIMEOUT = 'ERR_SEC_SESSION_TIMEOUT';

/** Speaks with the private-bank back end: its envelope, its rotating nonce, its session time-out. */
class DxaAdapter extends BaseRestAdapter implements RestAdapterContract {
  readonly type = 'DXA';

  transformRequest(body: unknown, { endpoint }: RestCall): TransformedRequest {
    const requestHeader = this.getRequestHeader();
    return {
      payload: { requestHeader, requestBody: body ?? {} },
      headers: { ...requestHeader },
      config: useTesterModeStore.getState().isTesterMode ? toTesterConfig(endpoint) : undefined,
    };
  }

  validateResponse(response: AxiosResponse): void {
    if (!this.isHttpSuccess(response.status)) {
      throw new ServiceError('HTTP_ERROR');
    }
    if (readEnvelope(response).responseHeader.status !== DxaResponseStatus.SUCCESS) {
      throw response;
    }
  }

  transformResponse(response: AxiosResponse): DxaResult {
    const envelope = readEnvelope(response);
    const { nonce } = envelope.responseHeader;
    // What was asked in another session, or before this one began, is of no use to it. Before a log-in both are empty.
    if (nonce && readSessionNonce(response) === this.getRequestHeader().sessionNonce) {
      useDxaRequestHeaderStore.getState().setNonce(nonce);
    }
    return normalizeDxaResponse(envelope);
  }

  /**
   * The back end's code; empty for a failure without an answer in its form. A session that has run out ends, but not
   * by a late answer to an earlier one, nor by the answer to its log-out: whoever logs out is led on already.
   */
  extractError(failure: unknown): RestError {
    const errorCode = readErrorCode(failure);
    const isPresent = readSessionNonce(failure) === this.getRequestHeader().sessionNonce;
    if (errorCode === SESSION_TIMEOUT && isPresent && !isLogOut(failure)) leaveSession();
    return { code: errorCode, description: errorCode };
  }

  getRequestHeader(): DxaRequestHeader {
    return useDxaRequestHeaderStore.getState().getRequestHeader();
  }
}

function isEnvelopeAnswer(answer: unknown): answer is { data: DxaEnvelope } {
  return isFields(answer) && isFields(answer.data) && isFields(answer.data.responseHeader);
}

/** The session that asked for an answer. */
function readSessionNonce(answer: unknown): string {
  const config = isFields(answer) && isFields(answer.config) ? answer.config : {};
  return isFields(config.headers) ? String(config.headers.sessionNonce ?? '') : '';
}

const isLogOut = (answer: unknown): boolean =>
  isFields(answer) && isFields(answer.config) && String(answer.config.url).includes('/security/logout');

function readEnvelope(response: AxiosResponse): DxaEnvelope {
  if (!isEnvelopeAnswer(response)) {
    throw new ServiceError(UNREADABLE_ANSWER);
  }
  return response.data;
}

/** Settled when a request is built: its answer is taken as it comes, even if tester mode ends in between. */
function toTesterConfig(endpoint: string): RestRequestConfig {
  const mock = findTesterMock(endpoint);
  return { skipDataStatusCheck: true, ...(mock && { adapter: answerWith(mock) }) };
}

function leaveSession(): void {
  if (isInsidePhoneApp()) {
    EventBus.getInstance().emit(AppEvent.SessionInvalidated);
  } else {
    window.location.hash = '/logout?type=sessionInvalid';
  }
}

/** The one adapter of the application's private-bank calls. */
export const dxaAdapter = new DxaAdapter();
