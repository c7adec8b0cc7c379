import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';

const { publicWeb } = deploymentSettings.origins;

/** The cities that share phone numbers. */
const PHONE_BANKING = [
  {
    key: 'Ahmedabad, Bengaluru, Chennai, Delhi, Hyderabad, Kolkata, Mumbai, Pune',
    numbers: ['6601 5550', '3940 5550'],
  },
  {
    key: 'Allahabad, Amritsar, Bhopal, Bhubaneswar, Chandigarh, Cochin, Indore, Jaipur',
    numbers: ['6601 555'],
  },
  { key: 'Gurugram, Noida', numbers: ['011 3940 5550', '011 6601 5550'] },
  {
    key: 'Jalgaon, Guwahati, Cuttack, Mysuru, Thiruvananthapuram, Vishakhapatnam',
    numbers: ['1800 555 0100'],
  },
  { key: 'Siliguri', numbers: ['1800 555 0101'] },
];

const QUESTIONS = [
  [
    'How do I log in for the first time?',
    'Register with your card or account number, then choose a user name and a password.',
  ],
  [
    'I forgot my password. What can I do?',
    'Press "Forgot password" on the log-in page and follow the steps.',
  ],
  [
    'I forgot my user name. What can I do?',
    'Press "Forgot user name" on the log-in page. We send it to your registered mobile number.',
  ],
  [
    'How do I log in with Face ID or Touch ID?',
    'Open Services, then Settings, and switch on biometric log-in.',
  ],
  [
    'Why was I logged out?',
    'To protect your account, you are logged out after some minutes without activity.',
  ],
  ['Can I use the app on two phones?', 'Yes. Biometric log-in has to be switched on for each phone.'],
  [
    'I have a new phone. What must I do?',
    'Install the app and log in. Then switch off biometric log-in for your old phone.',
  ],
  [
    'I lost my phone. What must I do?',
    'Call phone banking at once, so that we can block access from that phone.',
  ],
  [
    'What is a one-time password?',
    'A code for a single transaction. We send it to your registered mobile number.',
  ],
  [
    'I receive no one-time password. Why?',
    'Check that your phone has a signal and that your mobile number with us is current.',
  ],
  ['May I tell somebody my one-time password?', 'No. Nobody at the bank will ever ask you for it.'],
  [
    'How do I change my mobile number?',
    'Visit a branch, or change it at an automated teller machine with your debit card.',
  ],
  ['How do I change my address?', 'Open Services, choose Update address and upload a proof of the new one.'],
  ['How do I transfer money?', 'Open Payments, choose Transfer, then the payee and the amount.'],
  ['How do I add a payee?', 'Open Payments and choose Add payee. New payees can be used after 30 minutes.'],
  [
    'How much can I transfer in a day?',
    'You find your limit under Payments, Transfer limits, and can lower or raise it there.',
  ],
  [
    'When does a transfer arrive?',
    'Transfers within the bank arrive at once, others within two hours on working days.',
  ],
  ['Can I cancel a transfer?', 'Only a scheduled one, until the day before it is carried out.'],
  ['How do I pay a bill?', 'Open Payments, choose Pay a bill and select the biller.'],
  [
    'How do I pay by scanning a code?',
    'Open Payments, choose Scan and pay, and point the camera at the code.',
  ],
  ['Where do I find my statements?', 'Open your account and choose Statements. They go back three years.'],
  [
    'How do I order a cheque book?',
    'Open Services and choose Order a cheque book. It arrives within seven working days.',
  ],
  ['How do I stop a cheque?', 'Open Services, choose Stop a cheque and enter its number.'],
  [
    'How do I block my card?',
    'Open your card and choose Block. You can also call phone banking at any time.',
  ],
  [
    'How do I get a new card?',
    'Open your card and choose Replace. The new card arrives within seven working days.',
  ],
  ['How do I set the PIN of my card?', 'Open your card and choose Set PIN.'],
  ['How do I use my card abroad?', 'Open your card and switch on international use before you travel.'],
  ['How do I open a fixed deposit?', 'Open Deposits, choose New deposit, then the amount and the term.'],
  ['Can I close a deposit early?', 'Yes, though the interest will be lower.'],
  [
    'How do I invest in a mutual fund?',
    'Open Invest, choose a fund and read its documents before you place the order.',
  ],
  ['Where do I find my tax certificate?', 'Open Services and choose Tax certificate.'],
  ['Which phones does the app support?', 'Phones with iOS 15 or Android 10, and later versions.'],
  [
    'Is the app safe?',
    'Everything that the app sends is encrypted, and nothing of your accounts is kept on the phone.',
  ],
  [
    'How do I make a complaint?',
    'Call phone banking or write to us from the web site. We answer within two working days.',
  ],
] as const;

const COPYRIGHT = '© Kestrova Bank';
const TERMS = `${publicWeb}/in/terms`;

const document = {
  en: {
    contact: {
      title: 'Phone Banking Numbers',
      list: PHONE_BANKING.map(({ key, numbers }) => ({
        key,
        value: numbers.map((phoneNumber) => ({ phoneNumber, link: '' })),
      })),
    },
    faq: { title: 'FAQs', list: QUESTIONS.map(([title, content]) => ({ title, content })) },
    copyrights: { title: COPYRIGHT, terms: { title: 'Terms and Conditions', link: TERMS } },
  },
};

/** The same document as the market ae writes it. */
const xmlDocument = `<help><en>
  <contactus>${PHONE_BANKING.map(
    ({ key, numbers }) => `<contact><label>${key}</label><number>${numbers.join('/')}</number></contact>`,
  ).join('')}</contactus>
  <frequentlyaskedquestion>${QUESTIONS.map(
    ([question, answer]) => `<faq><question>${question}</question><answer>${answer}</answer></faq>`,
  ).join('')}</frequentlyaskedquestion>
  <termsandcondition><url>${TERMS}</url><copyright>${COPYRIGHT}</copyright></termsandcondition>
</en></help>`;

const helpDocument: MockConfig = { '/tovaneconfigs/mobileweb/in/help.json': () => document };

/** The help document in the mock environment. */
export const helpMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: helpDocument,
  [Market.AE]: { '/tovaneconfigs/iPhone/ae/help.xml': () => xmlDocument },
  [Market.TW]: helpDocument,
};
