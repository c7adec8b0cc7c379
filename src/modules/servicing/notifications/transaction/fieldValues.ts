/*
 * Turns payload values into the text on the page. fillFields first drops conditional fields
 * without a value, then writes out the rest, with portfolios split into booking centre and number.
 */
import type { DetailField, TransactionPayload } from './TransactionPayload';

const EMPTY_FIELD_VALUE = '–';

type Value = string | undefined;

/**
 * Only an absent value gets the dash; a blank one is trimmed to an empty text.
 */
const formatFieldValue = (value: Value): string => value?.trim() ?? EMPTY_FIELD_VALUE;

/** The letters before a portfolio's number name its booking centre. */
function splitBookingCentre(text: string): { number: string; bookingCentre: string } | undefined {
  // Needs letters followed by a non-letter: "xy1234-5" gives XY and 1234-5, while "ABC" and
  // "1234-5" don't match and stay whole.
  const [, letters, number] = /^([a-z]+)([^a-z].*)$/is.exec(text) ?? [];
  return letters && number ? { number, bookingCentre: letters.toUpperCase() } : undefined;
}

function formatPortfolioNumber(portfolio: Value): string {
  const text = portfolio?.trim() || EMPTY_FIELD_VALUE;
  return splitBookingCentre(text)?.number ?? text;
}

export function formatPortfolioWithCentre(portfolio: Value): string {
  const text = portfolio?.trim() || EMPTY_FIELD_VALUE;
  const parts = splitBookingCentre(text);
  return parts ? `${parts.number} (${parts.bookingCentre})` : text;
}

/**
 * STOP LOSS with the second value SELL becomes "STOP LOSS/SELL". Without a second value there is
 * no slash.
 */
function readValue({ key, secondaryKey }: DetailField, payload: TransactionPayload): string {
  const value = key === 'portfolio' ? formatPortfolioNumber(payload[key]) : formatFieldValue(payload[key]);
  const second = secondaryKey && payload[secondaryKey];
  return second ? `${value}/${formatFieldValue(second)}` : value;
}

export type DetailCell = DetailField & { value: string };

/** The fields that show, each with its text. */
export function fillFields(fields: readonly DetailField[], payload: TransactionPayload): DetailCell[] {
  return fields
    .filter(({ key, conditional }) => !conditional || payload[key]?.trim())
    .map((field) => ({ ...field, value: readValue(field, payload) }));
}
