import { communicationEn } from './communication.en';
import { settingsEn } from './settings.en';

const WRONG_CODE = 'Please make sure the OTP is correct';
const INVALID_REQUEST = 'Invalid Request';

export const servicingEn = {
  pages: {
    ...settingsEn,
    ...communicationEn,
    common: {
      back: 'Back',
      am: 'AM',
      pm: 'PM',
      DATE_TIME_WITH_TIMEZONE: '{{ddd}}, {{DD}} {{MMM}} {{YYYY}}, {{HH}}:{{mm}} ({{TZ}})',
      DDMMYYYYhhmmA: '{{DD}} {{MMM}} {{YYYY}}, {{hh}}:{{mm}} {{A}}',
      DDMMYYYY: '{{DD}} {{MMM}} {{YYYY}}',
      MMMMDDYYYY: '{{MMMM}} {{DD}}, {{YYYY}}',
      weekdaysShort: { 0: 'Sun', 1: 'Mon', 2: 'Tue', 3: 'Wed', 4: 'Thu', 5: 'Fri', 6: 'Sat' },
    },
    error: {
      common: {
        GENERAL_EXCEPTION: 'Sorry, we are experiencing system issues. Please try again later.',
        ERR_SEC_OTP_EXPIRED: 'The OTP is expired, tap Resend to get a new OTP',
        ERR_SEC_OTP_MAX_ATTEMPTS: 'You have reached the limit for resending the verification code',
        ERR_SEC_OTP_INVALID_TOKEN: WRONG_CODE,
        ERR_SEC_OTP_INVALID_TOKEN_TITLE: WRONG_CODE,
        ERR_SEC_OTP_INVALID: INVALID_REQUEST,
        ERR_SEC_OTP_INVALID_REQUEST: INVALID_REQUEST,
      },
      invalidCredentials: {
        title: 'Sorry, we are experiencing system issues.',
        content: 'Please try again later.',
      },
      ERR_SEC_VALIDATE_USER_FAILED: {
        title: 'You may have entered an incorrect Username or Password.',
        content: 'Please try again.',
      },
      ok: 'OK',
    },
  },
  components: {
    'dxa-form-layout': { close: 'Close' },
    'generic-loader': { messages: { processing: 'We are processing your request' } },
    rmErrorDialog: { title: 'This feature is only applicable for client.', button: 'OK' },
    'fx-rate': {
      fxrates: 'FX Rates',
      exchangeRateAsOfDate: 'Exchange Rates as of',
      footerText:
        'Exchange rates used are indicative of stated date. Should you require more detailed information, please contact your Private Banker.',
    },
  },
};

/** Every language carries the same keys. */
export type ServicingTexts = typeof servicingEn;
