/*
 * Turns the market's settings into two handlers, one for registering and one for a forgotten
 * password. Both go through the same three-way choice: a dialog with two categories, a route
 * inside the app, or a web page.
 */
import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { RegistrationAndResetType } from '../config';
import { type LoginSetting, useLoginSettings } from '../useLoginSettings';
import { useRegisterReset } from './useRegisterReset';
import { useWebView } from './useWebView';

/** Leads a client without working credentials to new ones, his market's way. */
export function useOptionalAction() {
  const { getSetting } = useLoginSettings();
  const { goto } = useRouterDirection(useNavigate());
  const { openAnywhere } = useWebView();
  const { showRegisterCategory, showResetPassCategory } = useRegisterReset();

  // Any type other than CATEGORY or ROUTE ends at the link. With resetPassType set to ROUTE, for
  // example, the client goes to /registration/reset-pass and ralForgotPasswordUrl is never read.
  const follow = (way: LoginSetting, showPicker: () => void, route: string, link: LoginSetting): void => {
    const type = getSetting(way);
    if (type === RegistrationAndResetType.CATEGORY) showPicker();
    else if (type === RegistrationAndResetType.ROUTE) goto(route);
    else openAnywhere(getSetting(link));
  };

  return {
    handleRegister: () =>
      follow('registrationType', showRegisterCategory, '/registration/registration', 'ralRegistrationUrl'),
    handleForgotPass: () =>
      follow('resetPassType', showResetPassCategory, '/registration/reset-pass', 'ralForgotPasswordUrl'),
  };
}
