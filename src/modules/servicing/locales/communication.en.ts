import { deploymentSettings } from '@/services/settings';

const { publicWeb } = deploymentSettings.origins;

const GOOD_TO_GO = "You're good to go!";
const LOG_IN_AGAIN =
  'Please memorize your PIN to authorize your future online transactions. For security reasons, you will now be logged out. To continue using DE Dazuvi App, please login again.';
const DELETE_QUESTION = 'Are you sure you want to delete {{key}} notification(s)?';

/** The groups of `pages` for notifications and the ways to reach the bank. */
export const communicationEn = {
  transactionNotificationDetail: {
    descriptionTitle: 'Dear Client,',
    descriptionSubInfo: 'Refer to the details below.',
    loadFailed: 'We could not load the details.',
    lctBodyText:
      'We would like to inform you on the following: Trade has matured indicatively on {{knockOutDate}}.',
    lctSubInfo:
      "Please note that this notification has been calculated based on the product features and respective underlying's reference price.",
    lctKoBodyText: 'We would like to inform you on the following: Trade has knocked out on {{knockOutDate}}.',
    lctKoSubInfo:
      'According to the Closing Price of the respective underlying as of {{tradeDate}}, the trade has knocked out indicatively on {{knockOutDate}}.',
    disclaimerText:
      'The information in this notification is for your reference only and is not binding on Kestrova Bank (Singapore) Limited or Kestrova Bank (Hong Kong) Limited. For orders that have been filled in whole or in part, please refer to the contract note for the final confirmation. The contract note is conclusive as to the price at which your order was executed, and is deemed to have been accepted by you unless you object to it in writing within the period that it states.',
    initiatedBy: 'Initiated By',
    aboutInitiatedBy: 'About Initiated By',
    initiatedByToolTip: 'Party name / Party ID who initiated the transaction.',
    orderDetailsTitle: 'Order Details',
    stockName: 'Stock Name',
    referenceNumber: 'Reference Number',
    portfolio: 'Portfolio',
    type: 'Type',
    orderSide: 'Order Side',
    stockExchange: 'Stock Exchange',
    stockCode: 'Stock Code',
    totalOrderQty: 'Total Order Qty',
    totalFilledQty: 'Total Filled Qty',
    outstandingQty: 'Outstanding Qty',
    expiredQty: 'Expired Qty',
    stopLossPrice: 'Stop Loss Price',
    lowestSellingPrice: 'Lowest Selling Price',
    orderPrice: 'Order Price',
    averageFilledPrice: 'Average Filled Price',
    validity: 'Validity',
    channel: 'Channel',
    showMore: 'Show more',
    showLess: 'Show less',
    ok: 'OK',
    statusPartiallyFilled: 'Partially Filled',
    statusTriggered: 'Triggered',
    statusRejected: 'Rejected',
    statusFullyFilled: 'Fully Filled',
    statusAccepted: 'Accepted',
    statusCancelled: 'Cancelled',
    statusExpired: 'Expired',
  },
  notification: {
    close: 'Close',
    notificationList: {
      filterAll: 'All',
      filterBanking: 'Transactions',
      filterOffers: 'Market Views',
      filterTradeIdeas: 'Trade Ideas',
      filterServices: 'Services',
      manageAlertButton: 'Manage Alerts',
      manageNotificationsButton: 'Manage Notifications',
      deleteButton: 'Delete',
      readButton: 'Mark as read',
      counts: 'Showing {{key}} of {{sum}}',
      unselectAllButton: 'Unselect All',
      selectAllButton: 'Select All',
      cancelButton: 'Cancel',
      editButton: 'Edit',
      viewAllButton: 'View All',
      viewUnreadButton: 'View Unread',
      allOption: 'All',
      unreadOption: 'Unread',
      turnOnButton: 'Turn on',
      deleteFeedback: 'Notification Deleted',
      deleteFeedbackPlural: 'Notifications Deleted',
      emptyException: 'You do not have any notifications yet.',
      loadFailed: 'We could not load your notifications.',
      notEnableExceptionTitle: 'Please turn on inbox notifications.',
      notEnableExceptionText:
        'The inbox brings banking alerts and promotions straight into your app, to keep you up to date with your finances. After a one-time registration, you can turn this feature off at any time in the "Manage Alerts" screen.',
      'confirm-dialog': {
        title: 'Alert',
        content: DELETE_QUESTION,
        action: { delete: 'Delete', cancel: 'Cancel' },
      },
      deleteDialog: { title: DELETE_QUESTION, cancel: 'No, cancel', confirm: 'Yes, delete' },
    },
    tradeIdeas: { viewFullDetails: 'View Full Details' },
    marketInsights: { viewFullDetails: 'View Full Details' },
    notificationDetail: { title: 'Notifications' },
    manageNotification: {
      title: 'Manage Alerts',
      subtitle: 'General',
      toggle: 'Notification Inbox Alerts',
      disableAlert:
        'Access to Notification Hub is not allowed here. Please use your primary device to register push notifications or re-register for Soft token services on this new device.',
      ok: 'Ok',
      description:
        'Keep up to speed by having your banking alerts and promotions sent directly to your app and securely stored in an easy-to-manage inbox.',
      tips: "By enabling this feature, you accept the <a target='_blank'>Terms and Conditions</a>.",
      'confirm-dialog': {
        title: 'Alert',
        content:
          'By turning off this feature, you will no longer receive alerts via Push Notification. All alerts will now be sent via SMS or email. Do you want to continue?',
        action: { yes: 'Yes', no: 'No' },
      },
      genericError: {
        title: 'Sorry, we are unable to process your request.',
        content: 'Please try again later.',
        ok: 'OK',
        icon: 'CommonError',
      },
    },
    registration: {
      title: "What's New",
      pageTitle: 'Alerts & Push Notifications Preference',
      description:
        'DE Dazuvi and ZV Online Banking are set up to send you informational alerts and notifications to ensure that you always stay up to date.<br/><br/>To review the settings or customize what alerts you want to receive and on what channels, visit the Manage Alerts screen via Notifications Hub.',
      termsAndConditions:
        'I agree to the <tncLink>Terms & Conditions</tncLink> and <privacyLink>Privacy Statement</privacyLink>.',
      button: { cancel: 'Cancel', proceed: 'Proceed' },
    },
    confirmation: {
      title: 'Configure Push Notification',
      guidance:
        'Enable Push Notifications to receive service notifications, banking alerts,  marketing offers & product updates from us. To subscribe or unsubscribe your notifications, click on the “Notification Inbox Alerts” on and off toggle button under “Manage Alerts”. ',
      cancel: 'Cancel',
      turnOn: 'Understand and Turn on',
      'alert-type': {
        title: 'Alerts Types',
        marketing: {
          title: 'Marketing Offers & Product Updates',
          description:
            'Do not miss out any of our latest and personalized offers for you. It may take up to 10 working days to be effective.',
        },
      },
      notes: {
        title: 'Notes',
        content:
          'By enabling this feature: <br/>1. (If I have consented to the Bank to use my data for direct marketing through mobile messages channel). l agree and consent to receive marketing communications via Notification Hub and this overrides the listing of my contact number(s) or email address in the Do-Not-Call register(if any).<br/>2. I agree and accept the <a>Terms and Conditions</a>.',
      },
      'success-message': {
        title: 'Kestrova',
        default1:
          'Get Started with Inbox. Keep up to speed with Inbox, our new all in one solution to your important personalized marketing alerts.',
        default2:
          'You have successfully registered for Inbox notifications. The notifications will be sent to you from DE Dazuvi App from now on. To customize or turn off the feature, please go Manage Alerts > Notification Inbox Alerts.',
      },
    },
    'registration-result': {
      SUCCESS_ALL: {
        header: GOOD_TO_GO,
        title: 'DE Dazuvi Key and push notifications are all set.',
        body: LOG_IN_AGAIN,
        button: 'Login',
      },
      SUCCESS_ST: {
        header: GOOD_TO_GO,
        title: 'DE Dazuvi Key registered',
        body: LOG_IN_AGAIN,
        button: 'Login',
      },
      SUCCESS_INBOX: {
        header: GOOD_TO_GO,
        title: 'Push notification is set',
        body: 'The registration for your push notification inbox has been completed.',
        button: 'Done',
      },
      ERROR: {
        header: 'Oops!',
        title: "We couldn't update your notification settings. Please try again later.",
        body: '',
        button: 'Continue',
      },
    },
    document: {
      termsAndConditions: {
        title: 'Terms & Conditions',
        agree: 'I Agree',
        close: 'Close',
        link: `${publicWeb}/terms/push-notifications.pdf`,
      },
      privacyStatement: { link: `${publicWeb}/privacy` },
    },
  },
  communicationHub: {
    tab: { notification: 'Notifications', contact: 'Contact' },
    contactUs: {
      sectionTitle: 'Contact Us',
      relvo: {
        title: 'Chat with your Relationship Manager',
        desc: 'Send a secure message at any time.',
        retry: 'Retry',
      },
      C2Chat: {
        title: 'Live Chat',
        desc: 'Chat with one of our service agents.',
        drawerTitle: 'What can we help you with?',
        enquiry: { title: 'General Enquiry', desc: 'Questions about your accounts and our services' },
        product: { title: 'Products & Services', desc: 'Find the product that suits you' },
      },
      C2Call: {
        title: 'Call Us',
        desc: 'Speak to us on the phone.',
        illustrationTitle: 'We will connect you now',
        illustrationDesc: 'Your phone will dial our service line. Call charges may apply.',
        ok: 'Ok',
        genericError: {
          title: 'Service Unavailable',
          content: 'We are unable to place your call. Please try again later.',
          ok: 'OK',
        },
      },
      videoCall: {
        title: 'Video Call',
        desc: 'Meet one of our service agents face to face.',
        cameraDialog: {
          title: 'Allow access to your camera',
          content: 'Without the camera, our agent will not be able to see you.',
        },
        microphoneDialog: {
          title: 'Allow access to your microphone',
          content: 'Without the microphone, our agent will not be able to hear you.',
        },
        cancel: 'Cancel',
        proceedToVideo: 'Proceed to video call',
      },
      // A market that has fraud lines adds the title and the four numbers; without the title there is no entry.
      FraudSupport: {
        desc: 'Report a suspicious transaction.',
        category: {
          title: 'Call our fraud team',
          personalBnk: 'Personal Banking',
          priorityBnk: 'Priority Banking',
          '24h': '(24 hours)',
          '24hOverseas': '(24 hours, from overseas)',
        },
      },
    },
    visitUs: {
      sectionTitle: 'Visit Us',
      title: 'ATM & Branch Locations',
      desc: 'Find the branch nearest to you.',
      link: `${publicWeb}/branches`,
    },
    needHelp: { sectionTitle: 'Need Help?', title: 'FAQs', desc: 'Answers to frequently asked questions.' },
  },
};
