import { Route } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';

const ServicingPostOtpEntry = lazyPage(
  async () => (await import('./one-time-password/ServicingPostOtpEntry')).ServicingPostOtpEntry,
);

/** The landing and the pages of settings and security. */
export const settingsRoutes = <Route path="post-otp-entry" element={<ServicingPostOtpEntry />} />;
