import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { clearCommunicationHub } from './clearCommunicationHub';
import { clearCommunicationStores } from './clearCommunicationStores';
import { useServicingFaqStore } from './useServicingFaqStore';
import { useServicingStore } from './useServicingStore';
import { useServicingVirtualRoutesStore } from './useServicingVirtualRoutesStore';

/** Forgets the client whose session has ended, in the module's stores and in the phone's chat. */
export function clearServicingCache(): void {
  useServicingFaqStore.getState().resetFaqStore();
  useServicingStore.getState().resetServicingStore();
  useServicingStore.getState().resetSystemDataStore();
  useServicingVirtualRoutesStore.getState().setVirtualRoute(null);
  clearCommunicationStores();
  if (isInsidePhoneApp()) void clearCommunicationHub();
}
