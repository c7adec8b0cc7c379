/** What a build decides once and the page reads at its start. */
interface ImportMetaEnv {
  /** "prod" for a release, "dev" for `npm start`; any environment name is possible. */
  readonly VITE_BUILD_ENV: string;
  /** Fixes the market or the business unit of a build; without them the configuration decides. */
  readonly VITE_BUILD_MARKET?: string;
  readonly VITE_BUILD_BUSINESS_UNIT?: string;
  /** "Y" in what is built for the journeys alone. */
  readonly VITE_TEST_BUILD?: string;
  /** The retail log-in: "app" or "lib" (the default), "development" or "release" (the default), test accounts as JSON. */
  readonly VITE_LOGIN_BUILD_TYPE?: string;
  readonly VITE_LOGIN_BUILD_MODE?: string;
  readonly VITE_LOGIN_TEST_USERS?: string;
  readonly VITE_APP_VERSION: string;
}
