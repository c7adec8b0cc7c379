import type { OfferFeedback } from '@/modules/shared/offer-feedback/offerRecords';

/** A shortcut of the home or of a group of holdings. */
export interface QuickActionItem {
  /** A name that `NamedIcon` knows, or an image's address. */
  icon: string;
  /** Also tells the action from its siblings. */
  title: string;
  /** A web address, a deep link or a path. */
  link?: string;
  /** Behind the icon. */
  color?: string;
  /** Of an action that comes from an offer. */
  feedback?: OfferFeedback;
  analyticsId?: string;
  category?: string;
}

/** Where a list of quick actions stands, for the analytics ids of its items. */
export interface QuickActionPlace {
  position: string;
  id?: string;
}

export type QuickActionHandler = (item: QuickActionItem, analyticsId: string) => void;
