import { type LazyPage, lazyPage } from '@/modules/shared/frame/lazyPage';
import { untilIdle } from '@/modules/shared/frame/untilIdle';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';

/** The module's pages, each fetched by itself, in the order in which clients are likely to need them. */
export const pages = {
  DxaPreLogin: lazyPage(async () => (await import('./pre-login/DxaPreLogin')).DxaPreLogin),
  DxaLogin: lazyPage(async () => {
    const [{ DxaLogin }] = await Promise.all([
      import('./login-page/DxaLogin'),
      // The phone's own part of the page, which would come after it.
      isInsidePhoneApp() && import('./login-page/NativeLoginPage'),
    ]);
    return DxaLogin;
  }),
  DxaLogout: lazyPage(async () => (await import('./log-out/DxaLogout')).DxaLogout),
  OtpEntry: lazyPage(async () => (await import('./one-time-password/OtpEntry')).OtpEntry),
  PostOtpEntry: lazyPage(async () => (await import('./one-time-password/PostOtpEntry')).PostOtpEntry),
  MoxtraOtpEntry: lazyPage(async () => (await import('./chat/MoxtraOtpEntry')).MoxtraOtpEntry),
  BiometricRegistration: lazyPage(
    async () => (await import('./biometrics/BiometricRegistration')).BiometricRegistration,
  ),
  ForgotPassword: lazyPage(async () => (await import('./credentials/ForgotPassword')).ForgotPassword),
  Signup: lazyPage(async () => (await import('./credentials/Signup')).Signup),
  CreateCredential: lazyPage(async () => (await import('./credentials/CreateCredential')).CreateCredential),
  ProcessResultPage: lazyPage(
    async () => (await import('./credentials/ProcessResultPage')).ProcessResultPage,
  ),
  Unsubscribe: lazyPage(async () => (await import('./credentials/Unsubscribe')).Unsubscribe),
  DxaMaintenancePage: lazyPage(
    async () => (await import('./maintenance/DxaMaintenancePage')).DxaMaintenancePage,
  ),
};

/** Fetches the page that this client sees first: with the module's root, not after it. */
export function fetchFirstPage(): Promise<unknown> {
  const { DxaPreLogin, DxaLogin } = pages;
  return fetchCalmly(isInsidePhoneApp() ? DxaPreLogin : DxaLogin);
}

/** Fetches them while the client reads the first one, so that the next is there at once. */
export async function fetchPagesAhead(): Promise<void> {
  for (const page of Object.values(pages)) {
    await untilIdle();
    await fetchCalmly(page);
  }
}

/** Without a connection a page is fetched again when it is needed. */
const fetchCalmly = (page: LazyPage) => page.fetch().catch(() => undefined);
