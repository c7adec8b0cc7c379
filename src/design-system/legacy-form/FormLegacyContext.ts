/*
 * Carries the form instance down to its items; undefined outside a form.
 */
import { createContext } from 'react';
import type { FormLegacyInstance } from './FormLegacyStore';

export const FormLegacyContext = createContext<FormLegacyInstance | undefined>(undefined);
