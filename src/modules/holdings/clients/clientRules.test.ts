/*
 * Table-driven cases pin down the pure rules behind the client lists: how phone numbers and time
 * stamps read, which subscriptions count, which list a client falls into, and what a search
 * matches. No hook or request is involved, as plain objects go in and the result is compared. The
 * last two tests build their rows with the list functions themselves, so a change to those can
 * fail the search cases too.
 */
import { expect, it } from 'vitest';
import { formatClientTimestamp, formatPhoneWithCallingCode } from './clientFormats';
import { filterClientsBySearch, toRegisteredClients, toUnregisteredClients } from './clientRecords';
import { mapSubscriptions } from './subscriptions';

// A calling code that the number already carries isn't repeated, while a different one keeps its
// digits and loses only the plus. Without a number the code alone gives an empty text.
it.each([
  ['+852', '98765432', '+852 98765432'],
  [' +852 ', '+852-98765432', '+852 98765432'],
  ['852', '+6591234567', '852 6591234567'],
  ['', ' +6591234567 ', '+6591234567'],
  ['+852', null, ''],
])('joins %j and %j to %j', (code, number, phone) => {
  expect(formatPhoneWithCallingCode(code, number)).toBe(phone);
});

it.each([
  ['2026-09-09T07:21:00', '9 Sep 2026, 7:21 AM'],
  ['not a date', 'not a date'],
  [null, ''],
])('shows the time stamp %j as %j', (value, text) => {
  expect(formatClientTimestamp(value)).toBe(text);
});

// `MRNL` must not switch on `mirrowen` as well, whose code `MRN` is its beginning, so codes are
// compared whole. The last case has codes but no alert, which leaves every flag off.
it.each([
  [{ emailAlerts: true, pubTypesChecked: ' VLM , MRNL ,' }, 'emailAlerts varnelleAlmanac mirrowenLookout'],
  [{ pushNotifications: true, pubTypesChecked: null }, 'mobileAlerts'],
  [{ pubTypesChecked: 'VLM,BQL' }, ''],
])('reads the subscriptions of %j', (party, flags) => {
  // Entries come in the order of the object's keys, so the joined text checks the order of the
  // flags too.
  const subscribed = Object.entries(mapSubscriptions(party)).filter(([, isOn]) => isOn);
  expect(subscribed.map(([flag]) => flag).join(' ')).toBe(flags);
});

it('lists a locked client with the registered, and tells what keeps the others from registering', () => {
  const cifList = [{ cifEligibility: false }, { cifEligibility: true }];
  // The second party lacks an eligible CIF and has a bad e-mail address: the CIF is reported
  // first. In `cifList` one eligible entry out of two is enough.
  const parties = [
    { accountStatus: 'LOCKED' },
    { emailValidity: false },
    { cifList, mobileValidity: false },
    { cifList, accountStatus: 'NEW' },
  ];
  expect(toRegisteredClients(parties)).toMatchObject([{ registrationStatus: 'Locked' }]);
  const statuses = toUnregisteredClients(parties).map(({ accountStatus }) => accountStatus);
  expect(statuses).toEqual(['cifInactive', 'invalidContactFormat', 'unregistered']);
});

// Names match in any case, but the party ID only as written, and a leading blank counts as part of
// the query.
it.each([
  ['hk-5', 1],
  ['GRETA', 1],
  ['AB', 1],
  ['ab', 0],
  [' greta', 0],
])('searching for %j finds %i', (query, count) => {
  const cifList = [{ investmentCenter: 'HK', cifNumber: '511136' }];
  const rows = toUnregisteredClients([{ partyName: 'Greta', partyID: 'AB12', cifList }]);
  expect(filterClientsBySearch(rows, query)).toHaveLength(count);
});
