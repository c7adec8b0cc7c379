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

export const BuildType = { LIB: 'lib', APP: 'app' } as const;
export type BuildType = (typeof BuildType)[keyof typeof BuildType];

export const BuildMode = { DEVELOPMENT: 'development', RELEASE: 'release' } as const;
export type BuildMode = (typeof BuildMode)[keyof typeof BuildMode];

interface LoginBuild {
  /** As an "app" the module brings the hosts of dialogs and second factors; as a "lib" it leaves them to its host. */
  type: BuildType;
  /** Only "development" has the pickers of market, environment and test account. */
  mode: BuildMode;
  testUsers: TestAccounts | undefined;
}

/** How the module was built. A page that shares its build with others sets its own values before it draws. */
export const loginBuild: LoginBuild = {
  type: import.meta.env.VITE_LOGIN_BUILD_TYPE === BuildType.APP ? BuildType.APP : BuildType.LIB,
  mode:
    import.meta.env.VITE_LOGIN_BUILD_MODE === BuildMode.DEVELOPMENT
      ? BuildMode.DEVELOPMENT
      : BuildMode.RELEASE,
  testUsers: import.meta.env.VITE_LOGIN_TEST_USERS,
};

export const isDevelopmentBuild = (): boolean => loginBuild.mode === BuildMode.DEVELOPMENT;
