import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { loginConfig } from '@/modules/retail-login/config';
import { textsOfOtherMarkets, useLocaleConfig } from '@/modules/retail-login/locales/useLocaleConfig';
import { useLoginStore } from '@/modules/retail-login/stores/useLoginStore';
import { isUserRemembered } from '@/modules/shared/log-in/rememberedUser';
import { ModuleName } from '@/services/configuration/moduleName';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { Envs, Market } from '@/services/environment/environment';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { restAccepted, restRefused } from './fakeBackEnd';
import { type RenderOptions, renderHookInModule, renderInModule } from './renderInModule';

/** Before a log-in, in production, and by default in the market with the fewest steps. */
function describeModule({ market = Market.FK, prepare, ...options }: RenderOptions) {
  const texts = renderHook(useLocaleConfig).result.current.getLocaleConfig()[market] ?? textsOfOtherMarkets;
  const module = {
    name: ModuleName.LOGIN,
    texts,
    config: loginConfig,
    stores: [useLoginStore, useRsaEncryptionConfigStore],
  };
  const start = () => {
    useLoginStore.setState({ returningCustomer: isUserRemembered() });
    prepare?.();
  };
  const defaults = { env: Envs.PROD, authStatus: AuthStatus.UNAUTHENTICATED, path: '/login', expBaseUrl: '' };
  return { module, options: { ...defaults, ...options, market, prepare: start } };
}

/** Draws a page, and lets its questions to the phone be answered. */
export async function renderInRetailLogin(content: ReactNode, given: RenderOptions = {}) {
  const { module, options } = describeModule(given);
  return act(async () => renderInModule(module, content, options));
}

export function renderHookInRetailLogin<Result>(hook: () => Result, given: RenderOptions = {}) {
  const { module, options } = describeModule(given);
  return renderHookInModule(module, hook, options);
}

export const getAuthStatus = () => useAuthStatusStore.getState().status;

/** Answers of the experience back end. */
export const granted = (data: object = {}, headers?: Record<string, string>) => restAccepted(data, headers);
export const denied = (code?: string, description?: string) => restRefused({ code, description });

/** Has the password sent as it is. */
export const NO_ENCRYPTION = granted({ e2eFlag: 'N', securityNonce: 'N1' });

export const LIN = { userId: 'lin12345', customerName1: 'Lin' };

/** Starts a step that may wait for the client. `end` says how it ended: "done", its failure's message, or "cancelled". */
export async function startStep(step: () => Promise<unknown>) {
  const state: { end?: unknown } = {};
  await act(async () => {
    step().then(
      () => Object.assign(state, { end: 'done' }),
      (failure) => Object.assign(state, { end: failure?.message ?? failure ?? 'cancelled' }),
    );
  });
  return state;
}
