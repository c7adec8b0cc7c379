import { createContext, useContext } from 'react';

/** Whether the card around is open; false outside of cards. */
export const HoldingCardExpandedContext = createContext(false);

export const useHoldingCardExpanded = () => useContext(HoldingCardExpandedContext);
