import { accepted, lateAnswer, refused } from '@kit/fakeBackEnd';
import {
  type Answers,
  expectAddress,
  isDisabled,
  openSettings,
  pressTwice,
  SYSTEM_ISSUES,
} from '@kit/openSettings';
import { logOut, press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';

const INIT = '/security/initE2E';
const CHANGE = '/security/changePassword';
const NEW = 'Harbour#7light';
const USED_BEFORE = 'You have used this password earlier.';

async function fillIn(answers: Answers = {}, old = 'Earlier#word1') {
  const sentTo = await openSettings('/change-password', { answers });
  fireEvent.change(await screen.findByLabelText('Old Password'), { target: { value: old } });
  fireEvent.change(screen.getByLabelText('New Password'), { target: { value: NEW } });
  return sentTo;
}

it('sends both passwords encrypted, once, and has the keep-alive started anew', async () => {
  const sentTo = await fillIn();
  await pressTwice('Submit');
  await expectAddress('/change-password/success');
  expect(sentTo(INIT)).toHaveLength(1);
  const [{ requestBody }] = sentTo(CHANGE);
  expect(requestBody.originalPassword).toMatch(/^[\da-f]{512}$/);
  expect(requestBody.newPassword).toMatch(/^[\da-f]{512}$/);
  expect(requestBody.verifyPassword).toBe(requestBody.newPassword);
  expect(useDxaRequestHeaderStore.getState().kopaRestartRequested).toBe(true);
});

it('marks what is missing only when the client has left a field', async () => {
  await openSettings('/change-password');
  const readStates = () => screen.getAllByRole('listitem').flatMap(({ dataset }) => dataset.state ?? []);
  await userEvent.click(await screen.findByLabelText('Old Password'));
  await userEvent.type(screen.getByLabelText('New Password'), 'Ab#1234');
  expect(screen.getByText('Required Field')).toBeTruthy();
  expect(readStates()).toEqual(['valid', 'valid', 'valid', 'valid', 'default', 'valid', 'default']);
  await userEvent.type(screen.getByLabelText('Old Password'), 'old');
  expect(readStates()).toEqual(['valid', 'valid', 'valid', 'valid', 'invalid', 'valid', 'invalid']);
  expect(isDisabled('Submit')).toBe(true);
});

it('asks nobody about a new password that is the old one', async () => {
  const sentTo = await fillIn({}, NEW);
  await press('Submit');
  await screen.findByText('The new password is the same as the current password.');
  expect(sentTo(INIT)).toEqual([]);
});

it.each([
  [CHANGE, refused('ERR_DXO_OLD_PWD_FAIL'), 'You have entered an invalid password.'],
  [CHANGE, { status: 400, ...refused('ERR_DXO_OLD_PWD_FAIL') }, 'You have entered an invalid password.'],
  [CHANGE, refused('ERR_DXO_TEMPPWD_NEWPWD_SAME'), USED_BEFORE],
  [CHANGE, refused('X_ERR_SEC_PWD_REUSE_5'), USED_BEFORE],
  [CHANGE, refused('no password reuse'), USED_BEFORE],
  [CHANGE, refused('E1'), SYSTEM_ISSUES],
  [CHANGE, 'lost', SYSTEM_ISSUES],
  [INIT, accepted({ securityNonce: 'n', e2eRsaExponent: '10001' }), SYSTEM_ISSUES],
] as const)('tells why %s failed: %j', async (path, answer, title) => {
  const sentTo = await fillIn({ [path]: [answer] });
  await press('Submit');
  await screen.findByText(title);
  expect(sentTo(CHANGE)).toHaveLength(path === CHANGE ? 1 : 0);
  await press('OK');
  expect(isDisabled('Submit')).toBe(false);
});

it('ends the session of a client who is locked out', async () => {
  await fillIn({ [CHANGE]: [refused('ERR_DXO_LOGOUT_REQUIRED')] });
  await press('Submit');
  await press('OK');
  await expectAddress('/login?action=logout');
});

it('says nothing of a change whose session has ended', async () => {
  const late = lateAnswer();
  const sentTo = await fillIn({ [CHANGE]: [late.step] });
  await press('Submit');
  await waitFor(() => expect(sentTo(CHANGE)).toHaveLength(1));
  expect(screen.getByTestId('loading-overlay')).toBeTruthy();
  logOut();
  await act(async () => late.arrive(refused('E1')));
  await waitFor(() => expect(screen.queryByTestId('loading-overlay')).toBeNull());
  expect(screen.queryByRole('dialog')).toBeNull();
});
