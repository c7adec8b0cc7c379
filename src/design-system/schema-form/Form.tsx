import type { CSSProperties, FormEvent, ReactNode } from 'react';
import { type FieldErrors, type FieldValues, FormProvider } from 'react-hook-form';
import { responsiveUnits } from '../responsive/responsiveUnits';
import { FormContext } from './FormContext';
import { type FormInstance, type UseFormOptions, useForm } from './useForm';

interface FormElementProps<Values extends FieldValues, Valid> {
  onSubmit?: (values: Valid) => unknown;
  onError?: (errors: FieldErrors<Values>) => void;
  children?: ReactNode;
  /** Replaces the form's own arrangement, a column with gaps. */
  className?: string;
  style?: CSSProperties;
  disabled?: boolean;
}

export interface FormProps<Values extends FieldValues, Valid>
  extends FormElementProps<Values, Valid>,
    Omit<UseFormOptions<Values, Valid>, 'disabled'> {
  /** From `useForm`; without it the form makes its own from the remaining properties. */
  form?: FormInstance<Values, Valid>;
}

const COLUMN: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  gap: `var(--form-step-gap, ${responsiveUnits(40)})`,
  width: '100%',
};

const FROZEN: CSSProperties = {
  margin: 0,
  padding: 0,
  border: 'none',
  display: 'contents',
  pointerEvents: 'none',
};

/** A form element that submits valid values only. */
export function Form<Values extends FieldValues = FieldValues, Valid = Values>({
  form,
  onSubmit,
  onError,
  children,
  className,
  style,
  disabled,
  ...options
}: FormProps<Values, Valid>) {
  const element = { onSubmit, onError, children, className, style, disabled };
  return form ? <FormElement {...element} form={form} /> : <OwnForm {...element} options={options} />;
}

function OwnForm<Values extends FieldValues, Valid>({
  options,
  ...element
}: FormElementProps<Values, Valid> & { options: UseFormOptions<Values, Valid> }) {
  return <FormElement {...element} form={useForm(options)} />;
}

function FormElement<Values extends FieldValues, Valid>({
  form,
  onSubmit,
  onError,
  children,
  className,
  style = {},
  disabled = false,
}: FormElementProps<Values, Valid> & { form: FormInstance<Values, Valid> }) {
  const submit = (event: FormEvent) => {
    event.preventDefault();
    event.stopPropagation();
    void form.submitForm(onSubmit, onError);
  };

  return (
    <FormProvider {...form}>
      {/* Items know their field by name only, so they take the record without its types. */}
      <FormContext value={form as unknown as FormInstance}>
        <form
          noValidate
          className={className}
          style={className ? style : { ...COLUMN, ...style }}
          onSubmit={submit}
        >
          {disabled ? (
            // Being disabled freezes the browser's own inputs only, and a date or a choice would still take keys.
            <fieldset disabled inert aria-busy="true" style={FROZEN}>
              {children}
            </fieldset>
          ) : (
            children
          )}
        </form>
      </FormContext>
    </FormProvider>
  );
}
