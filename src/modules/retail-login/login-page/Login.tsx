import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { DesktopLogin } from '../desktop/DesktopLogin';
import { MobileLogin } from './MobileLogin';

export function Login() {
  return useIsDesktop() ? <DesktopLogin /> : <MobileLogin />;
}
