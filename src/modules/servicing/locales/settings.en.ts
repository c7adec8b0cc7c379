import { languageNames } from '@/modules/holdings/locales/languageNames';
import { bankPages } from '../bankPages';

const success = (title: string, body = '') => ({
  result: { success: { header: 'Okay all set!', title, body, button: 'Done' } },
});

const REQUIRED = 'Required Field';
const TRY_AGAIN = 'Please try again.';
const CIF_NOT_ADDED = 'Failed to add CIF';
const askManager = (reference: number) =>
  `Your instruction could not be processed at this time. For further clarification, please reach out to your Client Service Manager (Ref: ${reference}).`;
const BIOMETRIC_NAMES = {
  face: 'Face ID',
  touch: 'Fingerprint',
  biometric: 'Biometrics',
  unsupported: 'Biometrics',
};
const BIOMETRIC_TERMS = 'Terms and Conditions';
const BIOMETRIC_TIP =
  'Everyone whose biometrics are stored on this phone can log in. Please read the <a></a>.';

const landing = {
  header: { lastLogin: 'Last login:', defaultLastLogin: 'N/A' },
  sections: {
    digitalServices: {
      title: 'Digital Services',
      innerTitle: 'App & Security',
      serviceItemsLabel: {
        language: 'Language / 语言',
        loginSecurityReview: 'Login Security Review',
        changeStatementLanguage: 'Change Statement Language',
        manageCIFs: 'Manage Your CIFs',
        manageSubscriptions: 'Manage Subscriptions',
        manageAlerts: 'Manage Notifications',
        changeMima: 'Change Password',
        deactivateFaceId: 'Deactivate Face ID',
        deactivateFingerprint: 'Deactivate Fingerprint',
      },
    },
    otherlinks: {
      sectionTitle: 'Additional Links',
      onlineGuide: { title: 'Online Guide' },
      fxRates: { title: 'FX Rates' },
      sorvik: { title: 'Sorvik' },
      termOfUse: { title: 'Terms of Use' },
      securityTips: { title: 'Security Tips' },
      fightingFraud: { title: 'Fighting Fraud' },
      contactUs: { title: 'Contact Us' },
      disclosure: {
        title: 'Disclosure',
        dialog: {
          title: 'Disclosure',
          content:
            'To access wide range of Private Banking documents including centre-specific fees and charges, interest rates, factsheets, and other materials.',
          back: 'Back',
          proceed: 'Proceed',
        },
      },
      sustainability: { title: 'ZV Sustainability Page' },
      privateBanking: { title: 'ZV Private Bank Homepage' },
    },
  },
};

const changePassword = {
  title: 'Create New Password',
  oldPasswordLabel: 'Old Password',
  newPasswordLabel: 'New Password',
  newPasswordHint:
    "Choose a password that you don't use elsewhere and does not contain information that others might easily find or guess.",
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  submit: 'Submit',
  requiredField: REQUIRED,
  rules: {
    oneLower: 'One lower character',
    oneUpper: 'One upper character',
    oneNumeric: 'One numeric character',
    specialChar: `Special character(s) only in (!@#$%^&*+=},./|~'\\;:{"?<>')`,
    length: '12-20 characters',
    noWhiteSpace: 'No white space or common passwords (e.g. password123)',
    noConsecutive: 'Password should not contain consecutive characters',
  },
  samePasswordError: {
    title: 'The new password is the same as the current password.',
    content: TRY_AGAIN,
    ok: 'OK',
  },
  apiError: {
    title: 'You have used this password earlier.',
    content: 'Please choose a new password.',
    ok: 'OK',
  },
  invalidPasswordError: { title: 'You have entered an invalid password.', content: TRY_AGAIN, ok: 'OK' },
  logoutRequiredError: {
    title: "You've reached the maximum number of attempts to verify your current password.",
    content:
      'For security reasons, your account has been locked.\nPlease use the ‘Forgot Password?’ option on the login page to unlock your account and reset your password.',
    ok: 'OK',
  },
  ...success('You have successfully changed your password!'),
};

const biometric = {
  title: 'Login Methods',
  subtitle: 'Log in with {{key}} in place of your password.',
  toggle: 'Log in with {{key}}',
  description: 'With {{key}} switched on, you can still log in with your username and password.',
  key: BIOMETRIC_NAMES,
  tips: { face: BIOMETRIC_TIP, touch: BIOMETRIC_TIP, biometric: BIOMETRIC_TIP },
  tnc: {
    face: BIOMETRIC_TERMS,
    touch: BIOMETRIC_TERMS,
    biometric: BIOMETRIC_TERMS,
    unsupported: BIOMETRIC_TERMS,
  },
  'confirm-dialog': {
    title: 'Switch off {{key}}?',
    content: 'Without {{key}}, you will log in with your username and password.',
    action: { disable: 'Switch off', cancel: 'Cancel' },
  },
  'tnc-dialog': {
    title: BIOMETRIC_TERMS,
    close: 'Close',
    'tnc-type': 'pdf',
    'face-tnc': bankPages.faceTerms,
    'touch-tnc': bankPages.fingerprintTerms,
  },
};

const zvKey = {
  title: 'Upgrade to ZV Key',
  subtitle:
    'Make this phone your security device, and approve transactions without waiting for a text message.',
  action: 'Set up ZV Key',
  pageTitle: 'ZV Key',
  key: BIOMETRIC_NAMES,
  biometricAuthenticationTitle: 'Approve with {{key}}',
  biometricAuthenticationDesc: 'Use {{key}} in place of the PIN of your ZV Key.',
  transactionVerifyTitle: 'Transaction verification',
  transactionVerifyDesc: 'Receive the requests to verify your transactions on this phone.',
  receiveVerificationMessage: 'This phone receives your verification requests.',
  genericError: {
    title: 'Sorry, we are experiencing system issues.',
    content: 'Please try again later.',
    ok: 'OK',
  },
};

const loginSecurityReview = {
  title: 'Login Security Review',
  NoDataText: 'No data to show.',
  filters: {
    allEvents: 'All Events',
    allDevices: 'All Devices',
    event: 'Event',
    events: 'Events',
    device: 'Device',
    devices: 'Devices',
    dateSelection: 'Date Selection',
    '3m': '3 Months',
    '1w': '1 Week',
    '1m': '1 Month',
    confirmLabel: 'Apply',
  },
  search: { placeholder: 'Search by name or keyword' },
  event: { device: 'Device', ipAddress: 'IP Address', events: 'Events', sessionDuration: 'Session Duration' },
  eventFilterSheet: {
    dateSelection: {
      lastWeek: 'Last week',
      lastMonth: 'Last month',
      last3Months: 'Last 3 months',
      from: 'From',
      to: 'To',
      selectStartDate: 'Select Start Date',
      selectEndDate: 'Select End Date',
      selectMonth: 'Select Month',
      ok: 'OK',
      invalidRange: 'To Date should be between From Date and current Date',
    },
  },
};

const manageAlerts = {
  title: 'Manage your notifications',
  description:
    'Notifications will be sent based on the mode selected below.\nEnable mobile and/or email notifications to receive updates securely via your registered contact channels.\nThe outward payment transaction functionality is not available in this app. To receive related notifications via email or SMS, please contact your Private Banker.',
  typesTitle: 'Enable notifications for below types:',
  submit: 'Submit',
  channels: { mobile: 'Mobile', email: 'Email' },
  types: {
    marketInsights: {
      label: 'Market Insights/Trade Ideas',
      description:
        "To subscribe/unsubscribe to the\npublications, kindly visit 'Market Insights\nSubscriptions' under Services.",
    },
    service: { label: 'Service', description: 'You will continue to receive mandatory\nnotifications.' },
    transactions: {
      label: 'Transactions',
      description: 'You will receive notifications based on\nalert type when this is enabled.',
      infoDrawer: {
        open: 'About transaction notifications',
        title: 'Transactions',
        items: [
          '1. Equity Linked Structured Products: You will receive only mobile alerts if notification mode is selected.',
          '2. Equity Trading: You will receive mobile alerts or email alerts or both based on the notification mode chosen. SMS for equity trading is a mandatory alert.',
        ],
        ok: 'OK',
      },
    },
  },
  riskDisclosure: {
    title:
      'Risk Disclosure Statements (applicable if you opt-out from receiving trade execution notifications):',
    content:
      '1. If you opt out from receiving trade execution notifications, you will not be told at once when an order is executed in your account. An unauthorised or mistaken trade may then remain unnoticed until you read your contract note or statement.\n2. You may lose the opportunity to act promptly on such a trade, for example by reporting it to the Bank, by changing your password or by closing the position, and any loss that follows from it may grow in the meantime.\n3. You confirm that you understand and accept these risks. You alone are liable for any loss that arises from your decision to opt out, and you agree to indemnify the Bank against all claims, costs and losses that it incurs because it has acted on that decision.',
  },
  ...success('Thank you for updating your notification preferences.'),
};

const manageCif = {
  title: 'Manage your CIFs',
  addCif: 'Add a CIF',
  netPosition: 'Net Position',
  addCifPage: {
    title: 'Add CIF',
    subtitle: 'To add a CIF, please complete the details.',
    addButton: 'Add',
    cifNumber: 'CIF Number',
    cifNumberPlaceholder: 'e.g. 123456',
    investCenter: 'Investment Center (Booking Center)',
    investCenterTitle: 'Investment Center',
    investCenterPlaceholder: 'Select',
    investmentCenter: { Singapore: 'Singapore', HongKong: 'Hong Kong', Jersey: 'Jersey' },
    termConditionPrefix: 'I accept the',
    termConditionPostfix: 'Terms and Conditions',
    cifNumberRequired: REQUIRED,
    investCenterRequired: REQUIRED,
    cifNumberInvalid: 'Please enter numeric value(s).',
    addCifFailTitle: CIF_NOT_ADDED,
    addCifFailMessage: askManager(500),
    addCifDuplicateTitle: CIF_NOT_ADDED,
    addCifDuplicateMessage:
      'This CIF is already added to DI Dudovaz Uvar application. Please enter another CIF to add.',
    addCifFullTitle: CIF_NOT_ADDED,
    addCifFullMessage: askManager(600),
    addCifFailButton: 'OK',
    ...success('CIF - {{cifId}} has been added successfully.'),
  },
  removeCif: {
    open: 'Remove CIF {{cifId}}',
    title: 'Are you sure you want to remove\nCIF',
    content:
      'Please note that CIF - {{cifId}} is the final CIF registered on this login account. By continuing, this account together with your sorvik accounts, messages, payee details (if any) will be removed. You will also not be able to login into this account anymore.',
    keep: 'No, keep it',
    remove: 'Yes, remove it',
    ...success('CIF - {{cifId}} has been removed from the account.'),
  },
};

const manageSubscriptions = {
  title: 'Market Insights Subscriptions',
  subtitle: 'Please select at least one market insight publication to subscribe to.',
  emptyMsg: 'There are no publications to subscribe to at the moment.',
  submit: 'Submit',
  options: {
    monthlyOutlook: {
      label: 'Global Monthly Outlook',
      desc: 'Our view of the world economy and of each asset class.',
    },
    marketWatch: { label: 'Market Watch', desc: 'A short note whenever an event moves the markets.' },
    weeklyDigest: {
      label: 'Weekly Market Digest',
      desc: 'What happened in the past week, and what to look out for.',
    },
    dailyNotes: { label: 'Daily Notes', desc: 'The news of the night, before your day begins.' },
    longTermStudies: {
      label: 'Long-term Market Studies',
      desc: 'The themes that will shape the coming years.',
    },
    investmentBriefing: { label: 'Investment Briefing', desc: 'What our outlook means for a portfolio.' },
    tradeIdeas: {
      label: 'Daily Trade Ideas',
      desc: 'Ideas from our desks for shares, bonds and currencies.',
    },
  },
  ...success(
    'Thank you for updating your subscription settings.',
    "You will be able to see the subscribed Market Insights/ Trade Ideas under 'Communication Hub'. To receive notification on your registered mobile & email address, please update your notification preferences from the menu under Services > Manage Notifications.",
  ),
};

const sorvik = {
  title: 'See all your ZV accounts together',
  subtitle: 'Connect to view your ZV accounts held in different regions / countries',
  connectNewAccount: 'Connect New Account',
  accounts: 'Accounts',
  currentBalance: 'Current Balance',
  disconnectAccount: 'Disconnect {{country}} Account',
  disconnectDialog: {
    title: 'Are you sure you want \nto disconnect the \n{{country}} Account?',
    content:
      'You will not be able to view \nbalances for your accounts from \nthis country / market anymore.',
    cancelButton: 'No, take me back',
    confirmButton: 'Yes, please disconnect',
  },
  connect: {
    title: 'Connect new Sorvik Account',
    countryLabel: 'Country',
    countryPlaceholder: 'Select',
    usernameLabel: 'Username',
    usernamePlaceholder: 'e.g. Dough',
    passwordLabel: 'Password',
    guidelinesTextBefore: 'I have read the Sorvik ',
    guidelinesLinkText: 'Guidelines',
    guidelinesTextAfter:
      ', and agree that my use of the Sorvik service will be governed by my banking agreement with you, in particular the ',
    clientTermsLinkText: 'Client Terms',
    clientTermsTextAfter: '.',
    guidelinesUrl: bankPages.sorvikGuidelines,
    clientTermsUrl: bankPages.clientTerms,
    importantInfoTitle: 'Important Information',
    importantInfoContent:
      'Sorvik enables you to view your real time account balances across selected Kestrova Bank accounts worldwide in Kestrova Private Bank. It is intended to be a view-only service, whereby you can see an overview of your account details instantly but cannot initiate fund transfers between the Kestrova Bank accounts. You must login to the Online banking account of the country to initiate transactions or to view transaction history details. All Hong Kong joint accounts with "both/all to sign" account operating instructions are not available for display through Sorvik.',
    dpsContentTitle: 'Applicable to deposits of Hong Kong Booking Centre accounts only',
    hkdpbBadgeAlt: 'Hong Kong Deposit Protection Board',
    submitButton: 'Connect',
    ...success('Your Sorvik Account has been connected successfully!'),
  },
  disconnect: success('Your Sorvik Account has been disconnected successfully.'),
};

/** The groups of `pages` for the landing, settings and security. */
export const settingsEn = {
  landing,
  chooseLanguage: { ...languageNames, title: '请选择您的首选语言' },
  changePassword,
  biometric,
  deactivateBiometric: {
    dialogAriaLabel: 'Deactivate biometric login',
    faceIdTitle: 'Are you sure you want to deactivate your Face ID?',
    touchIdTitle: 'Are you sure you want to deactivate your Fingerprint?',
    cancel: 'Cancel',
    yes: 'Yes',
    goBack: 'Go back',
  },
  deactivateBiometricTouch: success('Your Fingerprint has been successfully deactivated!'),
  deactivateBiometricFace: success('Your Face ID has been successfully deactivated!'),
  zvKey,
  screenshot: {
    title: 'Screenshots',
    subtitle: 'A screenshot may show your accounts to others. Keep it as safe as you would a statement.',
    toggle: 'Allow screenshots',
    action: { ok: 'OK' },
  },
  loginSecurityReview,
  manageAlerts,
  manageCif,
  manageSubscriptions,
  otp: {
    title: 'Verification',
    subTitle: 'Please enter the One-Time Password (OTP) sent to:',
    mobileNumber: 'Mobile number ',
    maskedMobilePlaceholder: '****',
    emailAddress: 'Email address ',
    resendCode: 'Resend OTP',
    maxAttemptsTitle: 'You have reached the limit for resending the verification code.',
    maxAttemptsContent:
      'For security reasons, we have to terminate your application.\nPlease try again later or reach out to your Private Banker.',
    maxAttemptsButton: 'OK',
    expiredOtpTitle: 'The OTP is expired, tap Resend to get a new OTP',
    expiredOtpContent: 'Please login again.',
    expiredOtpButton: 'OK',
  },
  statementLanguage: {
    title: 'Set Statement Language',
    subtitle:
      "Chinese Statements are available in Traditional or Simplified. If the language option is changed towards the end of the month, the change might reflect only in next month's statement.",
    submit: 'Submit',
    errorMessage: "CIF's not available for Language Preferences",
    errorButton: 'OK',
    languageList: {
      S: 'Simplified Chinese + English',
      T: 'Traditional Chinese + English',
      E: 'English Only',
    },
    ...success('Your preference has been updated successfully.'),
  },
  sorvik,
};

export type SettingsTexts = typeof settingsEn;
