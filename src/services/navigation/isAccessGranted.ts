import { Envs } from '../environment/environment';
import { useConfigStore } from '../environment/useConfigStore';
import { type AuthStatus, hasRequiredAuthLevel, useAuthStatusStore } from '../session/useAuthStatusStore';

/** The one rule by which the route guard and navigation let a client through; the mock environment is open. */
export function isAccessGranted(requiredAuthLevel: AuthStatus): boolean {
  if (useConfigStore.getState().getEnv() === Envs.MOCK) return true;
  return hasRequiredAuthLevel(useAuthStatusStore.getState().getAuthStatus(), requiredAuthLevel);
}
