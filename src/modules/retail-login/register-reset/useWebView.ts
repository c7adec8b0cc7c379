import { useBrowser } from '@/services/bridge/useBrowser';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { describeFailure } from '@/services/logging/describeFailure';

/** Opens the bank's web pages. An address that cannot be opened is logged, and the page stays as it is. */
export function useWebView() {
  const webView = useCommonSsoWebViewSdk();
  const browser = useBrowser();

  const openInWebView = async (address: string, script?: string): Promise<void> => {
    try {
      await webView.open(address, script);
    } catch (error) {
      console.error('[SDK Error] CommonView SDK Error', describeFailure(error));
    }
  };

  /** In a browser the page gets a window of its own. */
  const openAnywhere = (address: string): void => {
    if (window.zvBridge) void openInWebView(address);
    else browser.open(address);
  };

  return { openInWebView, openAnywhere };
}
