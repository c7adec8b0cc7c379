import { useDxaRequestHeaderStore } from '@/modules/login/client/useDxaRequestHeaderStore';
import { useCredentialModeStore } from '@/modules/login/stores/useCredentialModeStore';
import { useDxaBiometricLoginStore } from '@/modules/login/stores/useDxaBiometricLoginStore';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { LAST_PATH_KEY } from '@/services/navigation/useRouterDirection';
import { useAppContextStore } from '@/services/session/useAppContext';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';

declare global {
  interface Window {
    /** Marks all that the pages of a client would keep of him. */
    leaveClientTraces?: () => void;
    /** The places that still hold such a mark. */
    findClientTraces?: () => string[];
  }
}

const TRACE = 'trace-of-client:';
const trace = (place: string) => TRACE + place;

const stores = [
  useDxaRequestHeaderStore,
  useCredentialModeStore,
  useDxaBiometricLoginStore,
  useDxaLoginStore,
  useAppContextStore,
  useLegacyContextStore,
  usePendingRouteStore,
  useRestRequestHeaderStore,
  useUserContextStore,
];

function leaveClientTraces(): void {
  useUserContextStore.getState().setUserCommonContext({ customerName1: trace('user') });
  useUserContextStore.getState().setUserAdditionalContext({ cslPreferredLogin: trace('user-more') });
  useLegacyContextStore.getState().setLegacyContext({ identityHash: trace('log-in-answer') });
  useRestRequestHeaderStore.getState().updateRestRequestHeader({
    Authorization: `Bearer ${trace('access-token')}`,
    'kopa-nonce': trace('kopa-nonce'),
    'x-auth-token': trace('kopa-session'),
  });
  useDxaRequestHeaderStore.getState().setSessionNonce(trace('session-nonce'));
  useDxaLoginStore.getState().setMoxtraAccessToken(trace('chat-token'));
  useDxaLoginStore.getState().setSelectedPortfolioId(trace('portfolio'));
  useCredentialModeStore.getState().setMaskedMobileNumber(trace('mobile-number'));
  useDxaBiometricLoginStore.getState().setDeviceToken(trace('device-token'));
  usePendingRouteStore
    .getState()
    .setPendingAuthenticatedRoutePath(`/landing/holdings?of=${trace('pending')}`);
  sessionStorage.setItem(LAST_PATH_KEY, `/landing/holdings?of=${trace('last-path')}`);
}

function findClientTraces(): string[] {
  const places = [
    ...stores.map((store) => store.getState()),
    useRouteRegistryStore.getState().routeStack,
    { ...localStorage },
    { ...sessionStorage },
    document.cookie,
  ];
  const found = places.map((place) => JSON.stringify(place)).join();
  return [...new Set(found.match(new RegExp(`${TRACE}[\\w-]+`, 'g')))]
    .map((mark) => mark.slice(TRACE.length))
    .sort();
}

Object.assign(window, { leaveClientTraces, findClientTraces });
