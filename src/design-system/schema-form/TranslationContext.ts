import { createContext, useContext } from 'react';
import type { Translate } from './errorMessages';

/** @public Translates the error messages of the forms inside it. Our own forms translate theirs themselves. */
export const TranslationContext = createContext<Translate | undefined>(undefined);

export function useTranslator(): Translate | undefined {
  return useContext(TranslationContext);
}
