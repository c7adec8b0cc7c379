import { getBridge } from './bridge';
import { requireOpenableAddress } from './openableAddress';
import type { SsoWebViewPluginParams } from './records';

const commonSsoWebViewSdk = {
  /** Opens the address in the app's single-sign-on web view and runs the script there. */
  open(address: string, script = '', params: SsoWebViewPluginParams = {}): Promise<void> {
    const { commonSsoWebView } = getBridge();
    return commonSsoWebView.open(requireOpenableAddress(address, { allowBlankPage: true }), script, params);
  },
};

export const useCommonSsoWebViewSdk = () => commonSsoWebViewSdk;
