/** The data-layer field that carries the list of a batched event; an event without a field is not sent. */
export const EVENT_FIELDS: Readonly<Record<string, string>> = {
  bannerView: 'banner',
};
