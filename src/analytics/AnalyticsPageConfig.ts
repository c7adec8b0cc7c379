import type { Fields } from './fields';

/** A place of Adobe Target. One that carries an address of its own is filled by somebody else. */
export interface TargetSlot {
  event: string;
  qjdUrl?: string;
  ferrowUrl?: string;
}

/** An event for the attribution plug-in of the phone app. */
export interface InAppEvent {
  platform?: string | readonly string[];
  eventName?: string;
  eventParams?: Fields;
  /** True for an event that only a screen sends. */
  manualTrigger?: boolean;
}

/** Tells what a page sends when it opens (navigation), or what a click on an element sends (operation). */
export interface AnalyticsEventRule extends InAppEvent {
  eventType?: string;
  /** The `data-analytics-id` that a click rule answers to; "{index}" stands for the place in a list. */
  analyticsID?: string;
  useDynamicAnalyticsID?: boolean;
  /** The event's fields. A text may be an expression, see `PlaceholderFunctionEvaluator`. */
  data?: Fields;
  /** Milliseconds by which the event waits. */
  eventDelay?: number | string;
  /** The page that was open before stays in force, and nothing is sent. */
  suppressPageConfigsRefUpdate?: boolean;
  atConfigs?: readonly TargetSlot[];
  appsFlyerConfigs?: readonly InAppEvent[];
  /** Of a rule for all pages: the paths where it does not hold. */
  options?: { listOfSuppressingRoutes?: readonly string[] };
}

export interface PageEvents {
  navigation?: readonly AnalyticsEventRule[];
  operation?: readonly AnalyticsEventRule[];
}

/** What a market tracks. */
export interface AnalyticsPageConfig {
  /** The facts that every record of the data layer may tell. */
  context?: Fields;
  globalEvents?: PageEvents;
  pages?: readonly { webKey?: string; appKey?: string; events?: PageEvents }[];
}
