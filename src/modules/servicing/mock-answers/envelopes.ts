/*
 * Wraps bodies in the response envelopes of two back ends, with a fixed nonce and timestamp, so
 * equal arguments give equal answers.
 */
import type { DxaEnvelope } from '@/services/private-bank/envelope';

const HEADER = { nonce: '3c4d5e6f708192a3b4c5d6e7f809', currentTimestamp: '2026-11-30T09:30:00.000+0800' };

/** Answers of the private-bank back end. */
export const accept = (responseBody: object = {}): DxaEnvelope => ({
  responseHeader: { status: 1, ...HEADER },
  responseBody,
});

/**
 * The extra fields are spread last, so they can replace a header field as well as add one.
 */
export const refuse = (errorCode: string, fields: object = {}): DxaEnvelope => ({
  responseHeader: { status: 0, ...HEADER, errorCode, ...fields },
  responseBody: {},
});

/** An answer of the experience back end. */
export const restAnswer = (data: unknown, fields: object = {}) => ({
  status: '1',
  data,
  currentTimestamp: HEADER.currentTimestamp,
  ...fields,
});
