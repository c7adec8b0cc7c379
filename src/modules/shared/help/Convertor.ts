import { describeFailure } from '@/services/logging/describeFailure';
import { asText, isFields } from '@/services/unknownValues';
import type { FaqData } from './records';
import { xmlTextToJson } from './xmlToJson';

/** Reads a market's help document in a language; null when it cannot be read. */
type Convert = (text: string, language?: string) => FaqData | null;

const LANGUAGE_OF_ALL = 'en';

/** A value inside nested records; nothing when the way to it is missing. */
const read = (value: unknown, ...path: readonly string[]): unknown =>
  path.reduce<unknown>((place, name) => (isFields(place) ? place[name] : undefined), value);

const readText = (value: unknown, ...path: readonly string[]): string => asText(read(value, ...path));

/** What occurs once may stand there without a list around it. */
const readList = (value: unknown, ...path: readonly string[]): readonly unknown[] => {
  const found = read(value, ...path);
  return found === undefined || found === null ? [] : [found].flat();
};

function findSection(document: unknown, language: string): unknown {
  const section = read(document, language) ?? read(document, LANGUAGE_OF_ALL);
  if (!isFields(section)) console.warn(`Language "${language}" not found.`);
  return section;
}

const toUsable = (data: FaqData): FaqData | null =>
  data.contactList.length > 0 || data.faqs.length > 0 ? data : null;

const convertXml: Convert = (text, language = LANGUAGE_OF_ALL) => {
  const section = findSection(xmlTextToJson(text), language);
  return toUsable({
    contactList: readList(section, 'contactus', 'contact').map((contact) => ({
      label: readText(contact, 'label'),
      number: readText(contact, 'number'),
    })),
    faqs: readList(section, 'frequentlyaskedquestion', 'faq').map((faq) => ({
      question: readText(faq, 'question'),
      answer: readText(faq, 'answer'),
    })),
    tncLink: readText(section, 'termsandcondition', 'url'),
    copyright: readText(section, 'termsandcondition', 'copyright'),
  });
};

const convertJson: Convert = (text, language = LANGUAGE_OF_ALL) => {
  let document: unknown;
  try {
    document = JSON.parse(text);
  } catch (error) {
    console.error('Invalid JSON string for IN convertor:', describeFailure(error));
    return null;
  }
  const section = findSection(document, language);
  return toUsable({
    contactList: readList(section, 'contact', 'list').map((contact) => ({
      label: readText(contact, 'key'),
      number: readList(contact, 'value')
        .map((entry) => readText(entry, 'phoneNumber'))
        .filter(Boolean)
        .join('/'),
    })),
    faqs: readList(section, 'faq', 'list').map((faq) => ({
      question: readText(faq, 'title'),
      answer: readText(faq, 'content'),
    })),
    tncLink: readText(section, 'copyrights', 'terms', 'link'),
    copyright: readText(section, 'copyrights', 'title'),
  });
};

/** How each market writes its help document, by upper-case market code. */
const convertorMap: Readonly<Record<string, Convert>> = { AE: convertXml, IN: convertJson };

export const Convertor = {
  /** The convertor of a market. It gives null for a market without a help document. */
  get: (market: string): { convert: Convert } => ({
    convert: (text, language) => convertorMap[market.toUpperCase()]?.(text, language) ?? null,
  }),
};
