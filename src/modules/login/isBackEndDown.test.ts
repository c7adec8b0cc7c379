/*
 * Checks which failures count as a back end that is down, with answers by status and Axios errors
 * that have only a code.
 */
import { AxiosError, AxiosHeaders, type AxiosResponse } from 'axios';
import { expect, it } from 'vitest';
import { isBackEndDown } from './isBackEndDown';

/**
 * Carries a response, so the status decides. The time-out, lost connection and cancelled call have
 * none, and there the code decides.
 */
const answered = (status: number): AxiosError => {
  const config = { headers: new AxiosHeaders() };
  const response: AxiosResponse = { status, config, data: {}, headers: {}, statusText: '' };
  return new AxiosError('', undefined, config, undefined, response);
};

it.each([
  ['a failing server', answered(503), true],
  ['a refusal', answered(400), false],
  ['a time-out', new AxiosError('', AxiosError.ECONNABORTED), true],
  ['a lost connection', new AxiosError('', AxiosError.ERR_NETWORK), true],
  ['a cancelled call', new AxiosError('', AxiosError.ERR_CANCELED), false],
  ['a refusal in the answer', { data: { status: '0' } }, false],
])('%s', (_, failure, isDown) => {
  expect(isBackEndDown(failure)).toBe(isDown);
});
