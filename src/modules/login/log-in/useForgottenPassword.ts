import { useBrowser } from '@/services/bridge/useBrowser';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaRedirect } from '../common/useDxaRedirect';

/** The way to a new password. A deployment may have a page for it outside the application. */
export function useForgottenPassword() {
  const isNative = useIsNativeApp();
  const { isConfigEnabled, getConfigByKey } = useConfig();
  const browser = useBrowser();
  const webView = useCommonSsoWebViewSdk();
  const { handleForgetPasswordRedirect } = useDxaRedirect();

  const hasOwnJourney = () => isConfigEnabled(ModuleName.LOGIN, 'enableResetPassCategory');

  const openOutsidePage = async (): Promise<void> => {
    const address = getConfigByKey(ModuleName.LOGIN, 'ralForgotPasswordUrl') ?? '';
    try {
      await (isNative ? webView.open(address) : browser.open(address));
    } catch (error) {
      console.error('[SDK Error] CommonView SDK Error', describeFailure(error));
    }
  };

  return {
    hasOwnJourney,
    openOutsidePage,
    openForgottenPassword: (): void =>
      hasOwnJourney() ? handleForgetPasswordRedirect() : void openOutsidePage(),
  };
}
