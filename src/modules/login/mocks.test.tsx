import { renderInLogin } from '@kit/renderInLogin';
import { act } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { setupMockServer, shutdownMockServer } from '@/services/mock/mockServer';
import { useDxaInitLogin } from './log-in/useDxaInitLogin';
import { useDxaInitRmLogin } from './log-in/useDxaInitRmLogin';
import { useDxaLoginParams } from './log-in/useDxaLoginParams';
import { useDxaManualLogin } from './log-in/useDxaManualLogin';
import { useDxaRmLogin } from './log-in/useDxaRmLogin';
import { usePostPasswordFlow } from './log-in/usePostPasswordFlow';
import { useRmSsoCheck } from './log-in/useRmSsoCheck';
import { dxaLoginMockConfig } from './mocks';

const useLogins = () => {
  return {
    ...useDxaInitLogin({}),
    ...useDxaInitRmLogin({}),
    ...useDxaLoginParams({}),
    ...useDxaManualLogin({}),
    ...useDxaRmLogin({}),
    ...useRmSsoCheck(),
    ...usePostPasswordFlow({ setLoading: () => {}, resetAttempt: () => {} }),
  };
};
const TYPED = { userId: '1234567', password: 'Secret-word1' };
type Logins = ReturnType<typeof useLogins>;

afterEach(shutdownMockServer);

it.each([
  [
    'a client',
    async (app: Logins) => {
      await app.executeInitLogin();
      return app.executeManualLogin(await app.getManualLoginParams('', TYPED));
    },
  ],
  [
    'a relationship manager',
    async (app: Logins) => {
      expect(await app.ensureRmSsoAuthenticated()).toBe(true);
      await app.executeInitRMLogin();
      return app.executeRMLogin(await app.getRMLoginParams('', TYPED));
    },
  ],
])('%s reaches the landing page in the mock environment', async (_, logIn) => {
  for (const method of ['log', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  const page = renderInLogin(useLogins, {}, '/mock-api');
  useConfigStore.getState().setEnv(Envs.MOCK);
  setupMockServer('login', dxaLoginMockConfig, { responseTiming: 0 });
  await act(async () => page.current.app.runPostPasswordFlow(await logIn(page.current.app)));
  expect(page.current.path).toBe('/landing/holdings');
});
