import { createContext, useContext } from 'react';
import type { Translate } from './errorMessages';

/** Translates the error messages of the forms inside it. */
const TranslationContext = createContext<Translate | undefined>(undefined);

export function useTranslator(): Translate | undefined {
  return useContext(TranslationContext);
}
