import { getBridge } from './bridge';
import { requireOpenableAddress } from './openableAddress';
import type { WebviewModalOptions } from './records';

const webviewModalSdk = {
  /** Answers "CLOSED", "SHARE" or the `result` of the pressed button. */
  show(options: WebviewModalOptions): Promise<string> {
    const { webviewModal } = getBridge();
    return webviewModal.show({ ...options, url: requireOpenableAddress(options.url) });
  },
  hide: () => getBridge().webviewModal.hide(),
};

export const useWebviewModalSdk = () => webviewModalSdk;
