import type { ReactNode } from 'react';
import type { FieldValues, Path } from 'react-hook-form';
import { PasswordInput } from '@/design-system/password-input/PasswordInput';
import { FormItem } from '@/design-system/schema-form/FormItem';
import type { FormInstance } from '@/design-system/schema-form/useForm';
import styles from './CredentialField.module.css';
import { useInputRules } from './useInputRules';

interface CredentialFieldProps<Values extends FieldValues> {
  form: FormInstance<Values>;
  name: Path<Values>;
  label: string;
  /** The field that is compared with this one. */
  comparedField?: Path<Values>;
  /** Stands under the field. */
  children?: ReactNode;
}

/** One masked field of the change page, which the phone's secure keyboard types into. */
export function CredentialField<Values extends FieldValues>({
  form,
  name,
  label,
  comparedField,
  children,
}: CredentialFieldProps<Values>) {
  const { max } = useInputRules();
  const compareAgain = () => {
    if (comparedField && form.getFieldState(comparedField).isTouched) void form.trigger(comparedField);
  };
  return (
    <div>
      <FormItem name={name} label={label} labelClassName={styles.label} required>
        <PasswordInput
          type="CircleSolid"
          maxLength={max}
          visibilityToggle
          data-security-keyboard
          onChange={compareAgain}
        />
      </FormItem>
      {children}
    </div>
  );
}
