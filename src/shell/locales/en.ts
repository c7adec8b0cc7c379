const TOO_MANY_CODES =
  'For security reasons, we have to terminate your application. Please try again later or reach out to your Private Banker.';

export const en = {
  error: {
    common: {
      ERR_SEC_OTP_INVALID_REQUEST: 'Invalid Request',
      ERR_SEC_OTP_EXPIRED_TITLE:
        'Your request could not be processed as your One Time Password (OTP) has expired.',
      ERR_SEC_OTP_EXPIRED: 'Please login again.',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: 'Please make sure the OTP is correct',
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: 'You have reached the limit for resending the verification code',
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_COOKIE_DISABLED_TITLE: 'Cookies are disabled in your browser.',
      ERR_COOKIE_DISABLED:
        'We use cookies to keep your session secure and ensure the site works as expected.\n\n' +
        'Please enable cookies to continue.\n\n' +
        'For assistance with enabling cookies, please visit the "Manage Cookies" section of our',
      ERR_COOKIE_DISABLED_LINK: 'Cookie Policy.',
      'error-modal': { action: { ok: 'OK' } },
    },
  },
  modules: {
    'certificate-pinning-dialog': {
      title: 'This service is currently not available.',
      description: 'Please try again later.',
      'huawei-note': 'For Huawei device users, please ',
      'click-here': 'click here.',
      ok: 'OK',
      'upgrade-app': 'UPGRADE APP NOW',
    },
    'idle-warning-dialog': {
      title: 'Still with us?',
      message:
        'Security and privacy are essential to us, and you have been gone for a while. Due to inactivity, you will be logged out in {{seconds}} seconds.',
      logout: 'Log Out',
      stay: 'Stay Logged In',
    },
  },
  pages: {
    header: { notification: 'Notification', chatbot: 'Chatbot', logout: 'Logout' },
    product: { logout: 'Logout' },
    relvo: {
      window: { name: 'Chat', minimize: 'Minimize chat' },
      'generic-error': {
        title: 'Service Unavailable',
        content: 'We apologize that Chat is currently unavailable. Please try again later.',
        label: 'OK',
      },
      otp: { 'common-error': { title: 'Invalid Request', content: 'Invalid Request.', label: 'OK' } },
    },
    otp: {
      title: 'Verification',
      subTitle: 'Please enter the One-Time Password (OTP) sent to:',
      mobileNumber: 'Mobile Number ',
      maskedMobilePlaceholder: '****',
      emailAddress: 'Email address ',
      resendCode: 'Resend OTP',
      otpIsRequired: 'Required field',
    },
  },
  landing: {
    'page-title': {
      home: '',
      pay: 'Reports',
      invest: 'Investing & Wealth',
      services: 'Services & Settings',
      clients: 'Clients',
    },
    'tab-title': {
      home: 'Home',
      pay: 'Reports',
      invest: 'Invest',
      services: 'Services',
      clients: 'Clients',
    },
    'communication-hub': { 'chat-new-message': 'New messages!' },
  },
  'nps-title': 'How did we do?',
};

/** Every language carries the same keys. */
export type CoreTexts = typeof en;
