/*
 * Holds the English footer texts in one flat object and derives from it the type that the two
 * Chinese tables have to meet. A key added, renamed or removed here therefore needs the same
 * change there before the code compiles. English is imported directly and is there from the start,
 * while the other languages are loaded on demand.
 */
import { clientWebPages } from '../clientWebPages';

/**
 * The keys from `footerTextBefore` to `footerContactTextAfter` are pieces that the footer joins
 * around its links, so the spaces at their ends matter: "before you read the " + "Terms of Use" +
 * " and our " + "Privacy Statement" + ".". Without them a word would stick to its link. The link
 * texts and parts of the two long explanations are also expected word for word by the footer's
 * test.
 */
export const footerEn = {
  importantInfo: 'Important Information',
  importantInfoContent:
    'The figures shown are an unofficial interim valuation of your portfolio, for your information only, and do not replace your official statements. Prices, charts, values and exchange rates are indicative, may be delayed, and are no offer or solicitation to buy or sell any product. Mark-to-market values are not the values at which a transaction could be unwound or terminated. Totals are based on your latest holdings and on the USD exchange rate used in the portfolio overview and the account statement, and may differ from the sum of the single positions because of rounding. Accrued interest may only be shown when a position is expanded. The information comes from sources that the Bank believes to be reliable but has not verified independently. The Bank accepts no liability for errors, omissions or delays in the information, nor for any loss that arises from reliance on it. Please contact your Private Banker if you have any questions about a value.',
  importantInfoContentSg:
    'Singapore dollar deposits of non-bank depositors are insured by the Singapore Deposit Insurance Corporation, for up to S$100,000 in aggregate per depositor per Scheme member by law. Foreign currency deposits, dual currency investments, structured deposits and other investment products are not insured. Please ask your Private Banker for details.',
  subInfo: 'Applicable to deposits of Hong Kong Booking\nCentre accounts only',
  footerTextBefore:
    'Please do not rely on any information on this site or send any \ninformation or material to us before you read the ',
  footerTncLinkText: 'Terms of Use',
  footerTncUrl: clientWebPages.userAgreement,
  footerTextMiddle: ' and our ',
  footerPrivacyLinkText: 'Privacy Statement',
  footerPrivacyUrl: clientWebPages.privacyPolicy,
  footerTextEnd: '.',
  footerContactTextBefore: 'If you have any questions, please ',
  footerContactUsLinkText: 'Contact Us',
  footerContactUsUrl: clientWebPages.contact,
  footerContactTextMiddle: ' or visit our ',
  footerHomepageLinkText: 'ZV Private Bank Homepage',
  footerHomepageUrl: clientWebPages.home,
  footerContactTextAfter: ' for more information.',
  copyright: 'Copyright © 2026 Kestrova Private Bank. All rights reserved.',
};

/** Every language carries the same keys. */
export type FooterTexts = typeof footerEn;
