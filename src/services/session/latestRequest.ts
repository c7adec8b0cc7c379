import { useState } from 'react';
import { getSessionNumber, isCurrentSession } from './sessionNumber';
import { useIsOpen } from './useIsOpen';

/** Asked after every wait, before anything is stored, shown or opened. */
export type IsWanted = () => boolean;

export interface LatestRequest {
  /** Outdates every earlier request. The test turns false at the next beginning, a reset and the session's end. */
  begin: () => IsWanted;
  /** The same test for what belongs to the present request, such as its next page; it outdates nothing. */
  join: () => IsWanted;
  /** Outdates what is under way. */
  reset: () => void;
}

/** One for each thing that is loaded; where that lies in a store, it stands beside the store and is reset with it. */
export function createLatestRequest(isStillThere: IsWanted = () => true): LatestRequest {
  let latest = 0;
  const reset = () => {
    latest += 1;
  };
  const join = () => {
    const [own, session] = [latest, getSessionNumber()];
    return () => own === latest && isCurrentSession(session) && isStillThere();
  };
  const begin = () => {
    reset();
    return join();
  };
  return { begin, join, reset };
}

/** For a wait that belongs to a page: it also ends with that page. The record stays the same. */
export function useLatestRequest(): LatestRequest {
  const isOpen = useIsOpen();
  return useState(() => createLatestRequest(isOpen))[0];
}

/** How far a list is. It lives in the list's store, where every caller sees it; nobody has asked while there is none. */
export type LoadStatus = 'loading' | 'loaded' | 'failed';
