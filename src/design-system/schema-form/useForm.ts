import { zodResolver } from '@hookform/resolvers/zod';
import {
  type DefaultValues,
  type FieldErrors,
  type FieldValues,
  type UseFormProps,
  type UseFormReturn,
  useForm as useFormBinding,
} from 'react-hook-form';
import type { z } from 'zod';
import { generateDefaultValuesFromSchema } from './schemaDefaults';

/** When a field is validated before the form is submitted. */
export const VALIDATION_MODE = {
  ON_BLUR: 'onBlur',
  ON_CHANGE: 'onChange',
  /** On every change once the field has been left. */
  ON_TOUCHED: 'onTouched',
  ALL: 'all',
} as const;
export type ValidationMode = (typeof VALIDATION_MODE)[keyof typeof VALIDATION_MODE];

export interface UseFormOptions<Values extends FieldValues, Valid>
  extends Omit<UseFormProps<Values, unknown, Valid>, 'defaultValues'> {
  /** Validates the values and gives the empty ones. */
  schema?: z.ZodType<Valid, Values>;
  /** Go over the schema's own. */
  defaultValues?: NoInfer<DefaultValues<Values>>;
  /** Whether the form's items show their errors. */
  showInlineError?: boolean;
}

export interface FormInstance<Values extends FieldValues = FieldValues, Valid = Values>
  extends UseFormReturn<Values, unknown, Valid> {
  submitForm: (
    onValid?: (values: Valid) => unknown,
    onInvalid?: (errors: FieldErrors<Values>) => unknown,
  ) => Promise<void>;
  /** Back to the default values. */
  resetForm: () => void;
  hasErrors: boolean;
  showInlineError?: boolean;
}

/** The state of a form whose values a schema describes. */
export function useForm<Values extends FieldValues = FieldValues, Valid = Values>({
  schema,
  defaultValues,
  showInlineError,
  ...options
}: UseFormOptions<Values, Valid> = {}): FormInstance<Values, Valid> {
  const form = useFormBinding<Values, unknown, Valid>({
    ...options,
    ...(schema && { resolver: zodResolver(schema) }),
    defaultValues: schema
      ? { ...(generateDefaultValuesFromSchema(schema) as DefaultValues<Values>), ...defaultValues }
      : defaultValues,
  });

  // The binding keeps one record for the form's life, so that effects may depend on it; it stays that record.
  return Object.assign(form, {
    submitForm: (
      onValid?: (values: Valid) => unknown,
      onInvalid?: (errors: FieldErrors<Values>) => unknown,
    ) =>
      form.handleSubmit(
        async (values) => {
          await onValid?.(values);
        },
        (errors) => onInvalid?.(errors),
      )(),
    resetForm: () => form.reset(),
    hasErrors: Object.keys(form.formState.errors).length > 0,
    showInlineError,
  });
}
