import { useOfferLinkStore } from './useOfferLinkStore';
import { useProductStore } from './useProductStore';
import { useWidgetStore } from './useWidgetStore';

/** Forgets what was chosen for the client. The catalogue for visitors is nobody's own, and stays. */
export function clearDiscoverCache(): void {
  useProductStore.getState().resetProductStore();
  useWidgetStore.getState().resetWidgetStore();
  useOfferLinkStore.getState().resetOfferLinkStore();
}
