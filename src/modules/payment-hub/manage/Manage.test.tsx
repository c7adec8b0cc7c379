/*
 * Runs the manage tab against a scripted back end, with instant payments switched off, enrolled,
 * and failing. `openWithAani` holds the enrolment answer back, which lets each test that uses it
 * pass through the loading state first.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import { letArrive, refusal, renderInPaymentHub } from '@kit/renderInPaymentHub';
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';

/**
 * "Limits" has no link, so pressing it leaves the address as it is.
 */
const ACTIONS = restAccepted({ tabs: ['manage'], manageLinks: [{ quickActions: [{ title: 'Limits' }] }] });
const ENROLMENT = { mobileNo: '97150', accountName: 'Current', link: '/landing/aani' };

async function openWithAani(enrolment: ReturnType<typeof restAccepted | typeof refusal>) {
  const slow = lateAnswer();
  fakeBackEnd(ACTIONS, slow.step);
  renderInPaymentHub({ config: { enableAani: { value: 'Y' } } });
  await screen.findByText('Limits');
  // `getByRole` throws when nothing matches, so this line checks that the links are already there
  // while the enrolment still loads.
  screen.getByRole('status', { name: 'Loading' });
  await letArrive(() => slow.arrive(enrolment));
}

it('asks nothing about instant payments where they are switched off', async () => {
  const sent = fakeBackEnd(ACTIONS);
  renderInPaymentHub();
  await press('Limits');
  // The single request is the one for the actions.
  expect([sent.length, getAddress()]).toEqual([1, '/landing/payment']);
});

it.each([
  ['0', 'Edit', true],
  ['1', 'Link an account', false],
])('leads on from an enrolment of status %s by "%s"', async (statusCd, action, showsAccount) => {
  await openWithAani(restAccepted({ ...ENROLMENT, statusCd }));
  await screen.findByText('+97150');
  expect(screen.queryByText('Current') !== null).toBe(showsAccount);
  await press(action);
  expect(getAddress()).toBe('/landing/aani');
});

it('claims no enrolment after a failure', async () => {
  await openWithAani(refusal());
  // The label is missing from the skeleton as well, so the next check means something only once
  // loading has ended.
  await expect.poll(() => screen.queryByRole('status', { name: 'Loading' })).toBeNull();
  expect(screen.queryByText('Mobile number')).toBeNull();
});
