import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { HttpInstanceRegistry } from '@/services/http/HttpInstanceRegistry';

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

/** An answer, what leads to one, or the code of a transport failure. */
type Step = Answer | string | (() => Answer | Promise<Answer>);

interface SentRequest {
  url: string;
  headers: Record<string, unknown>;
  body: string | undefined;
  isBrokenOff: () => boolean;
}

async function answer(step: Step | undefined, config: InternalAxiosRequestConfig): Promise<AxiosResponse> {
  if (!step || typeof step === 'string') {
    throw new AxiosError('No answer', step ?? AxiosError.ERR_NETWORK, config);
  }
  const { status = 200, headers = {}, body } = typeof step === 'function' ? await step() : step;
  const response = { status, headers, config, data: JSON.stringify(body), statusText: '' };
  if (!config.validateStatus?.(status)) {
    throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, config, undefined, response);
  }
  return response;
}

/** Takes the place of the network and answers in turn. Gives the list of what was sent. */
export function fakeBackEnd(...steps: Step[]): SentRequest[] {
  const sent: SentRequest[] = [];
  const adapter = (config: InternalAxiosRequestConfig) => {
    sent.push({
      url: `${config.baseURL}${config.url}`,
      headers: config.headers.toJSON(),
      body: config.data,
      isBrokenOff: () => config.signal?.aborted ?? false,
    });
    return answer(steps.shift(), config);
  };
  HttpInstanceRegistry.getCommonInstance('').defaults.adapter = adapter;
  HttpInstanceRegistry.getAssetInstance('').defaults.adapter = adapter;
  return sent;
}

/** A step whose answer comes only when `arrive` is called. */
export function lateAnswer() {
  let arrive: (answer: Answer) => void = () => {};
  const wait = new Promise<Answer>((resolve) => {
    arrive = resolve;
  });
  return { step: () => wait, arrive };
}

/** Answers of the private-bank back end. */
export const accepted = (responseBody: object = {}, headers: Record<string, string> = {}) => ({
  headers,
  body: { responseHeader: { status: 1 }, responseBody },
});

export const refused = (errorCode?: string, errorMessage?: string) => ({
  body: { responseHeader: { status: 0, errorCode, errorMessage }, responseBody: {} },
});

/** Answers of the experience back end. */
export const restAccepted = (data?: unknown, headers: Record<string, string> = {}) => ({
  headers,
  body: { status: '1', data },
});

export const restRefused = (error?: object) => ({ body: { status: '0', error } });

/** The operations that were called, in order. */
export const getPaths = (sent: readonly SentRequest[]) => sent.map(({ url }) => url.split('?')[0]);

/** The calls of the private-bank back end, in order: each one's operation and its own body. */
export const listCalls = (sent: readonly SentRequest[]) =>
  sent.map(({ url, body }) => [url.split('?')[0], JSON.parse(body ?? '{}').requestBody]);
