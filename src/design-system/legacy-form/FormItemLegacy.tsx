import {
  type ChangeEvent,
  cloneElement,
  type FocusEvent,
  isValidElement,
  type ReactElement,
  type ReactNode,
  use,
  useEffect,
  useId,
  useReducer,
  useRef,
} from 'react';
import { Label } from '../label/Label';
import { INPUT_STATUS } from '../text-input/fieldErrors';
import styles from './FormItemLegacy.module.css';
import { FormLegacyContext } from './FormLegacyContext';
import type { FormLegacyRule } from './formLegacyRules';

export interface FormItemLegacyProps {
  /** The field's name in the form. */
  name: string;
  label?: ReactNode;
  rules?: readonly FormLegacyRule[];
  /** The input: exactly one element. */
  children?: ReactNode;
}

/** What the item gives to its input, or hands on to it. */
interface InputProps {
  id?: string;
  value?: unknown;
  status?: string;
  'aria-required'?: boolean;
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  onFocus?: (event: FocusEvent<HTMLElement>) => void;
  onBlur?: (event: FocusEvent<HTMLElement>) => void;
}

const NO_RULES: FormLegacyRule[] = [];

/** Binds one input to a field of the form around it. */
export function FormItemLegacy({ name, label, rules = NO_RULES, children }: FormItemLegacyProps) {
  const form = use(FormLegacyContext);
  if (!form) throw new Error('Form.Item must be used within Form');
  if (!isInput(children)) throw new Error('Form.Item needs exactly one element as its child');

  const itemId = `form-item-${useId()}`;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // The form may have changed since the item was drawn.
    redraw();
    return form.subscribe(redraw);
  }, [form]);

  // New rules replace the old ones in place; only an item that leaves takes its field along.
  const removeField = useRef<() => void>(undefined);
  useEffect(() => {
    removeField.current = form.registerField(name, rules);
  }, [form, name, rules]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the field is another one with another name or form
  useEffect(() => () => removeField.current?.(), [form, name]);

  const { errors, touched } = form.getStatus();
  const isWrong = touched[name] && errors[name] !== undefined;
  const input = children.props;

  return (
    <div className={styles.container}>
      {label && (
        <Label id={`${itemId}-label`} htmlFor={itemId} className={styles.label}>
          {label}
        </Label>
      )}
      {cloneElement(children, {
        id: itemId,
        value: form.getFieldValue(name) ?? '',
        status: isWrong ? INPUT_STATUS.ERROR : INPUT_STATUS.NONE,
        'aria-required': rules.some(({ required }) => required),
        onChange: (event) => {
          const { type, checked, value } = event.target;
          input.onChange?.(event);
          void form.setFieldValue(name, type === 'checkbox' ? checked : value);
        },
        onFocus: (event) => {
          form.setFocused(true);
          input.onFocus?.(event);
        },
        onBlur: (event) => {
          form.setFocused(false);
          input.onBlur?.(event);
        },
      })}
    </div>
  );
}

const isInput = (node: ReactNode): node is ReactElement<InputProps> => isValidElement(node);
