import { type ComponentType, useId } from 'react';
import type { BasicInputProps } from '@/design-system/text-input/BasicInput';
import { INPUT_STATUS } from '@/design-system/text-input/fieldErrors';
import { Info } from '@/icons/Info';
import styles from './LoginForm.module.css';

type LoginFieldProps<InputProps> = InputProps & {
  input: ComponentType<InputProps>;
  /** What is wrong, once the client shall know. */
  error: string | undefined;
};

/** An input above the line for its error. The line always has its place, so that nothing moves. */
export function LoginField<InputProps extends BasicInputProps>({
  input: Input,
  error,
  ...inputProps
}: LoginFieldProps<InputProps>) {
  const errorId = useId();
  return (
    <div>
      <Input
        {...(inputProps as unknown as InputProps)}
        status={error ? INPUT_STATUS.ERROR : INPUT_STATUS.NONE}
        aria-describedby={errorId}
      />
      <p id={errorId} className={styles.error__message__inline} aria-live="polite">
        {error && (
          <>
            <Info className={styles.error__icon} width={16} height={16} color="#ff4d4f" aria-hidden />
            {error}
          </>
        )}
      </p>
    </div>
  );
}
