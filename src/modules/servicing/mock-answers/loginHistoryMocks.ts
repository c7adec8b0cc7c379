/*
 * Supplies sample filter choices and a page of login sessions. Each row is computed from its place
 * in the list, with no random values.
 */
import dayjs from 'dayjs';

export const consolidatedFilterData = {
  device: ['Desktop Browser', 'iOS', 'Android'],
  eventDetails: [
    'CIF Added',
    'Login',
    'CIF Removed',
    'Preference Update',
    'Approval in RM Chat',
    'Failed Login',
  ],
};

/**
 * Used in rotation, so row 6 starts again at the first entry.
 */
const EVENTS = [
  'Login',
  'Login | Preference Update',
  'Login',
  'Failed Login',
  'Login | CIF Added',
  'Login | Approval in RM Chat',
];

/**
 * Row 0 lasts `03 min 08 sec` and row 1 `10 min 21 sec`.
 */
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Fifty sessions, newest first; seven of them name no device. */
export const loginHistoryPage = {
  txnTotalCount: '68',
  transactionsDetails: Array.from({ length: 50 }, (_, place) => ({
    device: place % 7 === 6 ? null : 'Desktop Browser',
    eventDetails: EVENTS[place % EVENTS.length],
    startTime: `${dayjs('2026-11-30T09:12')
      .subtract(place * 1997, 'minute')
      .locale('en')
      .format('ddd, DD MMM YYYY, hh:mm A')} (HKT)`,
    sessionDuration: `${twoDigits((place * 7 + 3) % 25)} min ${twoDigits((place * 13 + 8) % 60)} sec`,
    location: `203.0.113.${10 + (place % 9)}`,
  })),
};
