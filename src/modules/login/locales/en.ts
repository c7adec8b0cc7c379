/*
 * Holds the English texts of the log-in module as one nested object, which dxaLoginTexts loads at
 * once while it imports the Chinese tables on demand. Sentences that serve several keys stand
 * first as constants, and groups of keys that recur are spread into the object from identityFields
 * and anyoneOnDevice. Hooks reach a text by its path, mostly with a prefix such as error.common or
 * pages.process-result, so a key renamed here must be renamed in those hooks and in the other
 * languages too. The type at the end is taken from the object itself, and therefore follows each
 * change of its keys.
 */
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { footerEn } from '@/modules/shared/client-footer/locales/en';

/**
 * Labels the buttons that close a dialog or a help text, among them
 * error.common.error-modal.action.ok, which useHighRiskDialog reads. The register-fail and cancel
 * entries below biometric.error spell theirs 'Ok' on their own, so a change here does not reach
 * those two.
 */
const OK = 'OK';

/**
 * Body of four refusals: invalid details for a forgotten password, an invalid user context, and
 * the two ERR_TMX_SEC_FAILED codes for a forgotten user name and password. Each has a title of its
 * own, which alone tells the client what failed. The dialogs of useHighRiskDialog and
 * useDxaRegisterCheck both show this sentence, so rewording it changes them together.
 */
const CONTACT_BANKER = 'Please contact your Private Banker for more information.';
/**
 * Body for three keys: ERR_SEC_OTP_MAX_ATTEMPTS, its _DIALOG variant and
 * ERR_SEND_OTP_LIMIT_REACHED. Typing too many codes and asking for too many thus end in the same
 * advice. It speaks of the application as ended, so it does not suit a refusal after which the
 * client may simply type another code.
 */
const TOO_MANY_CODES =
  'For security reasons, we have to terminate your application. Please try again later or reach out to your Private Banker.';
/**
 * Title for ERR_SEC_OTP_MAX_ATTEMPTS and ERR_SEND_OTP_LIMIT_REACHED. The _DIALOG variant of the
 * first shares their body but has a title that speaks of attempts with this number, so a new
 * wording here leaves that one as it is.
 */
const CODE_LIMIT_REACHED = 'You have reached the limit for resending the verification code';
/**
 * Title for a failed attempt, for an unknown user id and for a failed log-in during biometric
 * registration. Since all three read alike, the client is not told which of the two fields was
 * wrong; giving one of them a text of its own would reveal whether a user name exists.
 */
const WRONG_USERNAME = 'You may have entered an incorrect Username or Password.';
/**
 * Goes with WRONG_USERNAME in the same three places. For the failed log-in during biometric
 * registration the body stands under a key that ends in _CONTENT, while the other two use the bare
 * code. Whoever looks up a body by the code alone finds none for that one.
 */
const TRY_USERNAME_AGAIN =
  'Please try again and note that both Username and Password fields are case-sensitive. (Ref: 002)';
/**
 * The counterpart of WRONG_USERNAME for those who log in with a Bank ID. It is the title of
 * ERR_QBT_LOGIN_USE_PSID, of the two ERR_QBT_RM_LOGIN codes and of the entry in the RM group. That
 * group repeats the code ERR_QBT_LOGIN_INVALID_USER_ID: directly below error.common it speaks of a
 * Username, below error.common.RM of a Bank ID, so the path decides which wording is shown.
 */
const WRONG_BANK_ID = 'You may have entered an incorrect Bank ID or Password.';
/**
 * Body for the two ERR_QBT_RM_LOGIN codes and for the entry in the RM group. It names only the
 * password as case-sensitive. ERR_QBT_LOGIN_USE_PSID has the same title but keeps a body of its
 * own, because that one calls the Bank ID case-sensitive as well; the two cannot be merged without
 * changing what is said.
 */
const TRY_PASSWORD_AGAIN = 'Please try again and note that Password field is case-sensitive.';

/**
 * Body of the lock, register-fail and cancel entries below biometric.error, where the client is
 * sent back to typing his credentials. Their titles contain {{key}}, to be filled with a name such
 * as those below biometric.key: 'Face ID' gives 'Face ID failed'. This sentence has no placeholder
 * and fits every kind of biometrics.
 */
const LOGIN_WITH_PASSWORD = 'Please login with your username and password.';
/**
 * One object stands under both network and general-exception below biometric.error, so the two are
 * the same reference and not copies. Changing a field of one at run time would change the other.
 * To give a lost connection its own wording, write a separate object there instead of editing this
 * one.
 */
const SYSTEM_ISSUES = {
  title: 'Sorry, we are experiencing system issues.',
  message: 'Please try again later.',
  action: { ok: OK },
};

/**
 * Shown under two paths: pages.maintenance.content and pages.pre-login.maintenance.body. The
 * paragraphs are parted by \n\n and the signature by a single \n. HTML folds such breaks into
 * spaces unless the style preserves them, so the element that shows the letter needs a white-space
 * rule such as pre-line. The pieces are joined as they stand, and each but the last must end with
 * its own breaks.
 */
const MAINTENANCE_LETTER =
  'Dear Client,\n\n' +
  'Please be advised that Kestrova Private Bank application is currently unavailable due to essential maintenance work on the site. It is anticipated that normal service will resume within a few hours.\n\n' +
  'We are sorry for any inconvenience this disruption in service may have caused you. If you have any queries or concerns, please contact your Private Banker.\n\n' +
  'Thank you for your patience.\n\n' +
  'Yours Faithfully\nKestrova Private Bank';

/**
 * Placeholder of the user name field in the identity form, the biometric registration and the
 * account form. The name after 'e.g.' should itself pass findUserNameFault: SunnyHarbour88 has 14
 * characters, within 8 to 16, and consists of letters and digits only. An example with a space or
 * a hyphen would show the client a name that the pattern refuses.
 */
const USERNAME_EXAMPLE = 'e.g. SunnyHarbour88';
/**
 * Stands under three keys: the face subtitle and formSubtitle of biometric-registration, and
 * biometric-register-subtitle of create-credential. The last two do not depend on the kind of
 * biometrics, so a page that reads them speaks of Face ID whatever the device offers; only the
 * subtitle group tells the kinds apart.
 */
const FACE_REGISTRATION = 'Login to register Face ID. You can only register one username per device.';
/**
 * Subtitle for touch and also for biometric, the kind that names neither face nor finger. The
 * titles beside them do the same: both read 'Register Fingerprint'. A device that reports the
 * general kind is thus addressed as one with a fingerprint reader, and a wording for it alone
 * needs a constant of its own.
 */
const FINGERPRINT_REGISTRATION =
  'Login to register Fingerprint. You can only register one username per device.';
/**
 * Used for two keys of process-result. useDxaProcessResultText picks biometric-register-title when
 * the journey is BIOMETRIC_REGISTER and the type is FACE; for any other type it takes the
 * fingerprint text from its table. The second key, biometricRegistrationSuccessMessage, holds the
 * same sentence without a fingerprint counterpart.
 */
const FACE_REGISTERED = 'Your Face ID registration has been successfully activated!';
/**
 * Subtitle where a client chooses a user name and a password: in account-modification, and in
 * create-credential both for signing up and for a forgotten user name. It promises that the pair
 * works for mobile and online alike. The page for a new password alone does not use it, since no
 * user name is chosen there.
 */
const CREDENTIALS_PURPOSE =
  'This is the username and password you will use to login to our mobile and online banking.';

/**
 * Builds the warning for each kind of biometrics with the name of the application filled in. It is
 * called twice for dialogContent: the result for clients is spread directly into it, the other is
 * put below RM, so the paths are dialogContent.face and dialogContent.RM.face. The name is
 * inserted when the module loads, unlike a {{key}} placeholder, which i18next fills at each
 * lookup. The placeholder test therefore does not see it, and a translation has to bring the right
 * name itself.
 */
const anyoneOnDevice = (app: string) => ({
  face: `Please note that any Face stored on this device will have access to your ${app} application account through Face ID.`,
  touch: `Please note that any Fingerprint stored on this device will have access to your ${app} application account through Fingerprint.`,
  biometric: `Please note that any biometric stored on this device will have access to your ${app} application account through biometrics.`,
});

/** The fields of the form by which a client proves who he is. */
const identityFields = {
  cifNumber: 'CIF Number',
  enterCifNumber: 'e.g. 123456',
  documentId: 'Document ID',
  enterDocumentId: 'e.g. 123456',
  documentIdHelpTitle: 'Document ID',
  documentIdHelpBody:
    'Please enter a Document ID that has previously been provided to us for our records. Following Document Types are accepted: Work Permit,\n' +
    "US Green Card, Hong Kong / Macau Valid Exit-Entry Permit, Taiwan Mainland Travel Permit, Passport, Armed Forces ID Card, Driver's License, National ID Card, Resident ID Card, Social Security Card (US), National Health ID (EU), Grant of Probate, PAN Card and Voters ID.\n" +
    'Note that we do not accept Aadhaar number for registration.',
  documentIdHelpOk: OK,
  lastName: 'Last Name',
  enterLastName: 'e.g. Tan',
  dateOfBirth: 'Date of Birth',
  selectDate: 'Select Date',
  countryOfBirth: 'Country of Birth',
  contactUs: 'Contact us',
  contactUsDesc: 'today to find out how to become a Kestrova Private Bank Client.',
  acceptTerms: 'I accept the',
  termsAndConditions: 'Terms and Conditions',
  username: 'Username',
  usernamePlaceholder: USERNAME_EXAMPLE,
};

/**
 * Nested keys join with dots to the path that a hook asks for: the prefix pages.process-result and
 * the key signupSuccessMessage lead to the text for a finished sign-up. Below error.common most
 * codes come as a pair, the bare code for the body and the code with _TITLE for the heading, and
 * hooks build the second name from the first. A new code needs both, in all three languages. Names
 * in double braces, such as {{min}} and {{max}}, are filled by the caller and must be spelt the
 * same in each translation, or the test of the placeholders fails.
 */
export const en = {
  error: {
    common: {
      GENERAL_EXCEPTION_TITLE: 'Your instruction could not be processed at this time.',
      GENERAL_EXCEPTION:
        'For further clarification, please reach out to your Client Service Manager (Ref: 500)',
      ERR_FORGOT_PWD_INVALID_INPUT_TITLE:
        'We are unable to proceed with your request due to invalid details.',
      ERR_FORGOT_PWD_INVALID_INPUT: CONTACT_BANKER,
      ERR_DXO_TEMPPWD_NEWPWD_SAME_TITLE: 'You have used this password earlier.',
      ERR_DXO_TEMPPWD_NEWPWD_SAME: 'Please choose a new password.',
      ERR_DXO_OLD_PWD_FAIL_TITLE: 'You have entered on invalid password.',
      ERR_DXO_OLD_PWD_FAIL: 'Please try again.',
      ERR_DXO_PWD_RESTRICTED_TITLE: 'You have entered on invalid password.',
      ERR_DXO_PWD_RESTRICTED: 'Please try again.',
      ERR_SEC_OTP_EXPIRED_TITLE:
        'Your request could not be processed as your One Time Password (OTP) has expired.',
      ERR_SEC_OTP_EXPIRED: 'Please login again.',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: 'Please make sure the OTP is correct',
      ERR_SEC_OTP_INVALID_TOKEN: 'Please enter a valid OTP.',
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: CODE_LIMIT_REACHED,
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG_TITLE: "You've reached the maximum attempts with this number",
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_SEND_OTP_LIMIT_REACHED_TITLE: CODE_LIMIT_REACHED,
      ERR_SEND_OTP_LIMIT_REACHED: TOO_MANY_CODES,
      ERR_SEC_OTP_INVALID_REQUEST: 'Invalid Request',
      ERR_QBT_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_ATTEMPT_FAILED: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_USERNAME,
      ERR_QBT_LOGIN_INVALID_USER_ID: TRY_USERNAME_AGAIN,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_USERNAME,
      ERR_QBT_BIO_REGISTER_LOGIN_ATTEMPT_FAILED_CONTENT: TRY_USERNAME_AGAIN,
      ERR_QBT_LOGIN_ACCOUNT_LOCKED_TITLE:
        'Your account is locked due to multiple unsuccessful login attempts.',
      ERR_QBT_LOGIN_ACCOUNT_LOCKED: 'Please reset your password.',
      ERR_QBT_LOGIN_USE_PSID_TITLE: WRONG_BANK_ID,
      ERR_QBT_LOGIN_USE_PSID:
        'Please try again and note that both Bank ID and Password fields are case-sensitive.',
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED_TITLE: WRONG_BANK_ID,
      ERR_QBT_RM_LOGIN_ATTEMPT_FAILED: TRY_PASSWORD_AGAIN,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
      ERR_QBT_RM_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      RM: {
        ERR_QBT_LOGIN_INVALID_USER_ID_TITLE: WRONG_BANK_ID,
        ERR_QBT_LOGIN_INVALID_USER_ID: TRY_PASSWORD_AGAIN,
      },
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_TITLE: 'Your credentials have not been activated.',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_1:
        'Please raise a Helvask Ticket to get access to the ZV Private Bank App.',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_NEED_HELP: 'Need help?',
      ERR_QBT_RM_PSID_NO_DXO_ACCESS_PART_3: 'Contact your local support team.',
      ERR_SEC_INVALID_USER_CONTEXT_TITLE: 'Login failed due to security reason.',
      ERR_SEC_INVALID_USER_CONTEXT: CONTACT_BANKER,
      ERR_REGISTATION_REGISTERED_USER_TITLE: 'The Username entered is already taken',
      ERR_REGISTATION_REGISTERED_USER:
        'The username entered can not be used. Please try a different username.',
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME_TITLE: 'Username Reset failed due to security reason.',
      ERR_TMX_SEC_FAILED_FORGOT_USERNAME: CONTACT_BANKER,
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY_TITLE: 'Password Reset failed due to security reason.',
      ERR_TMX_SEC_FAILED_FORGOT_PASSKEY: CONTACT_BANKER,
      ERR_SEC_MAX_DEVICE_COUNT_TITLE: 'Maximum Devices Reached',
      'error-modal': { action: { ok: OK } },
    },
  },
  pages: {
    maintenance: {
      title: 'System Maintenance',
      content: MAINTENANCE_LETTER,
      action: { 'visit-website': 'Visit website', 'visit-website-url': clientWebPages.home },
    },
    'pre-login': {
      login: 'Login',
      'account-modification': 'Sign up',
      welcome: 'Welcome',
      'wealth-insights': { title: 'Wealth Insights' },
      action: { 'read-more': 'Read more' },
      feedback_success_message: 'Thanks, feedback submitted.',
      ulvinkUrl: clientWebPages.barrierFree,
      'location-notice': {
        title: 'Location Services',
        description:
          'DE Dazuvi uses your location to increase the security of your accounts data and help prevent fraudulent transactions.',
        action: { reject: 'Reject', accept: 'Accept' },
      },
      'language-selector': {
        language: 'EN',
        dialog: {
          title: 'Choose your preferred language',
          subTitle: '请选择您的首选语言',
          en: 'English',
          'zh-CN': '简体中文',
          'zh-HK': '繁體中文',
        },
      },
      'help-and-about': {
        title: 'Help & About',
        subTitles: { 'subTitle-1': 'Important Information', 'subTitle-2': 'Need Help?' },
        items: {
          'item-1': 'Terms of Use',
          'item-2': 'Security Tips',
          'item-3': 'Fighting Fraud',
          'item-4': 'Privacy Notice',
          'item-5': 'Online Guide',
          'item-6': 'Contact Us',
          'item-7': 'ZV Sustainability Homepage',
          'item-8': 'ZV Private Bank Homepage',
        },
      },
      'privacy-notice': {
        title: 'We have updated our Privacy Notice regarding Personal Data Protection',
        description: 'Please read more about how we process your personal data',
        action: {
          'not-now': 'Not now',
          'read-more': { button: 'Read more', link: clientWebPages.privacyNotice },
        },
      },
      'important-notice': {
        'system-maintenance': 'Scheduled Maintenance',
        'important-notice': 'Important Notice',
        'important-information': 'Important Notice',
      },
      maintenance: { title: 'System Maintenance', body: MAINTENANCE_LETTER, button: 'Visit Website' },
      'force-upgrade': {
        title: 'Upgrade Required',
        message: 'A new version of the DI Dudovaz Uvar app is available.',
        rmMessage: 'A new version of the DI Dudovaz Uvarer app is available.',
        button: 'Upgrade Now',
      },
    },
    login: {
      username: 'Username',
      bankId: 'Bank ID',
      passcode: 'Password',
      requiredField: 'Required field',
      forgotUsername: 'Forgot Username?',
      forgotPasscode: 'Forgot Password?',
      register: 'Sign up',
      login: 'Login',
      back: 'Back',
      'welcome-1': 'Welcome!',
      'welcome-2': 'Please login.',
      'welcome-3': 'Welcome back',
      'not-you': 'Not you?',
      'show-password': 'Show password',
      'hide-password': 'Hide password',
      aboutToExpireDetail1: 'Your password will expire in ',
      day: ' day.',
      days: ' days.',
      aboutToExpireDetail2:
        'Once your password is expired, you will not be able to log in until your password is reset.',
      passwordExpiredTitle: 'Your password has expired.',
      passwordExpiredDetail:
        'It has been a year since you changed your password. You must change password before you can login.',
      'error-modal': {
        action: {
          ok: OK,
          'maybe-later': 'Maybe later',
          forgot: 'Reset Password?',
          later: 'Later',
          exit: 'Exit',
          changePasswordNowButton: 'Change password now',
        },
      },
      'biometric-disabled-notice-modal': {
        title: 'A user login change was detected.',
        content: 'For added safety, Fingerprint (FaceID) login for DE Dazuvi has been disabled.',
        action: { ok: OK },
      },
      biometric: {
        notEnabledTitle: '{{key}} not enabled',
        notEnabledContent: 'To use this feature, please enable {{key}} in your device settings.',
      },
    },
    biometric: {
      entry: {
        title: {
          biometric: 'Enable Biometric Authentication',
          face: 'Enable Face ID',
          touch: 'Enable Touch ID',
          unsupported: '',
        },
        subtitle: {
          biometric: 'Speed up log-in and transactions by enabling login with Biometrics.',
          face: 'Speed up log-in and transactions by enabling Face ID.',
          touch: 'Speed up log-in and transactions by enabling touch ID.',
          unsupported: '',
        },
        action: { 'enable-later': 'Enable Later', 'enable-now': 'Enable Now' },
        back: 'Back',
      },
      back: 'Back',
      'login-title': 'Please login to ',
      'login-face-id-subTitle': 'enable Face ID',
      'login-touch-id-subTitle': 'enable Touch ID',
      'login-biometric-subTitle': 'enable biometrics',
    },
    'biometric-registration': {
      title: {
        face: 'Register Face ID',
        touch: 'Register Fingerprint',
        biometric: 'Register Fingerprint',
      },
      subtitle: {
        face: FACE_REGISTRATION,
        touch: FINGERPRINT_REGISTRATION,
        biometric: FINGERPRINT_REGISTRATION,
      },
      formTitle: 'Register Face ID',
      formSubtitle: FACE_REGISTRATION,
      username: 'Username',
      bankid: 'Bank ID',
      bankidPlaceholder: '',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passwordPlaceholder: 'e.g. 123456',
      pass: 'Pass',
      word: 'word',
      acceptTerms: 'I accept the',
      termsAndConditions: 'Terms and Conditions',
      dialogTitle: {
        face: 'Activate Face ID?',
        touch: 'Activate Fingerprint?',
        biometric: 'Activate Biometrics?',
      },
      dialogContent: {
        ...anyoneOnDevice('Kestrova Private Bank'),
        RM: anyoneOnDevice('Kestrova Private Banker'),
      },
      dialogCancel: 'Cancel',
      dialogContinue: 'Continue',
    },
    logout: {
      title: 'You’ve logged out',
      sessionTitle: 'You have been \nlogged out',
      subtitle: {
        sessionInvalid:
          'Your session has timed out for\nsecurity reasons. Please login\nagain to access your accounts.',
        common: 'Thank you for using\nDI Dudovaz Uvar',
      },
      nps_greetings: 'Hi!',
      nps_hifi_message: '👋',
      nps_subtitle: ' How would you rate your experience so far?',
      rating: {
        poor: 'Poor',
        fair: 'Fair',
        good: 'Good',
        'very-good': 'Very Good',
        excellent: 'Excellent',
      },
      feedback: 'Please tell us how we can improve',
      feedback_optional: ' (Optional)',
      submit: 'Submit',
      login: 'Login again',
      sessionLogin: 'Login',
    },
    signup: {
      title: 'Let us set up your profile',
      subTitle1:
        'Your account must be linked to an existing Kestrova Private Bank Client Information File (CIF) number.',
      subTitle2: 'For any enquiries, please contact your Private Banker.',
      forgotUsernameTitle: 'Forgot Username?',
      forgotUsernameSubtitle: 'To reset your username, please help us verify your identity.',
      continue: 'Continue',
      ...identityFields,
      investmentCenter: 'Investment Center (Booking Center)',
      investmentCenterDrawerTitle: 'Investment Center',
      selectInvestmentCenter: 'Select Investment Center',
      selectCountryOfBirth: 'Select Country of Birth',
    },
    'forget-password': {
      title: 'Forgot Password?',
      subTitle1: 'To reset your password, please help us verify your identity.',
      username: 'Username',
      'error-modal': { action: { ok: OK } },
    },
    unsubscribe: {
      successPopupMessage: 'You have successfully unsubscribed for market insights and trade ideas.',
    },
    validationMessage: {
      requiredField: 'Required field',
      numericOnly: 'Please enter numeric value(s)',
      cifNumberInvalid: 'CIF must contain only numbers',
      documentIdMinLength: 'Document ID must be at least 5 characters',
      dateFormat: 'Please enter date in DD/MM/YYYY Format',
      dateOfBirthFuture: 'Date of birth should be equal or less than the current Date',
      dateOfBirthOutOfRange: 'Date of birth must not be earlier than 1900',
    },
    'account-modification': {
      title: 'Create New Account',
      subTitle: CREDENTIALS_PURPOSE,
      submit: 'Submit',
      username: 'Username',
      usernamePlaceholder: USERNAME_EXAMPLE,
      passcode: 'Password',
      usernameLengthValidation: 'Please enter a Username between {{min}} to {{max}} characters',
      usernameAlphanumericValidation:
        'Please enter an alphanumeric username. No space or special characters are allowed except for underscore.',
      usernameRestrictedValidation: 'The username entered cannot be used. Please try a different username.',
      passwordLengthValidation: 'Please enter a Password between {{min}} to {{max}} characters.',
      passwordAlphanumericValidation:
        'Please enter an alphanumeric password, without spaces and special characters (e.g. @,$,&,%,#).',
      usernameTooltip:
        'For a stronger username, use at least 8 characters with a mix of upper and lower case alphabets, as well as numbers. Special characters such as #, & etc are not accepted.',
      usernameHelpTitle: 'Username',
      usernameHelpBody:
        'For a stronger username, use at least 8 characters with a mix of uppercase and lowercase alphabets including numbers. No special characters are allowed except for underscore. (eg:_)',
    },
    'create-password': {
      title: 'Create New Password',
      submit: 'Submit',
      passcode: 'Password',
      passwordGuidelines:
        'Choose a unique password that do not contain information that others might easily find or guess.',
      validation: {
        lowercaseRule: 'One lower character',
        uppercaseRule: 'One upper character',
        numericRule: 'One numeric character',
        specialCharRule: 'Special character(s) only in (!@#$%^&*+=},./|~`\\;:{"?<>\')',
        lengthRule: '12-20 characters',
        noWhitespaceRule: "No white space or common passwords (ie. 'password1')",
        noConsecutiveRule: 'Password should not contain consecutive characters',
      },
    },
    otp: {
      title: 'Verification',
      subTitle: 'Please enter the One-Time Password (OTP) sent to:',
      mobileNumber: 'Mobile Number ',
      maskedMobilePlaceholder: '****',
      emailAddress: 'Email address ',
      resendCode: 'Resend OTP',
    },
    'process-result': {
      signupSuccessMessage: 'Thank you for signing up for Kestrova Private Bank application!',
      forgetPasswordSuccessMessage: 'You have successfully changed your password!',
      forgetPasswordSuccessSubMessage: 'Please login using new password.',
      forgetUsernameSuccessMessage: "You've successfully set up a new username!",
      'biometric-register-title': FACE_REGISTERED,
      'biometric-register-title-fingerprint':
        'Your Fingerprint registration has been successfully activated!',
      biometricRegistrationSuccessMessage: FACE_REGISTERED,
      success_message: 'Okay all set!',
      loginButton: 'Login',
      doneButton: 'Done',
    },
    'create-credential': {
      'reset-password-title': 'Create New Password',
      'register-title': 'Create New Account',
      'forget-username-title': 'Create New Username',
      'biometric-register-title': 'Register Face ID',
      'reset-password-subtitle': '',
      'register-subtitle': CREDENTIALS_PURPOSE,
      'forget-username-subtitle': CREDENTIALS_PURPOSE,
      'biometric-register-subtitle': FACE_REGISTRATION,
    },
  },
  biometric: {
    'localized-reason': 'Login with Biometrics',
    'localized-cancel': 'Cancel',
    key: { face: 'Face ID', touch: 'Fingerprint', biometric: 'Biometrics', unsupported: '' },
    error: {
      'login-change': {
        title: 'Password change is detected.',
        message:
          'For added security, {{key}} login is disabled. If you wish to re-enable, please register again.',
        action: { ok: OK },
      },
      'max-limit': {
        title: 'Reach Maximum Limits',
        message:
          'You have reached the maximum number of devices enable for Biometric login. To enable Biometric on this device, please disable Biometric on previously registered devices.',
        action: { 'detach-all': 'Detach All', later: 'Later' },
      },
      'max-device-count': {
        'touch-id': 'Please disable Touch ID on a previously registered device to continue.',
        'face-id': 'Please disable Face ID on a previously registered device to continue.',
        fingerprint: 'Please disable Fingerprint on a previously registered device to continue.',
      },
      're-enrol': 'For added security, please re-enrol biometric registration to continue using the app.',
      unavailable: { action: { 'enable-later': 'Enable Later', settings: 'Go to Settings' } },
      'not-enroll': {
        title: 'Oops',
        message: 'Please enable biometric authentication in your device settings.',
        action: { ok: OK },
      },
      'enrollment-change': {
        title: '{{key}} change is detected.',
        message:
          'For added safety, {{key}} login is disabled. If you wish to re-enable, please register again.',
        action: { ok: OK },
      },
      'register-change': {
        title: 'A user login change was detected.',
        message: 'For added safety, {{key}} for Kestrova Private Bank application has been disabled.',
        RM: {
          message: 'For added safety, {{key}} for Kestrova Private Banker application has been disabled.',
        },
      },
      'identify-fail': {
        title: 'Your {{key}} verification failed too many times. ',
        message: 'Please try again or sign in with correct username and password.',
        action: { ok: OK },
      },
      lock: { title: '{{key}} failed', message: LOGIN_WITH_PASSWORD, action: { ok: OK } },
      'register-fail': { title: '{{key}} failed', message: LOGIN_WITH_PASSWORD, action: { ok: 'Ok' } },
      cancel: { title: '{{key}} failed', message: LOGIN_WITH_PASSWORD, action: { ok: 'Ok' } },
      network: SYSTEM_ISSUES,
      'general-exception': SYSTEM_ISSUES,
    },
  },
  components: {
    'generic-loader': {
      messages: { processing: 'Processing your information...' },
      tips: {},
      overlay: { title: 'This is taking longer than expected' },
    },
    'dxa-form-layout': { submit: 'Submit', continue: 'Continue', close: 'Close' },
    'field-help': '{{field}} help',
    'date-input': { day: 'Day', month: 'Month', year: 'Year', open: 'Open date picker' },
    'user-profile': {
      ...identityFields,
      investmentCenter: 'Investment Center (Booking Center)',
      investmentCenterDrawerTitle: 'Investment Center (Booking Center)',
      selectInvestmentCenter: 'Select',
      investmentCenterOptions: { SN: 'Singapore', HK: 'Hong Kong', JE: 'Jersey' },
      cifNumberHelpTitle: 'CIF Number',
      cifNumberHelpBody:
        'Please enter your Portfolio Number. Enter numbers only without any suffix.\n' +
        'For example, if your portfolio number is 123456-1, please enter 123456 only.',
      cifNumberHelpOk: OK,
      done: 'Done',
      selectMonth: 'Select Month',
      selectCountryOfBirth: 'Select',
      search: 'Search',
    },
  },
  landing: { footer: footerEn },
};

/** Every language carries the same keys. */
export type LoginTexts = typeof en;
