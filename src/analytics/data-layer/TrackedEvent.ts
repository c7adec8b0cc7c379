import type { Fields } from '../fields';

/** One event on its way to the data layer. */
export interface TrackedEvent {
  eventName: string;
  data: Fields;
  /** The facts about market, build and user that hold for every event. */
  context: Fields;
  /** On the page's monotonic clock: where the load time begins. */
  startTime: number;
  /** Milliseconds by which the push waits. */
  delay?: number | string | undefined;
}

/** Gives its part of the event's record. */
export type Builder = (event: TrackedEvent) => Fields | undefined;
