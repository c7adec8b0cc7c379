/*
 * Builds successful and refused answers in the private-bank envelope, and adapts a tester-mode
 * table to the mock environment, so that one set of answers can serve both.
 */
import type { MockConfig, MockHandler } from '@/services/mock/records';
import { type DxaEnvelope, DxaResponseStatus } from './envelope';
import type { TesterMockTable } from './testerMocks';

export const MOCK_TIMESTAMP = '2026-11-30T09:30:00.000+0800';

const HEADER = { nonce: '3c4d5e6f708192a3b4c5d6e7f809', currentTimestamp: MOCK_TIMESTAMP };

export const accept = <Body extends object>(responseBody: Body): DxaEnvelope<Body> => ({
  responseHeader: { status: DxaResponseStatus.SUCCESS, ...HEADER },
  responseBody,
});

/**
 * `fields` are spread last, so they can add to the header or replace its code, nonce or status.
 */
export const refuse = (errorCode: string, fields: object = {}): DxaEnvelope => ({
  responseHeader: { status: DxaResponseStatus.FAILURE, ...HEADER, errorCode, ...fields },
  responseBody: {},
});

/** The operation's own body in the JSON text of a request. */
export function readRequest<Request>(requestText: string): Request {
  return JSON.parse(requestText).requestBody;
}

/** Lets the mock environment answer as tester mode does. */
export function toMockConfig(table: TesterMockTable): MockConfig {
  // A tester answer takes only the request's JSON text, so the mock store is not passed on.
  return Object.fromEntries(
    Object.entries(table).map(([path, answer]): [string, MockHandler] => [
      path,
      (_store, { requestBody }) => answer(requestBody),
    ]),
  );
}
