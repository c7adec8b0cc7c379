import { createContext } from 'react';

/** How a list that failed is asked for again. The landing knows, since it loads them all. */
export const RetryContext = createContext<(() => void) | undefined>(undefined);
