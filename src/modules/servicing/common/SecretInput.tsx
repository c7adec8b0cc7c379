import { useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BasicInput, type BasicInputProps } from '@/design-system/text-input/BasicInput';
import { Eye } from '@/icons/Eye';
import { EyeSlash } from '@/icons/EyeSlash';
import styles from './SecretInput.module.css';

interface SecretInputProps extends Omit<BasicInputProps, 'type' | 'suffix'> {
  /** The names of the eye button. */
  showLabel: string;
  hideLabel: string;
}

/** The field of a password, which the client can have shown. */
export function SecretInput({ showLabel, hideLabel, className, ...input }: SecretInputProps) {
  const [isShown, setShown] = useState(false);
  const Icon = isShown ? EyeSlash : Eye;
  return (
    <div>
      <BasicInput
        {...input}
        className={joinClasses(styles.input, className)}
        type={isShown ? 'text' : 'password'}
        autoCapitalize="none"
        spellCheck={false}
        suffix={
          <button
            type="button"
            className={styles.eyeButton}
            aria-label={isShown ? hideLabel : showLabel}
            disabled={!input.value}
            // The field keeps the focus, and with it the keyboard on the screen.
            onMouseDown={(event) => event.preventDefault()}
            onClick={() => setShown(!isShown)}
          >
            <Icon width={24} height={24} aria-hidden />
          </button>
        }
      />
    </div>
  );
}
