/**
 * Supplies the sample accounts, countries and key parameters for the Sorvik requests. Each account
 * is built with six asterisks before its last digits, so `4821` becomes `******4821`, and its
 * balance stays a number, negative for the overdraft. The countries are derived from a string of
 * region codes when the module loads.
 */
const account = (
  index: number,
  accountDescription: string,
  digits: string,
  currencyCode: string,
  availableBalance: number,
) => ({
  index,
  accountDescription,
  accountNumber: `******${digits}`,
  currencyCode,
  availableBalance,
});

/**
 * Indexes count from 1 and start again within each country. A balance is in its account's own
 * currency, so those of one country cannot simply be added: AE holds both AED and USD.
 */
export const productSummaryList = [
  {
    index: 1,
    countryCode: 'MY',
    countryDesc: 'Malaysia',
    countryURL: 'https://www.bank.example/my/login',
    accountList: [
      account(1, 'Savings Account', '4821', 'MYR', 284_150.5),
      account(2, 'Current Account', '0937', 'MYR', 2841),
      account(3, 'Overdraft Account', '5566', 'MYR', -1_491_744.37),
    ],
  },
  {
    index: 2,
    countryCode: 'AE',
    countryDesc: 'United Arab Emirates',
    countryURL: 'https://www.bank.example/ae/login',
    accountList: [
      account(1, 'Current Account', '7310', 'AED', 96_420.75),
      account(2, 'Savings Account', '2284', 'USD', 51_008.2),
    ],
  },
];

/**
 * Turns `MY` into `Malaysia`, from the runtime's own locale data.
 */
const regionNames = new Intl.DisplayNames('en', { type: 'region' });

/**
 * Keeps the order of the codes in the string, which is not quite alphabetical by code.
 */
export const sorvikCountryList = 'AU BH BD BN CA FR DE IN ID JP KE MY NZ PH SG CH TH AE GB VN'
  .split(' ')
  .map((countryCode) => ({ countryCode, countryDesc: regionNames.of(countryCode) }));

/** The public half of a key pair made for tests; nobody holds the other. */
export const sorvikKey = {
  e2eRsaExponent: '10001',
  e2eRsaModulus:
    'c4b9416ed91b0afc227d1e84b02abbbb58d5e015167b4a0bc0ec76be0dc7e95b8f535657aa90967c71631129bb9388c5' +
    '683d9b31ea46df82cf67dd0afb8026b3d6c8a6bb971621b2ac76ca1f34b8b0f53fe0b0c87df3ab29cdfdcd8b867f1090' +
    '9a0942e92094eb32d5e80bfa65ed1d66e7c7a3ff12870259335bb3f2393172dff8ef92667be0b18d1d8f27814c482b94' +
    '74d668f919c43b923c43a81f5094c6f6ca36d69ded45c48bc01d24433026a9b1377e655888827696a21fd78ac65e3f68' +
    '84dd275ef1eb717fa7f712a87ab5c4551271e357e7e86228754cd15fef475ed70b7dae9cd8ffd673401786ece82060fb' +
    'bbf588c45c9973a20772a9f0e04344c3',
  securityNonce: '5e6f708192a3b4c5d6e7f8091a2b',
  userIdHash: 'Y',
  e2EEEnabled: 'Y',
  keyAlias: 'sorvik_key_2048',
};
