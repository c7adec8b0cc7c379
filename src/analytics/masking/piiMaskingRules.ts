/** Recognises a word. */
interface Detection {
  test: (word: string) => boolean;
}

export interface MaskingRule {
  regexps: readonly Detection[];
  /** Without it the word is recognised and stays. */
  action?: { regexp: RegExp; replaceStr: string };
}

const LONGEST_EMAIL = 320;
/** Its time grows with the square of the length, so it only sees words that can be an address. */
const EMAIL =
  /^[a-zA-Z0-9_.-]+@(?:[a-zA-Z0-9-]+[^a-zA-Z0-9\-\n\r\u2028\u2029])*(?:[a-zA-Z0-9-]+[^a-zA-Z0-9\-\n\r\u2028\u2029]|[a-zA-Z0-9-]{2,})[a-zA-Z]{2,}$/;

const IP_PART = '(25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?)';

interface ByMarket {
  default: readonly string[];
  /** In upper case. */
  [market: string]: readonly string[] | undefined;
}

interface MaskingRules {
  targetFields: ByMarket;
  categories: ByMarket;
  rules: Readonly<Record<string, MaskingRule>>;
}

/** What else clients type and servers write, in every market. */
const FREE_TEXTS = [
  'search.keyword',
  'customFilter#filterValue',
  'calculator.fields#formFieldValue',
  'error#errorDescription',
];

/** Where personal data is looked for, and how it is hidden. */
export const piiMaskingRules: MaskingRules = {
  /** Paths of fields; "#" goes through each element of a list. */
  targetFields: {
    default: ['customLinkClick.customLinkText', 'form.formFields#formFieldValue', ...FREE_TEXTS],
    HK: ['ctaName', 'products#productFields#formFieldValue', ...FREE_TEXTS],
    IN: ['customLinkClick.customLinkText', 'form.formFields#formFieldValue', ...FREE_TEXTS],
  },
  /** Tried in this order; the first that knows a word decides. */
  categories: {
    default: ['CreditCardNo', 'AccountNo', 'Email', 'IP'],
    HK: ['PhoneNumber', 'CreditCardNo', 'AccountNo', 'Email', 'IP'],
    IN: ['CreditCardNo', 'AccountNo', 'Email', 'IP'],
  },
  rules: {
    CreditCardNo: {
      regexps: [/^(?:4[0-9]{12}(?:[0-9]{3})?)$/, /^(?:5[1-5][0-9]{14})$/],
      action: { regexp: /(?<=\d{6})\d{6}/g, replaceStr: '******' },
    },
    AccountNo: {
      regexps: [/^[A-Z]{2}[0-9]{2}[A-Z0-9]{1,30}$/, /^\d{9,18}$/],
      action: { regexp: /\d(?=\d{4})/g, replaceStr: '*' },
    },
    PhoneNumber: {
      regexps: [
        /^\d{10}$/,
        /^\(?([0-9]{3})\)?[-. ]?([0-9]{3})[-. ]?([0-9]{4})$/,
        /^\+?([0-9]{2})\)?[-. ]?([0-9]{4})[-. ]?([0-9]{4})$/,
        /^\+?([0-9]{3})\)?[-. ]?([0-9]{4})[-. ]?([0-9]{4})$/,
      ],
      action: { regexp: /\d(?=\d{4})/g, replaceStr: 'X' },
    },
    Email: {
      regexps: [
        { test: (word) => word.length <= LONGEST_EMAIL && EMAIL.test(word) },
        /^[a-zA-Z0-9.!#$%&'*+/=?^_`{|}~-]+@[a-zA-Z0-9-]+(?:\.[a-zA-Z0-9-]+)*$/,
      ],
      action: { regexp: /(?<=^.{1}).*(?=@)/g, replaceStr: '******' },
    },
    IP: { regexps: [new RegExp(`^${IP_PART}\\.${IP_PART}\\.${IP_PART}\\.${IP_PART}$`)] },
  },
};
