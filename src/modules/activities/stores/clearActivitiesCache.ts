/*
 * Puts both stores back to their initial values, resets the lists' running requests and empties
 * the remembered filter choices.
 */
import { filterSelectionMemory } from './filterSelectionMemory';
import { useActivitiesDataStore } from './useActivitiesDataStore';
import { useActivitiesHistoryStore } from './useActivitiesHistoryStore';

/** Forgets the client whose session has ended. */
export function clearActivitiesCache(): void {
  useActivitiesDataStore.getState().resetActivitiesDataStore();
  useActivitiesHistoryStore.getState().resetActivitiesHistoryStore();
  filterSelectionMemory.clear();
}
