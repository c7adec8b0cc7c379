import { useEffect } from 'react';
import { useCommunicationHubStore } from '../stores/useCommunicationHubStore';
import { readModuleRoot } from './moduleRoot';

/** Notes the tab from which the client came, for the back buttons of the lists. */
export function useRememberModuleRoot(from: unknown): void {
  useEffect(() => {
    const root = readModuleRoot(from);
    if (root) useCommunicationHubStore.getState().setModuleRootFrom(root);
  }, [from]);
}
