import { createContext } from 'react';

/** What the rows of a list need to know about it. */
export const OptionListContext = createContext<{ listRole?: string }>({});
