/** A row of the picker of test accounts; without a market it is listed in all. */
export interface TestAccount {
  username: string;
  pass: string;
  userCode?: string;
  description: string;
  market?: string;
}

/** By business unit, as a record or as its JSON text. */
export type TestAccounts = Partial<Record<'rb' | 'sme', readonly TestAccount[]>> | string;

interface LoginBuild {
  /** As an "app" the module brings the hosts of dialogs and second factors; as a "lib" it leaves them to its host. */
  type: 'app' | 'lib';
  /** Only "development" has the pickers of market, environment and test account. */
  mode: 'development' | 'release';
  testUsers: TestAccounts | undefined;
}

/** How the module was built. A page that shares its build with others sets its own values before it draws. */
export const loginBuild: LoginBuild = {
  type: import.meta.env.VITE_LOGIN_BUILD_TYPE === 'app' ? 'app' : 'lib',
  mode: import.meta.env.VITE_LOGIN_BUILD_MODE === 'development' ? 'development' : 'release',
  testUsers: import.meta.env.VITE_LOGIN_TEST_USERS,
};

export const isDevelopmentBuild = (): boolean => loginBuild.mode === 'development';
