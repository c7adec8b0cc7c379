import { createContext, useContext } from 'react';
import { useFormContext as useBindingContext } from 'react-hook-form';
import type { FormInstance } from './useForm';

export const FormContext = createContext<FormInstance | undefined>(undefined);

/** The record of the form around the component. */
export function useFormContext(): FormInstance {
  // The record stays the same for the form's life; the binding's context tells of its changes.
  useBindingContext();
  const form = useContext(FormContext);
  if (!form) throw new Error('A form item stands outside a Form: put it inside one.');
  return form;
}
