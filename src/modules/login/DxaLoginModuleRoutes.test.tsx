import { accepted, fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { HashRouter } from 'react-router';
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useRestPost } from '@/services/http/useRestPost';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { DxaLoginModuleRoutes } from './DxaLoginModuleRoutes';
import { DxaLogout } from './log-out/LogoutRoute';
import { MAINTENANCE_BYPASS_TAP_COUNT } from './maintenance/DxaMaintenancePage';
import { pages } from './pages';

let ask: () => void;

/** The checks ask the back end at a time of their own; in their place stands one call, sent when a test says so. */
vi.mock('./start-up/DxaStartUpChecks', () => ({
  DxaStartUpChecks: () => {
    const { mutate } = useRestPost({ endpoint: '/any-call' });
    ask = () => mutate({});
    return null;
  },
}));

beforeAll(() => Promise.all([...Object.values(pages), DxaLogout].map((page) => page.fetch())), 60_000);

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useConfigStore.getState().setEnv(Envs.SIT);
});

async function open(path: string, ...answers: Parameters<typeof fakeBackEnd>) {
  const sent = fakeBackEnd(...answers);
  window.location.hash = path;
  await act(async () =>
    render(
      <HashRouter>
        <DxaLoginModuleRoutes />
      </HashRouter>,
    ),
  );
  return sent;
}

const listPaths = (sent: { url: string }[]) => sent.map(({ url }) => new URL(url, 'https://bank').pathname);
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

describe('the log-out page', () => {
  it('ends the session, tells the back end, and sends a rating only when that has answered', async () => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
    useDxaRequestHeaderStore.getState().setSessionNonce('nonce-of-session');
    const logout = lateAnswer();
    const sent = await open('/logout', logout.step, accepted());
    expect(await screen.findByRole('heading', { name: 'You’ve logged out' })).toBeTruthy();
    expect(useAuthStatusStore.getState().status).toBe(AuthStatus.UNAUTHENTICATED);

    await press('Very Good');
    await userEvent.type(screen.getByTestId('input-feedback'), 'Quicker');
    await press('Submit');
    expect(listPaths(sent).at(-1)).toMatch(/logout$/);

    await act(async () => logout.arrive(accepted({ sessionId: 'session-1', userId: 'client-1' })));
    await waitFor(() => expect(sent[1]?.url).toContain('userRatings'));
    expect(JSON.parse(sent[1]?.body ?? '')).toMatchObject({
      requestHeader: { sessionNonce: 'nonce-of-session' },
      requestBody: { sessionId: 'session-1', userId: 'client-1', rating: 4, comments: 'Quicker' },
    });
    await waitFor(() => expect(window.location.hash).not.toContain('logout'));
    expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('');
  });

  it('keeps what the client has entered when his rating is not taken', async () => {
    const onError = vi.spyOn(console, 'error').mockImplementation(() => {});
    await open('/logout?type=common', 'ERR_NETWORK', 'ERR_NETWORK');
    await press('Poor');
    await press('Submit');
    await waitFor(() => expect(onError).toHaveBeenCalledWith('Rating submission error', expect.anything()));
    expect(screen.getByText('Poor')).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Submit' })).toHaveProperty('disabled', false);
  });

  it('explains a session that has ended by itself, without a call', async () => {
    const sent = await open('/logout?type=sessionInvalid');
    expect(await screen.findByText(/timed out for\s+security reasons/)).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
    expect(listPaths(sent).filter((path) => path.endsWith('/security/logout'))).toEqual([]);
  });
});

it.each([
  [503, '#/maintenance', 0],
  [400, '#/signup', 1],
])('an unheard failure with status %i leads to %s', async (status, hash, lines) => {
  const onError = vi.spyOn(console, 'error').mockImplementation(() => {});
  await open('/signup');
  await waitFor(() => expect(ask).toBeDefined());
  fakeBackEnd({ status });
  await act(async () => ask());
  await waitFor(() => {
    expect(window.location.hash).toBe(hash);
    expect(onError.mock.calls.filter(([line]) => line === 'REST Error:')).toHaveLength(lines);
  });
});

it('leaves the maintenance page after ten taps on its icon', async () => {
  await open('/maintenance');
  const icon = (await screen.findByRole('dialog')).querySelector('svg');
  for (let tap = 1; tap < MAINTENANCE_BYPASS_TAP_COUNT; tap += 1) {
    await userEvent.click(icon as Element);
  }
  expect(window.location.hash).toBe('#/maintenance');
  await act(async () => userEvent.click(icon as Element));
  expect(window.location.hash).toBe('#/login');
});
