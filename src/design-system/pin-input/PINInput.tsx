import {
  type ChangeEvent,
  type FocusEvent,
  type HTMLAttributes,
  type KeyboardEvent,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useRef,
} from 'react';
import { flushSync } from 'react-dom';
import { joinClasses } from '../styles/joinClasses';
import { type FieldErrorProps, hasErrorMessages, INPUT_STATUS } from '../text-input/fieldErrors';
import { joinIds } from '../text-input/joinIds';
import { renderErrorMessages } from '../text-input/renderErrorMessages';
import { useFieldText } from '../text-input/useFieldText';
import { type MaskGlyph, MaskIcon } from './MaskIcon';
import styles from './PinInput.module.css';
import { enterIntoBox, isValidCharacter, PIN_INPUT_PATTERN } from './pinCode';

export interface PINInputHandle {
  /** Empties every box. */
  clear: () => void;
  /** Focuses the box that is next to fill. */
  focus: () => void;
}

/** Tells of the whole row what an input's event tells of one field. */
export interface PINInputEvent {
  type: 'change' | 'blur';
  target: { value: string; id: string; name: string };
  currentTarget: HTMLInputElement | undefined;
}

export interface PINInputProps extends FieldErrorProps {
  /** The number of boxes. */
  length?: number;
  value?: string;
  /** Whether a pasted or auto-filled code is spread over the boxes. */
  autofill?: boolean;
  allowAutoFocus?: boolean;
  disabled?: boolean;
  /** Whether the characters can be read. */
  pinVisibility?: boolean;
  /** What stands for a hidden character. */
  type?: MaskGlyph;
  onChange?: (event: PINInputEvent) => void;
  /** Receives the code once every box is filled. */
  onComplete?: (code: string) => void;
  /** Called when the focus leaves the whole row. */
  onBlur?: (event: PINInputEvent) => void;
  pinLabel?: ReactNode;
  prefixText?: ReactNode;
  /** The first box's id, so that a label can point to it. */
  id?: string;
  'aria-label'?: string;
  'aria-describedby'?: string;
  getDigitAriaLabel?: (index: number, length: number) => string;
  inputMode?: HTMLAttributes<HTMLInputElement>['inputMode'];
  /** The characters that a box accepts. */
  pattern?: string;
  onBeforeAutoFocus?: () => void;
  /** "true" has the phone's secure keyboard type into the boxes. */
  'data-security-keyboard'?: boolean | 'true' | 'false';
  className?: string;
  ref?: Ref<PINInputHandle>;
}

/** A row of boxes for a code, one character each. */
export function PINInput({
  length = 6,
  value = '',
  autofill = true,
  allowAutoFocus = true,
  disabled = false,
  pinVisibility = false,
  type = 'Velmark',
  status,
  errMessage,
  onChange,
  onComplete,
  onBlur,
  pinLabel,
  prefixText,
  id,
  'aria-label': ariaLabel = 'PIN code input',
  'aria-describedby': describedBy,
  getDigitAriaLabel = (index, count) => `PIN digit ${index + 1} of ${count}`,
  inputMode = 'numeric',
  pattern = PIN_INPUT_PATTERN.NUMERIC,
  onBeforeAutoFocus,
  'data-security-keyboard': securityKeyboard,
  className,
  ref,
}: PINInputProps) {
  const [text, setCode] = useFieldText(value);
  const code = text.slice(0, length);
  const boxes = useRef<(HTMLInputElement | null)[]>([]);
  const errorId = `pin-input-error-${useId()}`;

  const isFull = code.length === length;
  const nextBox = isFull ? length - 1 : code.length;
  const isWrong = status === INPUT_STATUS.ERROR;

  const describeRow = (event: PINInputEvent['type'], newCode: string): PINInputEvent => {
    const first = boxes.current[0] ?? undefined;
    const target = { value: newCode, id: first?.id ?? '', name: first?.name ?? '' };
    return { type: event, target, currentTarget: first };
  };

  const changeTo = (newCode: string) => {
    // The boxes must know the new code before one of them gets the focus.
    flushSync(() => setCode(newCode));
    onChange?.(describeRow('change', newCode));
  };

  const enter = (index: number, event: ChangeEvent<HTMLInputElement>) => {
    const newCode = enterIntoBox({ code, length, index, text: event.target.value, pattern, autofill });
    if (newCode === code) return;
    changeTo(newCode);
    if (newCode.length === length) boxes.current[index]?.blur();
    else boxes.current[newCode.length]?.focus();
  };

  const handleKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Backspace') return;
    event.preventDefault();
    if (code === '') return;
    changeTo(code.slice(0, -1));
    boxes.current[code.length - 1]?.focus();
  };

  const leave = (event: FocusEvent<HTMLElement>) => {
    if (event.currentTarget.contains(event.relatedTarget)) return;
    onBlur?.(describeRow('blur', code));
  };

  useImperativeHandle(ref, () => ({
    clear: () => setCode(''),
    focus: () => boxes.current[nextBox]?.focus(),
  }));

  const focusAtStart = useEffectEvent(() => {
    onBeforeAutoFocus?.();
    boxes.current[nextBox]?.focus();
  });
  useEffect(() => {
    if (allowAutoFocus) focusAtStart();
  }, [allowAutoFocus]);

  // A complete code is reported once, however often the row is drawn: many codes can be used only once.
  const reportedCode = useRef('');
  const reportIfComplete = useEffectEvent((newCode: string) => {
    const isNew = newCode !== reportedCode.current;
    reportedCode.current = isFull ? newCode : '';
    if (isFull && isNew) onComplete?.(newCode);
  });
  useEffect(() => reportIfComplete(code), [code]);

  return (
    <>
      <div className={styles.pinInputWrapper} data-disabled={disabled} aria-disabled={disabled}>
        {pinLabel && <div className={styles.pinLabel}>{pinLabel}</div>}
        <div className={styles.line}>
          {prefixText && <span className={styles.prefixText}>{prefixText}</span>}
          {/* biome-ignore lint/a11y/useSemanticElements: a fieldset can't be a flex row everywhere */}
          <div
            role="group"
            aria-label={ariaLabel}
            aria-describedby={joinIds(hasErrorMessages(status, errMessage) && errorId, describedBy)}
            className={joinClasses(
              styles.container,
              pinVisibility ? styles.pinInputShow : styles.pinInputHidden,
              className,
            )}
            onBlur={leave}
          >
            {Array.from({ length }, (_, index) => {
              const character = code[index] ?? '';
              return (
                // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
                <div key={index} className={styles.pinInput}>
                  <input
                    ref={(box) => {
                      boxes.current[index] = box;
                    }}
                    id={index === 0 ? id : undefined}
                    data-security-keyboard={securityKeyboard}
                    type="text"
                    inputMode={inputMode}
                    pattern={pattern}
                    maxLength={length}
                    disabled={disabled}
                    className={joinClasses(
                      styles.pinField,
                      isValidCharacter(character, pattern) && styles.touched,
                      isWrong && styles.error,
                    )}
                    value={character}
                    autoComplete="one-time-code"
                    aria-label={getDigitAriaLabel(index, length)}
                    aria-invalid={isWrong || undefined}
                    // The other boxes hand the focus to this one, so from a stop there the Tab key would never get away.
                    tabIndex={index === nextBox ? 0 : -1}
                    onChange={(event) => enter(index, event)}
                    onKeyDown={handleKeyDown}
                    onFocus={() => {
                      if (index !== nextBox) boxes.current[nextBox]?.focus();
                    }}
                  />
                  {character && !pinVisibility && <MaskIcon type={type} disabled={disabled} />}
                </div>
              );
            })}
          </div>
        </div>
      </div>
      {renderErrorMessages({ status, errMessage, errorId })}
    </>
  );
}
