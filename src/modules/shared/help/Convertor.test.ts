import { describe, expect, it, vi } from 'vitest';
import { Convertor } from './Convertor';

const xml = (section: string) => `<?xml version="1.0"?><!-- Help --><help>${section}</help>`;
const json = (section: object) => JSON.stringify(section);
const nothing = { contactList: [], faqs: [], tncLink: '', copyright: '' };

describe('a help document in XML', () => {
  const contact =
    '<contactus><contact><label id="1">Gold</label><number>600 1</number></contact></contactus>';

  it('gives its contacts, questions and terms', () => {
    const text = xml(`<en>
      <contactus>
        <contact><label id="1">Gold</label><number>600 1</number></contact>
        <contact><label>Others</label><number>600 2</number></contact>
      </contactus>
      <frequentlyaskedquestion>
        <faq><question>Fees &amp; charges?</question><answer><![CDATA[See <b>Fees</b>.]]></answer></faq>
        <faq><question>Lost card?</question><answer>Call <b>us</b> now.</answer></faq>
      </frequentlyaskedquestion>
      <termsandcondition><url>https://www.bank.example/terms</url><copyright>Bank</copyright></termsandcondition>
    </en>`);
    expect(Convertor.get('ae').convert(text, 'zh-CN')).toEqual({
      contactList: [
        { label: 'Gold', number: '600 1' },
        { label: 'Others', number: '600 2' },
      ],
      faqs: [
        { question: 'Fees & charges?', answer: 'See <b>Fees</b>.' },
        { question: 'Lost card?', answer: 'Call us now.' },
      ],
      tncLink: 'https://www.bank.example/terms',
      copyright: 'Bank',
    });
  });

  it('may have one contact and no questions', () => {
    expect(Convertor.get('ae').convert(xml(`<en>${contact}</en>`))).toEqual({
      ...nothing,
      contactList: [{ label: 'Gold', number: '600 1' }],
    });
  });
});

describe('a help document in JSON', () => {
  it('gives its contacts, questions and terms in the language, or else in English', () => {
    const section = (title: string) => ({
      contact: {
        list: [
          { key: 'Delhi', value: [{ phoneNumber: '11 1' }, { phoneNumber: '' }, { phoneNumber: '11 2' }] },
        ],
      },
      faq: { list: [{ title, content: 'So' }] },
      copyrights: { title: 'Bank', terms: { title: 'Terms', link: 'https://www.bank.example/terms' } },
    });
    const text = json({ en: section('How?'), vi: section('Sao?') });
    const read = (language: string) => Convertor.get('in').convert(text, language);
    expect(read('zh-CN')).toEqual({
      contactList: [{ label: 'Delhi', number: '11 1/11 2' }],
      faqs: [{ question: 'How?', answer: 'So' }],
      tncLink: 'https://www.bank.example/terms',
      copyright: 'Bank',
    });
    expect(read('vi')?.faqs[0]?.question).toBe('Sao?');
  });
});

it.each([
  ['ae', 'cut off', '<help><en><contactus><contact>'],
  ['ae', 'without the language', xml('<fr/>')],
  ['ae', 'without content', xml('<en/>')],
  ['in', 'cut off', '{"en":{"faq"'],
  ['in', 'without the language', json({ fr: {} })],
  ['in', 'of another shape', json({ en: { contact: 'none', faq: [] } })],
  ['tw', 'that the market does not have', json({ en: {} })],
])('%s: a help document %s counts as unread', (market, _, text) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  expect(Convertor.get(market).convert(text, 'en')).toBeNull();
});
