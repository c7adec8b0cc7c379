import type { Locale } from '@/services/environment/environment';
import { type ShortLink, useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';

/** Title and text of a dialog; both may be HTML. */
export interface BlockerText {
  title?: string;
  message?: string;
}

export type ByLocale<Value> = Partial<Record<Locale, Value>>;

export interface TermsDocument {
  title: string;
  /** A text like a date, such as "20250318". */
  version: string;
  url: string;
  type?: 'pdf';
}

/** Documents by feature ("relvo", "PP") and language. */
export type Terms = Readonly<Record<string, ByLocale<TermsDocument>>>;

/** What the back end sets for the whole app before anybody has logged in. */
export interface SystemPreferences {
  tnc?: Terms;
  shortLinks?: ShortLink[];
  forceUpgrade?: { minVersion?: string; messages?: ByLocale<BlockerText> };
  maintenanceMode?: {
    enabled?: boolean;
    /** Unix time in seconds. */
    startDate?: number;
    endDate?: number;
    messages?: ByLocale<BlockerText>;
  };
  importantNotice?: {
    version?: string;
    enabled?: boolean;
    messages?: ByLocale<BlockerText & { moreLink?: string }>;
  };
  communicationHub?: {
    /** `communicationType` holds codes of contact channels, joined by "|". */
    prelogin?: { communicationType?: string; [field: string]: unknown };
  };
  /** Typed by the client; never stored. */
  maintenancePassCode?: string;
}

export function getSystemPreferences(): SystemPreferences {
  return useSystemPreferenceStore.getState().getSystemPreference() as SystemPreferences;
}
