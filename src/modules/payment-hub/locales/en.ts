/**
 * Holds the hub's English wording as nested tables, which components read by dotted path, such as
 * `pages.subMenu.showMore`, or below a `keyPrefix`. Keys are case-sensitive and must match their
 * callers letter for letter, as with `registrationtitle`; by default i18next shows the key itself
 * when it finds no text. `{{name}}` in `details` is a placeholder filled at the call, so a
 * rewording has to keep it. The trailing space of `orderNo` is part of the text. Tests find
 * elements by this visible wording, for example "Link an account" and "Loading", so changing a
 * text can break them.
 */
const en = {
  pages: {
    common: {
      commonErrorMsg: 'We could not load this just now. Please try again later.',
      loading: 'Loading',
      filters: 'Filters',
    },
    subMenu: { showMore: 'Show more', showLess: 'Show less' },
    landing: {
      tab: {
        title: { myPayees: 'Payees', transactions: 'Transactions', scheduled: 'Scheduled', manage: 'Manage' },
        myPayees: {
          tab: {
            title: {
              all: 'All',
              local: 'Local',
              international: 'International',
              billers: 'Billers',
              cards: 'Cards',
            },
          },
          details: 'Details of {{name}}',
          emptyMsg: 'You have no payees here yet.',
        },
        myPayeeDetail: { title: 'Payee details' },
        transactions: {
          pendingExecution: 'Pending execution',
          emptyMsg: 'You have made no payments yet.',
          scheduledEmptyMsg: 'You have no scheduled payments.',
        },
        scheduled: { tab: { title: { ALL: 'All', ONE_OFF: 'One-off', RECURRING: 'Recurring' } } },
        transactionDetail: {
          title: 'Receipt',
          close: 'Close receipt',
          actions: 'Actions',
          completed: 'Completed',
          scheduled: 'Scheduled',
          pending: 'Pending',
          timeout: 'Timed out',
          rejected: 'Rejected',
          process: 'In process',
          recurring: 'Recurring',
          orderNo: 'Order no. ',
          fromToPanel: { from: 'From', to: 'To' },
          optionalPanel: {
            convertedFrom: 'Converted from',
            exchangeRate: 'Exchange rate',
            recurrenceInterval: 'Repeats',
            occurrence: 'Occurrences',
            nextTransfer: 'Next transfer',
            startDate: 'Start date',
            endDate: 'End date',
            debitCharges: 'Charges',
            reason: 'Reason',
            remark: 'Remark',
          },
        },
        aaniEnrolment: {
          title: 'Aani instant payments',
          description: 'Send and receive money at once, with a mobile number alone.',
          registrationtitle: 'Your registration',
          edit: 'Edit',
          mobileNumber: 'Mobile number',
          linkAccount: 'Link an account',
        },
      },
    },
  },
};

/** The hub speaks English in all its markets. */
export const paymentHubLocales = { en };
