/*
 * Drives the log-out dialog against a fake back end and checks the address it leads to. The first
 * queued answer serves the log-out call that the dialog makes on opening, the next one the rating.
 */
import { accepted, fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { openInLogin } from '@kit/renderInLogin';
import { getAddress } from '@kit/renderInModule';
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { LogoutDialog } from './LogoutDialog';

// 'Submit' needs 'Good' first, as it is disabled without a face or comment. It ends with two
// calls, log-out and rating; 'Login again' with the log-out alone.
it.each([
  ['Login again', [], '/pre-login', 1],
  ['Submit', ['Good'], '/login', 2],
])('"%s" closes the dialog and leads on', async (button, before, path, calls) => {
  const sent = fakeBackEnd(accepted({ sessionId: 'session-1', userId: 'client-1' }), accepted());
  const onClose = vi.fn();
  openInLogin(<LogoutDialog onClose={onClose} />, '/landing');
  for (const name of [...before, button]) await userEvent.click(screen.getByRole('button', { name }));

  await waitFor(() => expect(getAddress()).toBe(path));
  expect(onClose).toHaveBeenCalledOnce();
  expect(sent).toHaveLength(calls);
});

it('sends the rating once for a double click', async () => {
  // Holds back the rating's answer, so that the second click falls while the first is still being
  // sent.
  const late = lateAnswer();
  const sent = fakeBackEnd(accepted({ sessionId: 'session-1', userId: 'client-1' }), late.step, accepted());
  openInLogin(<LogoutDialog onClose={() => {}} />, '/landing');
  await userEvent.click(screen.getByRole('button', { name: 'Good' }));
  await userEvent.dblClick(screen.getByRole('button', { name: 'Submit' }));
  late.arrive(accepted());

  await waitFor(() => expect(getAddress()).toBe('/login'));
  // One log-out and one rating; a second rating would make three.
  expect(sent).toHaveLength(2);
});
