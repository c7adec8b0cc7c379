/*
 * Lets a test plant marked values where a client's data would be kept and later ask which of them
 * are still there. It puts three functions on the window: one writes marks through the stores' own
 * setters and into session storage, one turns the page's whole state into text, and one searches
 * that text for the marks. Planting has to come first, and whatever the test does to end the
 * session comes in between; an empty answer then means that no mark was found in the places read.
 */
import { useCredentialModeStore } from '@/modules/login/stores/useCredentialModeStore';
import { useDxaBiometricLoginStore } from '@/modules/login/stores/useDxaBiometricLoginStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { LAST_PATH_KEY } from '@/services/navigation/useRouterDirection';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';

declare global {
  interface Window {
    /** Marks what the calls of a client would leave behind and the mock environment's answers don't. */
    leaveClientTraces?: () => void;
    /** The places that still hold such a mark. */
    findClientTraces?: () => string[];
    /** All that the page holds: the fields of its stores and its storage, each as text. */
    readPageState?: () => Record<string, string>;
  }
}

interface Store {
  getState: () => object;
}

/**
 * A store hook is a function that also carries getState, so the plain functions, constants and
 * types' helpers exported by the matched files fall out here.
 */
const isStore = (value: unknown): value is Store => typeof value === 'function' && 'getState' in value;

/** Every store of the application, whichever module it belongs to: a new one is looked at without a word here. */
const stores = Object.values(
  import.meta.glob<Record<string, unknown>>('/src/**/use*{Store,Context,Config,Crypto}.ts', { eager: true }),
).flatMap((file) => Object.entries(file).filter((entry): entry is [string, Store] => isStore(entry[1])));

/**
 * The search looks for this prefix followed by letters, digits, underscores or hyphens. A place
 * name with any other character, such as a space or a dot, would be reported cut short.
 */
const TRACE = 'trace-of-client:';
const trace = (place: string) => TRACE + place;

function leaveClientTraces(): void {
  useUserContextStore.getState().updateUserCommonContext({ customerName1: trace('user') });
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

function readPageState(): Record<string, string> {
  // Spreading a storage object copies its entries as plain fields, so storage and stores can go
  // through the same steps below. The cookie text holds just those cookies that scripts may read.
  const places: [string, object][] = [
    ...stores.map(([name, store]) => [name, store.getState()] as [string, object]),
    ['localStorage', { ...localStorage }],
    ['sessionStorage', { ...sessionStorage }],
    ['document', { cookie: document.cookie }],
  ];
  // Functions are the stores' actions and hold no data. Nested values become JSON, so a mark deep
  // inside an object is still found; an undefined field has no JSON and becomes an empty text.
  return Object.fromEntries(
    places.flatMap(([place, fields]) =>
      Object.entries(fields)
        .filter(([, value]) => typeof value !== 'function')
        .map(([name, value]) => [`${place}.${name}`, JSON.stringify(value) ?? '']),
    ),
  );
}

function findClientTraces(): string[] {
  const found = Object.values(readPageState()).join();
  // A bearer header with its mark comes back as "access-token", since the match starts at the
  // prefix and the prefix is then cut off. Without a match the result is null, from which Set
  // makes an empty set, and so an empty list.
  return [...new Set(found.match(new RegExp(`${TRACE}[\\w-]+`, 'g')))]
    .map((mark) => mark.slice(TRACE.length))
    .sort();
}

Object.assign(window, { leaveClientTraces, findClientTraces, readPageState });
