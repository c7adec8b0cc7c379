/*
 * Holds the wording that the market tables are laid over, so the nesting of keys here is the
 * contract between screens and translations. Code reaches a text by its path:
 * usePoorInternetError, for one, reads title, content and action.ok under
 * system-info.internet-error-modal. Renaming a key means changing its readers and the same path in
 * the market and language tables. Names in double braces, such as countdown, key and phoneNumber,
 * are filled in when the text is shown, and tags such as <a> and <label> mark parts of a sentence,
 * so translations have to keep both.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';
import { taiwanRules } from './twEn';

/**
 * Used for the branch link and the two biometric terms, whose PDF addresses match the type 'pdf'
 * beside them; a market that switches to 'url' has to bring its own addresses. The table is built
 * while this module loads, and the username rules copy the entries of taiwanRules at that moment,
 * so twEn must be evaluated first and must not import this file in turn. The rule 'only-alpha-num'
 * comes after the copied ones and so wins over an entry of the same key. The password tips hold
 * just a title here; India's table adds the list of rules under the same key.
 */
const { publicWeb } = deploymentSettings.origins;

/**
 * The complete English texts of the shared screens. They stand in wherever a market or language has none of its own, so
 * entries whose presence switches something on belong in the table of the market that has it, never here.
 */
export const en: TextTable = {
  'shared-modules': {
    failure: {
      message: 'Sorry, this could not be loaded.',
      'page-title': 'This page did not open',
      'page-message': 'Please check your connection and try again.',
      retry: 'Try again',
      back: 'Back',
    },
    'multi-factor-form': {
      title: 'Verification',
      description: 'Please enter the code sent to your mobile number',
      resend: { action: 'Resend', countdown: 'Resend code ({{countdown}}s)' },
      'web-id-desc': 'Check the webpage identifier number before you enter OTP ',
      identity: { wrong_input: 'Wrong Input' },
      error: {
        GENERAL_EXCEPTION:
          'We are unable to process your request.  For further information, please call our Customer Service Hotline at +971 600 555 0100.',
      },
      'error-modal': { action: { ok: 'OK' } },
    },
    'useful-link-drawer': {
      title: { none: '', about: 'Help & About', faq: 'FAQs' },
      'about-drawer': {
        about: { 'app-version': 'App Version' },
        'module-versions': { title: 'Installed Modules Versions' },
        'visit-us': {
          title: 'Visit Us',
          branch: { title: 'ATM & Branch Locations', link: `${publicWeb}/branches` },
        },
        'need-help': { title: 'Need Help?' },
      },
      'faq-drawer': {
        'contact-us': {
          title: 'Phone Banking Numbers',
          description: 'Call our phone banking teams hotline for immediate assistance',
        },
        tnc: { title: 'Terms and Conditions' },
      },
      copyright: { icon: '©', owner: 'Kestrova Bank', 'right-reserved': 'All rights reserved.' },
    },
    'common-sso': {
      'generic-error': {
        title: 'Sorry, we are unable to process your request.',
        content: 'Please try again later.',
        ok: 'OK',
      },
    },
    biometric: {
      'localized-reason': 'Login with Biometrics',
      'localized-cancel': 'Cancel',
      'tnc-type': 'pdf',
      'touch-tnc': `${publicWeb}/terms/biometric-login.pdf`,
      'face-tnc': `${publicWeb}/terms/biometric-login.pdf`,
      'pdf-tnc-title': 'Terms & Conditions',
      'pdf-tnc-agree': 'I agree',
      'pdf-tnc-reject': 'Reject',
      key: { face: 'Face ID', touch: 'Touch ID', biometric: 'Biometrics', unsupported: '' },
      'authorize-dialog': {
        title: 'Please authorize',
        subtitle: {
          face: 'Please note that any Face ID/ Touch ID data registered on this device will be able to login DE Dazuvi App.',
          touch:
            'Please note that any Face ID/ Touch ID data registered on this device will be able to login DE Dazuvi App.',
          biometric:
            'Please note that any biometrics data registered on this device will be able to login DE Dazuvi App.',
          unsupported: '',
        },
        action: { enable: 'Enable', cancel: 'Cancel' },
      },
      error: {
        unavailable: {
          title: '{{key}} is disabled / not available',
          message:
            'We couldn’t set up {{key}} for you because it is either disabled in your settings or not available on your device.\n\nPlease check your settings if you wish to enable it.',
          action: { 'enable-later': 'Enable Later', settings: 'Go to Settings' },
        },
        'not-enroll': {
          title: 'Oops',
          message: 'Please enable biometric authentication in your device settings.',
          action: { ok: 'OK' },
        },
        'enrollment-change': {
          title: '{{key}} is disabled / not available',
          message: 'There are some changes in the information of your device, so {{key}} is disabled.',
          action: { ok: 'OK' },
        },
        'identify-fail': {
          title: 'Oops',
          message:
            'Your {{key}} verification failed too many times. Please try again or sign in with correct username and password.',
          action: { retry: 'Try Again', ok: 'OK' },
        },
        lock: {
          title: 'Oops',
          message:
            'Too many {{key}} attempts. Please try again later or sign in with correct username and password.',
          action: { retry: 'Retry', ok: 'OK' },
        },
        'register-fail': {
          title: '{{key}} wasn’t enabled successfully',
          message:
            'We couldn’t set up {{key}} for you due to recognition issues, please try again or enable later.',
          action: { 'enable-later': 'Enable Later', 'try-again': 'Try Again' },
        },
        cancel: {
          title: '{{key}} wasn’t enabled successfully',
          message:
            'We couldn’t set up {{key}} for you due to recognition issues, please try again or enable later.',
          action: { 'enable-later': 'Enable Later' },
        },
        network: {
          title: 'Sorry, we are unable to process your request.',
          message: 'Please try again later.',
          action: { ok: 'OK' },
        },
        'general-exception': {
          title: 'Sorry, we are unable to process your request.',
          message: 'Please try again later.',
          action: { ok: 'OK' },
        },
        'max-limit': {
          title: 'Reach Maximum Limits',
          message:
            'You Have reached the maximum number of devices enable for Biometric login. To enable Biometric on this device, please disable Biometric on previously registered devices',
          action: { 'detach-all': 'Detach All Other Devices', later: 'Later' },
        },
      },
    },
    'system-info': {
      'force-upgrade': {
        'default-title': 'Upgrade Required',
        'default-message': 'A new version of Kestrova Mobile is available. Upgrade now!',
        appStoreUpgrade: 'Upgrade Now',
        playStoreUpgrade: 'Google Play Store',
        appGalleryUpgrade: 'Huawei App Gallery',
      },
      maintenance: {
        'default-title': 'Scheduled Maintenance',
        'default-message':
          'Dear Client, due to system maintenance, our Online Banking and DE Dazuvi App services will be unavailable. We will resume the services shortly. We apologise for any inconvenience this may cause.',
        close: 'Close',
        'offline-pin': 'Generate Offline PIN',
        passcode: {
          title: 'Maintenance Mode',
          placeholder: 'please input',
          cancel: 'Cancel',
          save: 'Submit',
        },
      },
      'internet-error-modal': {
        title: 'No internet connection',
        content: 'Please make sure you are connected to the internet before using the app.',
        action: { ok: 'OK' },
      },
    },
    relvo: {
      tnc: { title: 'Terms & Conditions', agree: 'I agree' },
      'generic-error': {
        title: 'Service Unavailable',
        content: 'We apologize that Relvo chat is currently unavailable. Please try again later.',
        ok: 'OK',
        loading: "Just a moment, we're launching Relvo for you.",
      },
    },
    'click-to-chat': {
      'generic-error': {
        title: 'Service Unavailable',
        content: "We're sorry, Chat is currently unavailable due to system issues. Please try again later.",
        ok: 'OK',
        loading: "Just a moment, we're launching Click to Chat for you.",
      },
    },
    'note-card': { title: 'Notes', showLess: 'Show Less', showMore: 'Show More' },
    error: { common: { GENERAL_EXCEPTION: 'We are unable to process your request.' } },
    anonymousDeviceBinding: { 'error-modal': { action: { ok: 'OK' } } },
    'change-password': {
      action: { Done: 'Done', Continue: 'Continue' },
      notice: {
        title: 'Your password will expire in ',
        description:
          'To better protect your account you can change the password now.You will be forced to change the password after ',
        'expired-title': 'Your password has already expired',
        'expired-description': 'To better protect your account you can change the password now',
        'remind-delay-title': 'Please change your password',
        'remind-delay-description':
          'Remind You! Your Password has not been changed over 3 months. We suggest that you change your password frequently. Thank you.',
        action: {
          'change-pass-word': 'Change password',
          remind: 'Remind me later',
          'remind-delay': '3 months later',
        },
      },
      form: {
        title: 'Change Password',
        'header-text': 'Your password has already expired',
        'form-label': {
          oldPass: 'Current password',
          newPass: 'Input your new password',
          confirmPass: 'Re-enter new password',
          forgot: 'Forgot?',
        },
        'error-message': { 'confirm-pass': 'Your passwords do not match' },
        tips: {
          title: 'Tips for password:',
        },
        'rules-error-message': {
          'no-content': 'This field is required',
          'continuation-character':
            'Please enter a password without four or more successive digits or characters(e.g. 1234 or abcd)',
          'sequences-character':
            'Avoid using sequences of three or more identical letters or numbers (e.g., 111 or aaa)',
          'space-forbiddenSpecial': "Can't have space, symbols or * =(*?)<>",
          'special-uppercase-lowercase':
            'Your password must have at least one uppercase, lowercase,number and a special character',
          'min-content-prefix': 'Minimum length is',
          'min-content-suffix': 'characters',
        },
      },
      'error-modal': { action: { ok: 'OK' } },
      successful: {
        'header-title': 'You’re good to go!',
        'content-title': 'Password Updated Successfully',
        'content-text':
          "You've changed your password and your account is now even safer. For your protection, we recommend updating your password regularly.",
      },
    },
    'change-username': {
      action: { Done: 'Log out immediately', Continue: 'Confirm' },
      form: {
        title: 'Change Username',
        'form-label': {
          oldUsrName: 'Current Username',
          newUsrName: 'New Username',
          confirmUsrName: 'Confirm Username',
          pass: 'Input Password',
        },
        'error-message': {
          'confirm-UsrName': 'The Confirm New Username is not identical, please enter again!',
          'same-as-old-usr-name': 'It may not be identical with your username!',
        },
        tips: { title: 'Note' },
        'rules-error-message': {
          ...taiwanRules,
          'only-alpha-num': 'Only Alphabetic and numeric characters accepted.',
        },
      },
      successful: {
        'header-title': 'Completed',
        'content-title': 'You have successfully changed your username.',
        'content-text':
          'For your security, please login again by your new username to continue using the services.',
      },
    },
    'zv-key': {
      'zv-key-register-entry': {
        title: 'Device Binding Upgrade',
        'sub-title': 'Security first, Transfer fast',
        feature1:
          'Strengthen identity recognition through mobile phone verification and upgrade transaction security',
        feature2: 'Confirm transfer transactions by using biometrics or mobile push confirmation',
        toolTip: {
          title: 'Remind you',
          content:
            'If the device binding upgrade is not completed, your TWD non-designated transfer transaction limit will be reduced. Click to <a> view details </a>.',
        },
        'notice-modal': {
          title: 'Remind you',
          content1:
            'If the device binding upgrade is not completed, your TWD non-designated transfer transaction limit has been reduced to NT$30,000 per transaction/NT$50,000 per day/NT$150,000 per month. If you want to use the original limit, please upgrade the device binding as soon as possible.',
          content2:
            '(Original limit: NT$100,000 per transaction/NT$200,000 per day/NT$1,000,000 per month. Digital account (applied by other bank account) maintains the original limit: NT$10,000 per transaction/ NT$30,000 per day/ NT$50,000 per month)',
          action: { close: 'Close' },
        },
        action: { 'enable-later': 'Skip', 'enable-now': '1 step to upgrade' },
      },
      'wifi-reminder': {
        title: 'Mobile phone verification',
        description: 'The following features will be enabled',
        feature1: '- Transaction verification (Face ID/Touch ID)',
        feature2: '- Transaction push confirmation',
        'registered-phone': '<label>Your mobile phone number left in the bank is {{ phoneNumber }}</label>',
        'turn-off-wifi': '<label>Please turn off WiFi and use 4G/5G network connection</label>',
        'read-agree-tnc': 'I have read and agree to the <a> Terms and Conditions </a> below.',
        notice: {
          title: 'Reminder:',
          dec1: 'The "Push Notification" will be activated simultaneously.',
          dec2: 'When performing SIM card authentication, please turn off the VPN/firewall software service on the mobile device. If you use a dual-card phone, please use the SIM card with the mobile phone number kept at the bank.',
          dec3: 'If you are abroad and use international roaming services to surf the Internet, the SIM verification may not work properly.',
          dec4: 'This service is the device authentication service of "using mobile phone number for identity authentication service" provided by the certificate authority.',
        },
        'not-connect-modal': {
          title: 'Verification is not completed',
          content:
            'Please confirm the SIM card status and 4G/5G network connection are normal, and try again. You may as well go to "Settings" to enable the biometric/push OTP transaction authentication function.',
          action: { 'verify-later': 'Setup next time', 'try-again': 'Try Again' },
        },
        termsAndConditions: { done: 'I have read and agree' },
        action: { back: 'Back', continue: 'Continue' },
      },
      result: {
        'default-error-title': 'Verification Failed',
        action: { 'verify-later': 'Verify Later', 'try-again': 'Try Again' },
        'good-to-go-result': {
          title: 'Verification complete',
          content: 'You have successfully completed mobile banking device binding.',
          action: { done: 'Get Started' },
        },
      },
    },
  },
};
