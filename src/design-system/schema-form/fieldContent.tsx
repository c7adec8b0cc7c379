/*
 * Turns the state of one form field into the input to show. A render function takes precedence and
 * gets the whole state; otherwise a single child element is cloned with the injected props. A
 * component receives them whole, error status and messages included, while a plain element
 * receives what it can carry as attributes. Both clones get fieldRef as their ref.
 */
import { cloneElement, isValidElement, type ReactElement, type ReactNode, type RefCallback } from 'react';
import type { ControllerFieldState, ControllerRenderProps, FieldError } from 'react-hook-form';

/** What a form item hands to its input. */
export interface InjectedProps {
  value: unknown;
  onChange: (eventOrValue: unknown) => void;
  onBlur: (event?: unknown) => void;
  status: 'error' | 'default';
  errMessage: string | string[];
  id: string;
  'aria-invalid': boolean;
  'aria-describedby'?: string;
  'aria-required'?: true;
  'aria-label'?: string;
  'aria-labelledby'?: string;
}

export interface FormItemRenderProps {
  field: ControllerRenderProps;
  fieldState: {
    invalid: boolean;
    isTouched: boolean;
    isDirty: boolean;
    error?: { type: string; message?: string };
  };
  injectedProps: InjectedProps;
  errorMessages: string[];
}

interface FieldContent {
  render?: (props: FormItemRenderProps) => ReactNode;
  children?: ReactNode;
  field: ControllerRenderProps;
  fieldRef: RefCallback<unknown>;
  fieldState: Pick<ControllerFieldState, 'isTouched' | 'isDirty'>;
  injectedProps: InjectedProps;
  errorMessages: string[];
  hasErrors: boolean;
  error?: FieldError;
}

/** Binds the input to its field. */
export function createFieldContent({
  render,
  children,
  field,
  fieldRef,
  fieldState,
  injectedProps,
  errorMessages,
  hasErrors,
  error,
}: FieldContent): ReactNode {
  if (render) {
    const { isTouched, isDirty } = fieldState;
    // The first collected message wins over the error's own: with "Too short" and "No digit" the
    // render function sees "Too short".
    const shownError = error && {
      type: String(error.type || 'validation'),
      message: errorMessages[0] || error.message,
    };
    return render({
      field,
      fieldState: { invalid: hasErrors, isTouched, isDirty, error: shownError },
      injectedProps,
      errorMessages,
    });
  }
  // Text, null and arrays are no elements, so two sibling children end up here too.
  if (!isValidElement(children)) throw new Error('FormItem requires either children or render prop');

  const input = children as ReactElement<Record<string, unknown>>;
  // A plain element's type is its tag name, a component's is not a string. The item's props
  // replace the component's own of the same name.
  if (typeof input.type !== 'string') return cloneElement(input, { ...injectedProps, ref: fieldRef });

  // A plain element knows no messages, and its own attributes win over the item's.
  const { value, onChange, onBlur, status: _status, errMessage: _errMessage, ...attributes } = injectedProps;
  // The binding comes last, so an onChange written on a plain input is replaced, while its own id
  // stays.
  return cloneElement(input, { ...attributes, ...input.props, value, onChange, onBlur, ref: fieldRef });
}
