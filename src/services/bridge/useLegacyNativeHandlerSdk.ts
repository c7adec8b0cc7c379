import { getBridge } from './bridge';
import type { LegacyNativeAction } from './records';

const legacyNativeHandlerSdk = {
  handle: (action: LegacyNativeAction, ...args: string[]) =>
    getBridge().legacyNativeHandler.handle(action, args),
};

export const useLegacyNativeHandlerSdk = () => legacyNativeHandlerSdk;
