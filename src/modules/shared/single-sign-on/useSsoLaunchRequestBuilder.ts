import { useUserContextStore } from '@/services/session/useUserContext';
import { buildLaunchRequest } from './buildLaunchRequest';
import type { SsoLaunchRequest, SsoRequest, SsoTokenData } from './records';

const builder = {
  build: (request: SsoRequest, data: SsoTokenData): SsoLaunchRequest =>
    buildLaunchRequest(request, data, useUserContextStore.getState().getUserCommonContext()),
};

/** Builds launches with the tokens that the session holds at that moment. */
export const useSsoLaunchRequestBuilder = () => ({ builder });
