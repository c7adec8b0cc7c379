import {
  type CSSProperties,
  isValidElement,
  type ReactNode,
  type Ref,
  type RefCallback,
  useCallback,
  useEffect,
  useId,
  useRef,
} from 'react';
import { type RefCallBack, type UseControllerProps, useController } from 'react-hook-form';
import { joinIds } from '../text-input/joinIds';
import { extractErrorMessages } from './errorMessages';
import { useFormContext } from './FormContext';
import { createFieldContent, type FormItemRenderProps, type InjectedProps } from './fieldContent';
import { type FieldType, getDefaultValue, inferFieldType } from './fieldType';
import { renderInlineErrorMessages } from './renderInlineErrorMessages';
import { useTranslator } from './TranslationContext';
import { VALIDATION_MODE, type ValidationMode } from './useForm';

export interface FormItemProps {
  /** The field's name in the form's values. */
  name: string;
  label?: ReactNode;
  labelClassName?: string;
  /** Describes the field, under its label. */
  subLabel?: ReactNode;
  subLabelClassName?: string;
  rules?: UseControllerProps['rules'];
  /** The input. */
  children?: ReactNode;
  /** Draws the field in place of `children`. */
  render?: (props: FormItemRenderProps) => ReactNode;
  /** Decides the empty value; guessed from the name and value unless given. */
  fieldType?: FieldType;
  /** When this item has its field validated, beside what the form's own mode does. */
  mode?: ValidationMode;
  showInlineError?: boolean;
  /** Hands the messages to the input instead of drawing them. */
  delegateError?: boolean;
  className?: string;
  required?: boolean;
  /** Marks the label of a required field with a star. */
  showRequiredMark?: boolean;
  /** The input's id. */
  id?: string;
  ariaLabel?: string;
  ariaLabelledBy?: string;
  bordered?: boolean;
  borderedClassName?: string;
  errMessageAlign?: 'left' | (string & {});
  'data-testid'?: string;
}

type OwnProps = Partial<Pick<InjectedProps, 'onChange' | 'onBlur'>> & { ref?: Ref<unknown> };

const SUB_LABEL: CSSProperties = {
  marginTop: '4px',
  marginBottom: '16px',
  fontSize: '14px',
  fontWeight: 300,
  fontStyle: 'normal',
  lineHeight: '19px',
  color: 'var(--Grey-Black, #212121)',
};

const BORDERED: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '12px',
  padding: '12px 16px',
  border: '1px solid #ccc',
  borderRadius: '12px',
};

/** One field of a form: label, description, input and errors, tied together. */
export function FormItem({
  name,
  label,
  labelClassName,
  subLabel,
  subLabelClassName,
  rules,
  children,
  render,
  fieldType,
  mode,
  showInlineError,
  delegateError = false,
  className,
  required,
  showRequiredMark = false,
  id,
  ariaLabel,
  ariaLabelledBy,
  bordered = false,
  borderedClassName,
  errMessageAlign = 'left',
  ...others
}: FormItemProps) {
  const form = useFormContext();
  const translate = useTranslator();
  const { field, fieldState } = useController({ name, control: form.control, rules });
  const ids = useFieldIds(name, id);
  const validate = useValidation(mode, () => form.trigger(name));

  const errorMessages = extractErrorMessages(fieldState.error, translate);
  const hasErrors = errorMessages.length > 0;
  const showsErrors = hasErrors && (showInlineError ?? form.showInlineError ?? true);
  const own = isValidElement<OwnProps>(children) ? children.props : {};
  const ref = useSharedRef(field.ref, own.ref);

  const injectedProps: InjectedProps = {
    value: getDefaultValue(field.value, fieldType ?? inferFieldType(name, field.value)),
    onChange: (eventOrValue) => {
      field.onChange(eventOrValue);
      own.onChange?.(eventOrValue);
      validate.afterChange();
    },
    onBlur: (event) => {
      field.onBlur();
      own.onBlur?.(event);
      validate.afterBlur();
    },
    status: hasErrors ? 'error' : 'default',
    errMessage: showsErrors && delegateError ? errorMessages : '',
    id: ids.input,
    'aria-invalid': hasErrors,
    'aria-describedby': joinIds(subLabel ? ids.description : undefined, showsErrors && ids.error),
    ...(required && { 'aria-required': true }),
    ...(ariaLabel && { 'aria-label': ariaLabel }),
    ...(ariaLabelledBy && { 'aria-labelledby': ariaLabelledBy }),
  };
  const content = createFieldContent({
    render,
    children,
    field,
    fieldRef: ref,
    fieldState,
    injectedProps,
    errorMessages,
    hasErrors,
    error: fieldState.error,
  });

  return (
    <div className={className} {...others}>
      {label && (
        <label htmlFor={ids.input} id={ids.label} className={labelClassName}>
          {label}
          {required && showRequiredMark && <span aria-hidden="true"> *</span>}
        </label>
      )}
      {subLabel && (
        <div
          id={ids.description}
          className={subLabelClassName}
          style={subLabelClassName ? undefined : SUB_LABEL}
        >
          {subLabel}
        </div>
      )}
      {bordered ? (
        <div className={borderedClassName} style={BORDERED}>
          {content}
        </div>
      ) : (
        content
      )}
      {showsErrors && !delegateError && renderInlineErrorMessages(errorMessages, ids.error, errMessageAlign)}
    </div>
  );
}

function useFieldIds(name: string, id?: string) {
  const instanceId = useId();
  const input = id ?? `field-${name}-${instanceId}`;
  return { input, label: `${input}-label`, description: `${input}-description`, error: `${input}-error` };
}

/** Gives the input to the form, which focuses it when it is wrong, and to the screen that drew it. */
function useSharedRef(fieldRef: RefCallBack, ownRef: Ref<unknown> | undefined): RefCallback<unknown> {
  return useCallback(
    (element) => {
      fieldRef(element);
      if (typeof ownRef === 'function') return ownRef(element);
      if (ownRef) ownRef.current = element;
    },
    [fieldRef, ownRef],
  );
}

/** Validates one field at the moments that its mode names, after the form has taken the new value. */
function useValidation(mode: ValidationMode | undefined, validate: () => unknown) {
  const wasLeft = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const schedule = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(validate, 0);
  };
  const { ON_BLUR, ON_CHANGE, ON_TOUCHED, ALL } = VALIDATION_MODE;
  return {
    afterChange() {
      if (mode === ON_CHANGE || mode === ALL || (mode === ON_TOUCHED && wasLeft.current)) schedule();
    },
    afterBlur() {
      wasLeft.current = true;
      if (mode === ON_BLUR || mode === ALL || mode === ON_TOUCHED) schedule();
    },
  };
}
