import type { DependencyList } from 'react';
import { useStoreListener } from '@/services/environment/useStoreListener';
import { type AuthStatus, useAuthStatusStore } from './useAuthStatusStore';

/** Calls back after every write of the status, also when it stays the same. */
function useSubscribeStatus(callback: (status: AuthStatus) => void, dependencies: DependencyList = []): void {
  useStoreListener(useAuthStatusStore, ({ status }) => callback(status), dependencies);
}

const { getAuthStatus, setAuthStatus, resetAuthStatus } = useAuthStatusStore.getState();
const operations = { getAuthStatus, setAuthStatus, resetAuthStatus, useSubscribeStatus };

/** Reads and writes the status without redrawing the caller; a screen that shows it selects from the store. */
export function useAuthStatus() {
  return operations;
}
