/*
 * Masks personal data word by word in chosen fields of the data layer. `init` picks the market's
 * lists and replaces the `push` of the data layer, so that each record passes through `decorator`
 * before it is stored. From there `maskAt` follows each field path and `validate` rewrites the
 * text it finds. The lists and rules live in one module-wide object, so a setter affects every
 * later call.
 */
import { follow, isRecord } from '../fields';
import { host } from '../hostGlobals';
import { type MaskingRule, piiMaskingRules } from './piiMaskingRules';

interface Masking {
  isInit: boolean;
  targetFields: readonly string[];
  categories: readonly string[];
  rules: Readonly<Record<string, MaskingRule>>;
}

const masking: Masking = {
  isInit: false,
  targetFields: piiMaskingRules.targetFields.default,
  categories: piiMaskingRules.categories.default,
  rules: piiMaskingRules.rules,
};

function replaceWithRegExp(word: string, { action }: MaskingRule): string {
  // The replacement is given as a function so that a "$" in it stays a plain character.
  return action ? word.replace(action.regexp, () => action.replaceStr) : word;
}

function maskWord(word: string): string {
  for (const category of masking.categories) {
    const rule = masking.rules[category];
    // The first matching category ends the search, even if its rule has no action.
    // "4111111111111111" also fits AccountNo, but CreditCardNo comes earlier and gives
    // "411111******1111". The patterns must not carry the g flag, as `test` would then remember
    // its position between words.
    if (rule?.regexps.some((regexp) => regexp.test(word))) return replaceWithRegExp(word, rule);
  }
  return word;
}

/** The text with its words of personal data masked. */
const validate = (text: string): string => text.replace(/\S+/g, maskWord);

function maskAt(node: unknown, path: string): void {
  // "products#productFields#formFieldValue" goes through `products`, then calls itself for each
  // element with "productFields#formFieldValue". A path that leads nowhere changes nothing.
  const [head = '', ...rest] = path.split('#');
  const names = head.split('.');
  if (rest.length > 0) {
    const list = follow(node, names);
    if (Array.isArray(list)) for (const element of list) maskAt(element, rest.join('#'));
    return;
  }
  const name = names.pop() ?? '';
  const owner = follow(node, names);
  const value = follow(owner, [name]);
  // The owner is changed in place, so the caller's own object holds the masked text afterwards.
  if (isRecord(owner) && typeof value === 'string') Object.assign(owner, { [name]: validate(value) });
}

/** Keeps personal data out of the data layer, whoever writes to it. */
export const PII_Utils = {
  /** Takes the lists of the market (in upper case), and masks all that is pushed from now on. Once for the page. */
  init: (market: string): void => {
    if (masking.isInit) return;
    // A market without lists keeps the current ones.
    masking.targetFields = piiMaskingRules.targetFields[market] ?? masking.targetFields;
    masking.categories = piiMaskingRules.categories[market] ?? masking.categories;

    host.adobeDataLayer ??= [];
    const dataLayer = host.adobeDataLayer;
    // Taken before the replacement below, which would otherwise call itself without end.
    const { push } = dataLayer;
    dataLayer.push = (...records) => push.apply(dataLayer, records.map(PII_Utils.decorator));
    masking.isInit = true;
    console.log('PII_Utils init');
  },
  /** Lets `init` run again. */
  reset: (): void => {
    // The lists and the replaced `push` stay as they are.
    masking.isInit = false;
  },
  getTargetFields: () => masking.targetFields,
  setTargetFields: (paths: readonly string[]): void => {
    masking.targetFields = paths;
  },
  setCategories: (categories: readonly string[]): void => {
    masking.categories = categories;
  },
  addCategory: (category: string): void => {
    masking.categories = [...masking.categories, category];
  },
  setValidatorRules: (rules: Readonly<Record<string, MaskingRule>>): void => {
    masking.rules = rules;
  },
  addValidatorRule: ({ category, regexps }: { category: string } & Pick<MaskingRule, 'regexps'>): void => {
    // The rule has no action, so its words are recognised but left unchanged. It takes effect once
    // its category is in the list, and replaces an earlier rule of that name.
    masking.rules = { ...masking.rules, [category]: { regexps } };
  },
  validate,
  replaceWithRegExp,
  /** Masks a record of the data layer in its place. */
  decorator: <T>(record: T): T => {
    for (const path of masking.targetFields) maskAt(record, path);
    return record;
  },
};
