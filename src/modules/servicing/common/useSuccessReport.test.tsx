import { accepted, lateAnswer } from '@kit/fakeBackEnd';
import { expectAddress, holdPhone, openSettings, stepBack } from '@kit/openSettings';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';

const REMOVE = '/manage/deleteCif';
const refreshProductData = vi.fn(async () => {});

const fill = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });
const choose = async (option: string) => {
  await userEvent.click(await screen.findByRole('combobox'));
  await userEvent.click(await screen.findByText(option));
};

async function changePassword() {
  await press('Change Password');
  await fill('Old Password', 'Earlier#word1');
  await fill('New Password', 'Harbour#7light');
  await press('Submit');
}

async function changeAlerts() {
  await press('Manage Notifications');
  await press('Email');
  await press('Submit');
}

async function changeSubscriptions() {
  await press('Manage Subscriptions');
  await userEvent.click(await screen.findByRole('checkbox', { name: /Daily Notes/ }));
  await press('Submit');
}

async function changeLanguage() {
  await press('Change Statement Language');
  const [language] = await screen.findAllByRole('radio', { name: /Traditional/ });
  if (language) await userEvent.click(language);
  await press('Submit');
}

async function addCif() {
  await press('Manage Your CIFs');
  await press('Add a CIF');
  await fill('CIF Number', '12345');
  await choose('Hong Kong');
  await userEvent.click(screen.getByRole('radio'));
  await press('Add');
}

async function removeCif() {
  await press('Manage Your CIFs');
  await press('Remove CIF 310774 (HK)');
  await press('Yes, remove it');
}

async function disconnectMarket() {
  await press('Sorvik');
  await press('Disconnect Malaysia Account');
  await press('Yes, please disconnect');
}

async function connectMarket() {
  await press('Sorvik');
  await press('Connect New Account');
  await choose('Kenya');
  await fill('Username', 'Dough');
  await fill('Password', 'elsewhere');
  await userEvent.click(screen.getByRole('checkbox'));
  await press('Connect');
}

async function switchBiometricsOff() {
  await press('Deactivate Face ID');
  await press('Yes');
}

/** The client makes a change, and steps Back before it is answered. */
async function leaveEarly(change: () => Promise<void>, operation: string, cifView?: object) {
  const late = lateAnswer();
  holdPhone();
  await window.zvBridge?.biometric?.saveInfo({
    userId: 'lin',
    deviceIdentifier: 'phone',
    registerStatus: true,
  });
  const sentTo = await openSettings('', {
    answers: { [operation]: [late.step], ...(cifView && { '/see/cifView': [accepted(cifView)] }) },
  });
  await change();
  await waitFor(() => expect(sentTo(operation)).toHaveLength(1));
  await stepBack();
  return { answer: () => act(async () => late.arrive(accepted())), address: getAddress() };
}

beforeEach(() => {
  refreshProductData.mockClear();
  useProductDataRefreshStore.setState({ refreshProductData });
});

it.each([
  [
    'a new password',
    changePassword,
    '/security/changePassword',
    /^You have successfully changed your password/,
  ],
  ['a choice of alerts', changeAlerts, '/notification/saveManageNotification', /notification preferences/],
  ['a subscription', changeSubscriptions, '/mce/storeMceSettings', /subscription settings/],
  ['another language', changeLanguage, '/personalDetail/changePersonalDetail', /^Your preference has been/],
  ['an added CIF', addCif, '/manage/addCif', 'CIF - 12345(HK) has been added successfully.'],
  ['a removed CIF', removeCif, REMOVE, 'CIF - 310774(HK) has been removed from the account.'],
  ['a connected market', connectMarket, '/sorvik/addSorvik', /connected successfully/],
  ['a disconnected market', disconnectMarket, '/sorvik/deleteSorvik', /disconnected successfully/],
  ['the end of biometrics', switchBiometricsOff, '/security/deactivateTouchId', /successfully deactivated/],
])('tells of %s where the client is by then', async (_, change, operation, words) => {
  const { answer, address } = await leaveEarly(change, operation);
  await answer();
  await screen.findByRole('dialog', { name: words });
  await press('Done');
  expect(getAddress()).toBe(address);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('brings the holdings in step with a CIF whose page was left', async () => {
  const { answer } = await leaveEarly(removeCif, REMOVE);
  refreshProductData.mockClear();
  await answer();
  await waitFor(() => expect(refreshProductData).toHaveBeenCalledOnce());
});

const LAST_CIF = {
  cifsVOList: [{ cifId: 1, investmentCenter: 'HK' }],
  cifMap: { 1: { key: 'HK', value: 'HK310774' } },
};

it('logs a client out who has removed his last CIF, once he has been told', async () => {
  const { answer, address } = await leaveEarly(removeCif, REMOVE, LAST_CIF);
  await answer();
  await screen.findByRole('dialog', { name: /has been removed/ });
  // As the button of an error does.
  await act(async () => useGenericDialog().hideAll());
  expect(getAddress()).toBe(address);
  await press('Done');
  await expectAddress('/logout?type=common');
});

it('tells nobody after a log-out', async () => {
  const { answer } = await leaveEarly(removeCif, REMOVE, LAST_CIF);
  logOut();
  await answer();
  expect(screen.queryByRole('dialog')).toBeNull();
});
