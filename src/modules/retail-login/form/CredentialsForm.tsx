import type { ReactNode } from 'react';
import { useFormState } from 'react-hook-form';
import { Form } from '@/design-system/schema-form/Form';
import type { LoginFormInstance } from './useFormInstance';

export const useIsValid = ({ control }: LoginFormInstance): boolean => useFormState({ control }).isValid;

interface CredentialsFormProps {
  form: LoginFormInstance;
  className: string | undefined;
  /** Enter in a field of a valid form. */
  onEnter: () => void;
  children: ReactNode;
}

/** The form element of the log-in pages, whose visible button is an ordinary one. */
export function CredentialsForm({ form, className, onEnter, children }: CredentialsFormProps) {
  const isValid = useIsValid(form);
  return (
    <Form form={form} className={className} onSubmit={() => void onEnter()}>
      {children}
      {/* A form of several fields answers Enter only when it has a submit button. */}
      <button type="submit" className="sr-only" tabIndex={-1} aria-hidden disabled={!isValid} />
    </Form>
  );
}
