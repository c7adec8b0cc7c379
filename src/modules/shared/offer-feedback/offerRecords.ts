/** What the client did with an offer. */
export const OutcomeValue = { IMPRESSION: 'Impression', CLICKED: 'Clicked' } as const;
export type OutcomeValue = (typeof OutcomeValue)[keyof typeof OutcomeValue];

/** The decision behind an offer. It goes back as it came, with whatever else it holds, and with what the client did. */
export interface OfferFeedback {
  name?: string;
  /** Of the decision. Without it nothing is reported. */
  interactionId?: string;
  /** 1 for the first. */
  rank?: number;
  /** Where the offer is shown. */
  placement?: string;
  group?: string;
  issue?: string;
  outcome?: OutcomeValue;
}

export interface OfferItem {
  id?: string | number;
  /** Markup in suggestions and tiles, plain text on slides. */
  title?: string;
  message?: string;
  /** Markup under the title of a suggestion. */
  content?: string;
  /** Markup. */
  description?: string;
  icon?: string;
  imageURL?: string;
  backgroundImg?: string;
  /** A route, a deep link or a universal link. */
  link?: string;
  primaryCta?: { label?: string; link?: string };
  category?: string;
  analyticsId?: string;
  /** Absent from offers that nobody chose for this client. */
  feedback?: OfferFeedback;
}
