import {
  type Answers,
  expectAddress,
  goHome,
  holdPhone,
  openSettings,
  pressTwice,
  SYSTEM_ISSUES,
} from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useZvKeyStore } from '@/modules/shared/zv-key/useZvKeyStore';

const STATUS = '/security/personal-device/fetch';
const ACTIVATE = '/security/personal-device/configure';
const told = (data?: object) => ({ body: { status: '1', data } });
const open = (answers: Answers) => openSettings('/zv-key/manage', { answers });

it('offers to try again after an answer without data', async () => {
  holdPhone();
  await open({ [STATUS]: [told(), told({ softTokenFlag: false })] });
  await press('Try again');
  await screen.findByRole('heading', { name: 'Upgrade to ZV Key' });
});

it('leads nobody back from an error who has left the page with it', async () => {
  holdPhone();
  await open({ [STATUS]: ['lost'] });
  await screen.findByRole('dialog');
  await goHome();
  await press('OK');
  await expectAddress('/landing/holdings');
});

it.each([
  [false, [1]],
  [true, [10, 20]],
])('starts the set-up with the steps that fit (%s)', async (isEnableEATM, requiredSteps) => {
  holdPhone();
  await open({ [STATUS]: [told({ isEnableEATM })] });
  const started: unknown[] = [];
  const stop = useZvKeyStore.subscribe((state) => started.push(...Object.values(state)));
  await press('Set up ZV Key');
  stop();
  expect(started).toContainEqual({ isZvKeyVerified: true, requiredSteps });
});

it.each([
  ['complete', 'ZV Key', 2],
  ['close', 'Upgrade to ZV Key', 1],
] as const)('after a set-up that ends with "%s" the page reads "%s"', async (end, name, readings) => {
  holdPhone();
  const sentTo = await open({ [STATUS]: [told({}), told({ softTokenFlag: true })] });
  await press('Set up ZV Key');
  await act(async () => useZvKeyStore.getState()[end]());
  await screen.findByRole('heading', { name });
  expect(sentTo(STATUS)).toHaveLength(readings);
});

it("follows the phone's word on biometrics, and stays as it was when the phone refuses", async () => {
  const { rejections } = holdPhone();
  await open({ [STATUS]: [told({ softTokenFlag: true, fidoFlag: true })] });
  const expectSwitch = async (pressed: boolean) => {
    const found = await screen.findByRole<HTMLButtonElement>('button', {
      name: 'Approve with Face ID',
      pressed,
    });
    await waitFor(() => expect(found.disabled).toBe(false));
  };
  await expectSwitch(false);
  await press('Approve with Face ID');
  await expectSwitch(true);
  rejections['zvWebComm.fidoDeregistration'] = 'refused';
  await press('Approve with Face ID');
  await expectSwitch(true);
});

it('makes the phone the active device, and tells when that fails', async () => {
  holdPhone();
  const sentTo = await open({
    [STATUS]: [told({ softTokenFlag: true }), told({ softTokenFlag: true, active: true })],
    [ACTIVATE]: ['lost', told({})],
  });
  await press('Transaction verification');
  await screen.findByText(SYSTEM_ISSUES);
  await press('OK');
  await pressTwice('Transaction verification');
  await screen.findByText('This phone receives your verification requests.');
  expect(sentTo(ACTIVATE)).toEqual([{ deviceId: expect.any(String) }, { deviceId: expect.any(String) }]);
});
