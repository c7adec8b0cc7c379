import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { safeLocalStorage } from '@/services/browserStorage';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';

const SEEN_KEY = 'holdings.guideMask.seen';

/**
 * Who remembers that the client has been shown around: the phone itself, for whoever uses it, or the back end. In the
 * mock environment always the latter, so that its log-in answer decides whether there is a tour.
 */
export const isSeenKeptOnDevice = (): boolean =>
  isInsidePhoneApp() && useConfigStore.getState().getEnv() !== Envs.MOCK;

export const hasSeenGuideMask = (): boolean => safeLocalStorage.getItem(SEEN_KEY) === 'true';

export const markGuideMaskSeen = (): void => safeLocalStorage.setItem(SEEN_KEY, 'true');
