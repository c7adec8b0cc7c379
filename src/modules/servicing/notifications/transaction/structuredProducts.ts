/*
 * Holds what differs between the events of structured products: heading, badge, subject and second
 * date. An event code is looked up without regard to case, and the settings found then shape the
 * title and the date card. The term fields depend on the payload instead, because long levels need
 * a full row.
 */
import type { DetailField, TransactionField, TransactionPayload } from './TransactionPayload';

export interface StructuredProductConfig {
  mainHeader: string;
  /** Empty for no badge. */
  badgeLabel: string;
  /**
   * Label and key are separate: a matured product shows "Maturity Date" but still reads
   * knockOutDate.
   */
  secondDateLabel: string;
  secondDateKey: TransactionField;
  isKnockedOut?: boolean;
}

/**
 * Serves unknown and missing codes too, so a new event shows a knock-out date and no badge.
 */
const defaultStructuredProductConfig: StructuredProductConfig = {
  mainHeader: 'Equity Linked Structured Products',
  badgeLabel: '',
  secondDateLabel: 'Knock Out Date',
  secondDateKey: 'knockOutDate',
};

const matured = {
  ...defaultStructuredProductConfig,
  badgeLabel: 'Share Delivery',
  secondDateLabel: 'Maturity Date',
};
const knockedOut = { ...defaultStructuredProductConfig, badgeLabel: 'Knocked Out', isKnockedOut: true };

const structuredProductConfigByCode: Readonly<Record<string, StructuredProductConfig>> = {
  LCT_AQ_M: matured,
  LCT_DQ_M: matured,
  LCT_AQ_KO: knockedOut,
  LCT_DQ_KO: knockedOut,
};

/**
 * Subjects by event, under upper-case codes. An event missing here takes its subject from the
 * answer's band.
 */
export const structuredProductLabels: Readonly<Record<string, string>> = {
  LCT_AQ_M: 'Accumulator - Indicative Maturity',
  LCT_DQ_M: 'Decumulator - Indicative Maturity',
  LCT_AQ_KO: 'Accumulator - Indicative Knock Out',
  LCT_DQ_KO: 'Decumulator - Indicative Knock Out',
};

export function getStructuredProductConfig(code?: string): StructuredProductConfig {
  return structuredProductConfigByCode[code?.toUpperCase() ?? ''] ?? defaultStructuredProductConfig;
}

/** `config` is given for a structured product only. */
export function composeDetailTitle(config: StructuredProductConfig | undefined, subject = ''): string {
  // Leaves out an empty part, so an order, which has no settings, gets its bare subject without a
  // dash.
  return [config?.mainHeader, subject].filter(Boolean).join(' - ');
}

/**
 * Ten characters still fit half a row: "USD 27.155" does, "USD 127.155" with eleven takes the full
 * one.
 */
const isLong = (level: string | undefined) => (level?.trim().length ?? 0) > 10;

/**
 * The keys don't depend on the levels, which lets readTransactionPayload call this with an empty
 * payload just to learn them.
 */
export function getProductTermFields({ strikeLevel, koLevel }: TransactionPayload): DetailField[] {
  return [
    { key: 'instrument', label: 'Instrument', fullWidth: true },
    { key: 'referenceNumber', label: 'Reference Number', fullWidth: true },
    { key: 'portfolio', label: 'Portfolio' },
    { key: 'tenor', label: 'Tenor(m)' },
    { key: 'currency', label: 'Currency' },
    { key: 'strikeLevel', label: 'Strike Level', fullWidth: isLong(strikeLevel) },
    { key: 'koLevel', label: 'KO Level', fullWidth: isLong(koLevel) },
    { key: 'sharesPerDay', label: 'Shares per Day' },
    { key: 'rollOverPricing', label: 'Rollover Pricing', fullWidth: true, conditional: true },
  ];
}

export function getProductDateFields(config: StructuredProductConfig): DetailField[] {
  return [
    { key: 'tradeDate', label: 'Trade Date' },
    { key: config.secondDateKey, label: config.secondDateLabel },
  ];
}
