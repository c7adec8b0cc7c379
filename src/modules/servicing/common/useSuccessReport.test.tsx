import { accepted, lateAnswer, refused } from '@kit/fakeBackEnd';
import { expectAddress, goHome, holdPhone, openSettings } from '@kit/openSettings';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';

const HOME = '/landing/holdings';

const fill = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });
const choose = async (option: string) => {
  await waitFor(() => expect(screen.getByRole('combobox').ariaDisabled).toBeNull());
  fireEvent.click(screen.getByRole('combobox'));
  fireEvent.click(await screen.findByText(option));
};
const tick = async (label: RegExp) => {
  const [box] = await screen.findAllByLabelText(label);
  if (box) fireEvent.click(box);
};

interface Change {
  page: string;
  make: () => Promise<void>;
  operation: string;
  words: string | RegExp;
}

const removal: Change = {
  page: '/manage-cif',
  make: async () => {
    await press('Remove CIF 310774 (HK)');
    await press('Yes, remove it');
  },
  operation: '/manage/deleteCif',
  words: 'CIF - 310774(HK) has been removed from the account.',
};

const changes: readonly Change[] = [
  removal,
  {
    page: '/manage-cif/add',
    make: async () => {
      await fill('CIF Number', '12345');
      await choose('Hong Kong');
      fireEvent.click(screen.getByRole('radio'));
      await press('Add');
    },
    operation: '/manage/addCif',
    words: 'CIF - 12345(HK) has been added successfully.',
  },
  {
    page: '/change-password',
    make: async () => {
      await fill('Old Password', 'Earlier#word1');
      await fill('New Password', 'Harbour#7light');
      await press('Submit');
    },
    operation: '/security/changePassword',
    words: 'You have successfully changed your password!',
  },
  {
    page: '/alerts/manage',
    make: async () => {
      await press('Email');
      await press('Submit');
    },
    operation: '/notification/saveManageNotification',
    words: 'Thank you for updating your notification preferences.',
  },
  {
    page: '/manage-subscriptions',
    make: async () => {
      await tick(/Daily Notes/);
      await press('Submit');
    },
    operation: '/mce/storeMceSettings',
    words: 'Thank you for updating your subscription settings.',
  },
  {
    page: '/statement-language',
    make: async () => {
      await tick(/Traditional/);
      await press('Submit');
    },
    operation: '/personalDetail/changePersonalDetail',
    words: 'Your preference has been updated successfully.',
  },
  {
    page: '/sorvik/connect',
    make: async () => {
      await choose('Kenya');
      await fill('Username', 'Dough');
      await fill('Password', 'elsewhere');
      fireEvent.click(screen.getByRole('checkbox'));
      await press('Connect');
    },
    operation: '/sorvik/addSorvik',
    words: /connected successfully/,
  },
  {
    page: '/sorvik',
    make: async () => {
      await press('Disconnect Malaysia Account');
      await press('Yes, please disconnect');
    },
    operation: '/sorvik/deleteSorvik',
    words: /disconnected successfully/,
  },
  {
    page: '/deactivate-biometric',
    make: () => press('Yes'),
    operation: '/security/deactivateTouchId',
    words: /successfully deactivated/,
  },
];

/** The client makes a change, and is at home before it is answered. */
async function leaveEarly({ page, make, operation }: Change, cifView?: object) {
  const late = lateAnswer();
  holdPhone();
  const sentTo = await openSettings(page, {
    answers: { [operation]: [late.step], ...(cifView && { '/see/cifView': [accepted(cifView)] }) },
  });
  await make();
  await waitFor(() => expect(sentTo(operation)).toHaveLength(1));
  await goHome();
  return (reply: { body: object } = accepted()) => act(async () => late.arrive(reply));
}

it.each(changes)('tells a client who has left $page that his change was accepted', async (change) => {
  const answer = await leaveEarly(change);
  await answer();
  await screen.findByRole('dialog', { name: change.words });
  await press('Done');
  expect(getAddress()).toBe(HOME);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it.each(changes)('tells a client who has left $page that his change was refused', async (change) => {
  const answer = await leaveEarly(change);
  // Whoever has gone can't type a code any more.
  await answer(refused('ERR_SEC_OTP_REQUIRED'));
  await screen.findByRole('dialog', { name: /system issues|CIF/ });
  expect(getAddress()).toBe(HOME);
});

it('brings the holdings in step with a CIF whose page was left', async () => {
  const refreshProductData = vi.fn(async () => {});
  const answer = await leaveEarly(removal);
  useProductDataRefreshStore.setState({ refreshProductData });
  await answer();
  await waitFor(() => expect(refreshProductData).toHaveBeenCalledOnce());
});

const LAST_CIF = {
  cifsVOList: [{ cifId: 1, investmentCenter: 'HK' }],
  cifMap: { 1: { key: 'HK', value: 'HK310774' } },
};

it('logs a client out who has removed his last CIF, once he has been told', async () => {
  const answer = await leaveEarly(removal, LAST_CIF);
  await answer();
  await screen.findByRole('dialog', { name: removal.words });
  // As the button of an error does.
  await act(async () => useGenericDialog().hideAll());
  expect(getAddress()).toBe(HOME);
  await press('Done');
  await expectAddress('/logout?type=common');
});

it('tells nobody after a log-out', async () => {
  const answer = await leaveEarly(removal, LAST_CIF);
  logOut();
  await answer();
  expect(screen.queryByRole('dialog')).toBeNull();
});
