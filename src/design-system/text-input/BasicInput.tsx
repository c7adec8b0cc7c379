import {
  type ChangeEvent,
  type ComponentProps,
  type CompositionEvent,
  type ReactNode,
  useId,
  useRef,
} from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './BasicInput.module.css';
import { type FieldErrorProps, hasErrorMessages, INPUT_STATUS } from './fieldErrors';
import { joinIds } from './joinIds';
import { renderErrorMessages } from './renderErrorMessages';
import { ToolTip, type ToolTipProps } from './ToolTip';
import { useFieldText } from './useFieldText';

export interface BasicInputProps extends Omit<ComponentProps<'input'>, 'prefix' | 'value'>, FieldErrorProps {
  value?: string;
  /** Drawn before and after the text. */
  prefix?: ReactNode;
  suffix?: ReactNode;
  hasTooltip?: boolean;
  tooltipContent?: ToolTipProps['content'];
  tooltipVariant?: ToolTipProps['variant'];
  /** Rewrites what is entered, for example to capitals. */
  transform?: (text: string) => string;
  /** Shows the length of the text beside `maxLength`. */
  showCharacterCount?: boolean;
  /** Underlined, or in a box. */
  entryVariant?: 'normal' | 'boxField';
  'data-testid'?: string;
}

/** The single-line text field. */
export function BasicInput({
  value = '',
  type = 'text',
  id,
  disabled,
  onChange,
  onCompositionStart,
  onCompositionEnd,
  'aria-describedby': describedBy,
  status,
  errMessage,
  prefix,
  suffix,
  hasTooltip,
  tooltipContent,
  tooltipVariant,
  transform,
  maxLength,
  showCharacterCount = false,
  entryVariant = 'normal',
  className = '',
  ...others
}: BasicInputProps) {
  const [text, setText] = useFieldText(value);
  const isComposing = useRef(false);
  const instanceId = useId();

  const inputId = id ?? `input-${instanceId}`;
  const errorId = `${inputId}-error`;
  const tooltipId = `${inputId}-tooltip`;
  const showsTooltip = Boolean(hasTooltip && tooltipContent);
  const isWrong = status === INPUT_STATUS.ERROR;
  const limit = maxLength && maxLength > 0 ? maxLength : undefined;

  const report = (event: ChangeEvent<HTMLInputElement>) => {
    const input = event.target;
    const cut = (entered: string) => entered.slice(0, limit);
    rewrite(input, transform && !isComposing.current ? (entered) => cut(transform(entered)) : cut);
    setText(input.value);
    onChange?.(event);
  };

  const startComposition = (event: CompositionEvent<HTMLInputElement>) => {
    isComposing.current = true;
    onCompositionStart?.(event);
  };
  const endComposition = (event: CompositionEvent<HTMLInputElement>) => {
    isComposing.current = false;
    onCompositionEnd?.(event);
    report(Object.assign(event, { target: event.currentTarget }));
  };

  return (
    <>
      <div
        className={joinClasses(
          styles.container,
          entryVariant === 'boxField' ? styles.boxStyle : styles.bottomStyle,
          text && styles.filled,
          isWrong && styles.error,
        )}
        data-testid="input-container"
        data-disabled={Boolean(disabled)}
        aria-disabled={Boolean(disabled)}
      >
        {prefix && <span className={styles.prefixIcon}>{prefix}</span>}
        <span className={styles.inputWithCount}>
          <input
            id={inputId}
            type={type}
            disabled={disabled}
            value={text}
            // A field with an id is named by the label that points to it.
            aria-label={id ? undefined : type}
            tabIndex={disabled ? -1 : 0}
            aria-invalid={isWrong || undefined}
            aria-describedby={joinIds(
              hasErrorMessages(status, errMessage) && errorId,
              showsTooltip && tooltipId,
              describedBy,
            )}
            data-testid={`input-${type}`}
            className={joinClasses(styles.input, className)}
            onChange={report}
            onCompositionStart={startComposition}
            onCompositionEnd={endComposition}
            maxLength={limit}
            {...others}
          />
          {showCharacterCount && limit && (
            <span className={styles.characterCount}>{`${text.length} / ${limit}`}</span>
          )}
        </span>
        {suffix && <span className={styles.suffixIcon}>{suffix}</span>}
      </div>
      {showsTooltip && <ToolTip id={tooltipId} content={tooltipContent} variant={tooltipVariant} />}
      {renderErrorMessages({ status, errMessage, errorId })}
    </>
  );
}

/** Rewrites the input's text and leaves the caret behind the same characters. */
function rewrite(input: HTMLInputElement, change: (text: string) => string): void {
  const entered = input.value;
  const text = change(entered);
  if (text === entered) return;
  // Types such as "email" have no caret to ask for.
  const caret = input.selectionStart;
  input.value = text;
  if (caret !== null) {
    const position = change(entered.slice(0, caret)).length;
    input.setSelectionRange(position, position);
  }
}
