import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { NativeLoginPage } from './login-page/DxaLogin';

/** The module's other pages, each fetched by itself. */
export const pages = {
  DxaPreLogin: lazyPage(async () => (await import('./pre-login/DxaPreLogin')).DxaPreLogin),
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

/** The phone app begins with pages of its own; what a browser begins with comes with the module. */
export async function fetchPhonePages(): Promise<void> {
  // Without a connection they are fetched again when they are needed.
  await Promise.allSettled([pages.DxaPreLogin.fetch(), NativeLoginPage.fetch()]);
}
