import { Market } from '@/services/environment/environment';

export const VariantUtils = {
  /** Finds every phone number of a text, as the market writes them. */
  getPhoneNumberRegex(variant: string): RegExp {
    return variant === Market.TW ? /(?:\(0\d{1,2}\)|0\d{1,2})-?\d{3,4}-\d{4}/g : /\(?\+?\d+\)?[\d -]+/g;
  },
};
