import { getBridge } from './bridge';
import { requireOpenableAddress } from './openableAddress';
import type { TncAction, TncOpenOptions } from './records';

const tncSdk = {
  /** Shows the documents and answers whether the client agreed. */
  open(options: TncOpenOptions): Promise<TncAction> {
    const { tnc } = getBridge();
    const configs = options.configs.map((document) => ({
      ...document,
      url: requireOpenableAddress(document.url),
    }));
    return tnc.open({ ...options, configs });
  },
};

export const useTncSdk = () => tncSdk;
