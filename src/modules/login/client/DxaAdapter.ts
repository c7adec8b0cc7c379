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
import { isFields } from '@/services/logging/describeFailure';
import { useTesterModeStore } from '../stores/useTesterModeStore';
import { type DxaEnvelope, DxaResponseStatus, type DxaResult, normalizeDxaResponse } from './envelope';
import { answerWith, findTesterMock } from './testerMocks';
import { type DxaRequestHeader, useDxaRequestHeaderStore } from './useDxaRequestHeaderStore';

const SESSION_TIMEOUT = 'ERR_SEC_SESSION_TIMEOUT';

/** Speaks with the private-bank back end: its envelope, its rotating nonce, its session time-out. */
export class DxaAdapter extends BaseRestAdapter implements RestAdapterContract {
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
    if (envelope.responseHeader.nonce) {
      useDxaRequestHeaderStore.getState().setNonce(envelope.responseHeader.nonce);
    }
    return normalizeDxaResponse(envelope);
  }

  /** The back end's code; empty for a failure without an answer in its form. Ends the session when it has run out. */
  extractError(failure: unknown): RestError {
    const errorCode = isEnvelopeAnswer(failure) ? failure.data.responseHeader.errorCode : undefined;
    if (errorCode === SESSION_TIMEOUT) {
      leaveSession();
    }
    return { code: errorCode, description: errorCode };
  }

  getRequestHeader(): DxaRequestHeader {
    return useDxaRequestHeaderStore.getState().getRequestHeader();
  }
}

function isEnvelopeAnswer(answer: unknown): answer is { data: DxaEnvelope } {
  return isFields(answer) && isFields(answer.data) && isFields(answer.data.responseHeader);
}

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
