import { useLayoutEffect } from 'react';
import { useMockConfig } from '@/modules/retail-login/useMockConfig';
import { succeed } from '@/modules/shared/mockSuccess';
import { getSharedModuleMockConfig } from '@/modules/shared/mocks';
import { ModuleName } from '@/services/configuration/moduleName';
import { Envs, Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { holdMockRequests, setupMockServer, untilTablesLoaded } from '@/services/mock/mockServer';
import type { MockConfig, MockHandler } from '@/services/mock/records';

const refuse = (code: string, description: string) => ({ status: '0', error: { code, description } });

const REFUSALS: Readonly<Record<string, object>> = {
  wrongpass: refuse('ERR_SEC_INVALID_CREDENTIALS', 'The username or password is not correct.'),
  lockedout: refuse('ERR_SEC_USER_LOCKED', 'Your account is locked.'),
};

const DEMANDS: Readonly<Record<string, object>> = {
  smsclient: { isOTPRequired: true, phoneNum: '091234****' },
  idpclient: {
    nextAuth: 'otp',
    additionalField: { meta: { otpPrefix: 'ZOO', additionalField: { phoneNum: '091234****' } } },
  },
  oldpassword: { typeOfChangePWD: 'force' },
};

/** The market's answer, with a key for the next biometric log-in and with what a test account stands for. */
const answerLogin =
  (usual: MockHandler | undefined): MockHandler =>
  (store, request) => {
    const { userId } = JSON.parse(request.requestBody);
    const answer = usual?.(store, request) as { data?: object } | undefined;
    return (
      REFUSALS[userId] ?? { ...answer, data: { ...answer?.data, key: 'next-login-key', ...DEMANDS[userId] } }
    );
  };

const complete = (own: MockConfig): MockConfig => ({
  ...getSharedModuleMockConfig(Market.IN),
  '/security/logout': succeed(),
  '/security/device-feature/enable': succeed({}),
  '/registration/device-feature/fetch': succeed({}),
  '/registration/device-feature/configure': succeed({}),
  '/security/pre-login/disable': succeed({}),
  ...own,
  '/security/login': answerLogin(own['/security/login']),
  '/security/pre-login/configure': (store, request) =>
    succeed({ preLogin: { userId: JSON.parse(request.requestBody).userId, key: 'first-login-key' } })(
      store,
      request,
    ),
});

/**
 * Lays over the module's answers what a whole journey needs, and leaves to the network the paths that the address
 * names: "?network=/a,/b". It stands after the root, whose table it must follow.
 */
export function FurtherAnswers() {
  const { getMockConfig } = useMockConfig();
  const isMock = useConfigStore((state) => state.currentEnv === Envs.MOCK);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the root registers its own
  useLayoutEffect(() => {
    if (!isMock) return;
    holdMockRequests(
      untilTablesLoaded()
        .then(getMockConfig)
        .then(complete)
        .then((table) => {
          const server = setupMockServer(ModuleName.LOGIN, table);
          for (const path of getUrlParam('network')?.split(',') ?? []) server?.routes.delete(path);
        }),
    );
  }, [isMock]);

  return null;
}
