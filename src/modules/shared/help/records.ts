/** One way to reach the bank; without a label it is not shown. */
export interface ContactEntry {
  label: string;
  /** Phone numbers separated by "/", or a text with HTML markup. */
  number: string;
}

interface FaqEntry {
  question: string;
  answer: string;
}

/** What a market's help document says. */
export interface FaqData {
  contactList: readonly ContactEntry[];
  faqs: readonly FaqEntry[];
  /** Web address of the terms and conditions. */
  tncLink: string;
  copyright: string;
}
